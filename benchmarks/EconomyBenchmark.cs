using Orvel.Server;
using Orvel.Server.Tests;

namespace Orvel.Benchmarks;

/// <summary>
/// A month of somebody who plays half an hour a day, wins what his party is fit for and spends what he has at once: how far he
/// comes, and what of each good he earns and has no use for.
/// </summary>
internal sealed class EconomyBenchmark : IBenchmark
{
    private const int Days = 30, BattlesADay = 6;

    public string Name => "economy";

    public IEnumerable<Measurement> Run() => Play().ToBlockingEnumerable();

    private static async IAsyncEnumerable<Measurement> Play()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-economy-").FullName;
        var clock = new TestClock();
        await using (var server = await GameServer.StartAsync(new ServerSettings { DataFolder = folder, ContentFolder = Path.Combine("artifacts", "content"), Time = clock }))
        {
            using var player = await TestPlayer.Join(server.Address, clock);
            var life = new HalfAnHourADay(server.Players, player.Id);
            for (var day = 1; day <= Days; day++)
            {
                life.Play(BattlesADay);
                if (day is 1 or 2 or 3 || day % 5 == 0)
                    yield return new Measurement($"day {day,2}: {life.Describe()}", life.Level, "lv", double.MaxValue);
                clock.Pass(TimeSpan.FromDays(1));
                await player.Login();
            }
            foreach (var (name, earned, left) in life.Purse())
                yield return new Measurement($"{name} earned {earned}, left", 100.0 * left / earned, "%", double.MaxValue);
        }
        Directory.Delete(folder, recursive: true);
    }
}
