/*
 * Starts a server on a new folder and measures four things in turn: its start, the reading of a
 * well-filled account, a burst from fifty players who send as fast as they get answers, and single
 * requests while the same players pause in between. Play and PlayAsPeopleDo are the two ways of
 * playing, and Wait times one request until it is done. The iterator hands out each measurement
 * before it goes on, so the clock is started anew for the burst.
 */
using System.Diagnostics;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Orvel.Server.Tests;

namespace Orvel.Benchmarks;

/// <summary>How long players wait for their server.</summary>
internal sealed class ServerBenchmark : IBenchmark
{
    private const int Players = 50;
    private const int RoundsOfPlay = 20;
    /// <summary>
    /// Must match the calls in a round of Play, which are Prepare, GetQuestLogApi,
    /// PostProcessQuestApi and State, because the requests are computed and not counted.
    /// </summary>
    private const int RequestsARound = 4;
    private const int WantedRequestsASecond = 300;
    private const int FirstQuest = 11000010;

    public string Name => "server";

    public IEnumerable<Measurement> Run() => Measure().ToBlockingEnumerable();

    private static async IAsyncEnumerable<Measurement> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-benchmark-").FullName;
        var settings = new ServerSettings { DataFolder = folder, ContentFolder = Path.Combine("artifacts", "content") };
        var started = Stopwatch.GetTimestamp();
        await using (var server = await GameServer.StartAsync(settings))
        {
            yield return new Measurement("start", Since(started), "ms", 200);

            using var player = await TestPlayer.Join(server.Address);
            // Fills the account on the server itself, in one transaction, instead of by requests.
            server.Players.Transact(transaction => Fill(transaction.Open(player.Id)));
            var everything = MessageJson.Write(new GetPlayerRequest(true, true, true, true, true, true, true, true, true, true, true, true));
            var waits = new List<double>();
            for (var i = 0; i < 1000; i++)
                waits.Add(await Wait(() => player.Answer(player.Call("/getPlayer", everything))));
            yield return new Measurement("\"/getPlayer\" with a full account, median", Median(waits), "ms", 2);

            var players = await Task.WhenAll(Enumerable.Range(0, Players).Select(_ => TestPlayer.Join(server.Address)));
            // The clock starts after everyone has joined, so that joining isn't measured.
            started = Stopwatch.GetTimestamp();
            await Task.WhenAll(players.Select(Play));
            // 50 players with 20 rounds of 4 requests make 4000, which at 300 a second may take
            // about 13,333 ms.
            const int requests = Players * RoundsOfPlay * RequestsARound;
            yield return new Measurement(
                $"{requests} requests of {Players} players", Since(started), "ms", requests * 1000.0 / WantedRequestsASecond);

            // Three waits a round make 3000 in all, and the percentile is the one at index 2970 of
            // the sorted list.
            waits = [.. (await Task.WhenAll(players.Select(PlayAsPeopleDo))).SelectMany(static x => x)];
            yield return new Measurement($"a request while {Players} play, 99th percentile", waits.Order().ElementAt(waits.Count * 99 / 100), "ms", 20);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>24 characters, 300 pieces of equipment, 90 quests.</summary>
    private static void Fill(Account account)
    {
        foreach (var character in account.Masters.Table<_SD_CharaMaster>().ToArray().Take(24))
            account.Grant(RewardCategory.CHAR, character.ID, 1);
        account.Grant(RewardCategory.EQUIPMENT, 21110, 300);
        foreach (var quest in account.Masters.GetAllQuestData().Take(90))
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest.ID));
    }

    /// <summary>Any refusal or error ends the benchmark.</summary>
    private static async Task Play(TestPlayer player)
    {
        for (var round = 0; round < RoundsOfPlay; round++)
        {
            var log = (await player.Prepare(FirstQuest)).quest_log_id;
            await player.Send(Endpoints.GetQuestLogApi, new(log));
            await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, round % 2 == 0, [], new InGameLog(use_skills: [])));
            await player.State();
        }
    }

    /// <summary>One request a second is more than anybody's taps bring about.</summary>
    private static async Task<List<double>> PlayAsPeopleDo(TestPlayer player)
    {
        var waits = new List<double>();
        // A random start within the first second keeps the players from sending in step.
        await Task.Delay(Random.Shared.Next(1000));
        for (var round = 0; round < RoundsOfPlay; round++)
        {
            PrepareQuestResult? quest = null;
            // The lambda keeps the answer, whose log number is needed to finish the quest, as Wait
            // gives back only the time.
            waits.Add(await Wait(async () => quest = await player.Prepare(FirstQuest)));
            await Task.Delay(Random.Shared.Next(500, 1500));
            waits.Add(await Wait(() => player.Send(Endpoints.PostProcessQuestApi, new(quest!.quest_log_id, 1, null, true, [], new InGameLog(use_skills: [])))));
            waits.Add(await Wait(player.State));
            await Task.Delay(Random.Shared.Next(500, 1500));
        }
        return waits;
    }

    private static async Task<double> Wait(Func<Task> request)
    {
        var start = Stopwatch.GetTimestamp();
        await request();
        return Since(start);
    }

    private static double Since(long start) => Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    /// <summary>
    /// For an even count this takes the upper of the two middle values: 1000 waits give the one at
    /// index 500. An empty list throws.
    /// </summary>
    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
