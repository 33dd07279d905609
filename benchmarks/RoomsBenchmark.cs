/*
 * Starts a server and lets 200 clients, two to a room, send each other chunks over 300 frames. One
 * loop drives all players through Frame on a common beat, and each player notes in Ways how long
 * the ticks it reads were on their way. When the frames are over, the ways of all players are
 * sorted together and read at the middle and at the 99th percentile.
 */
using System.Diagnostics;
using Orvel.Game;
using Orvel.Rooms;
using Orvel.Server;
using Orvel.Server.Tests;

namespace Orvel.Benchmarks;

/// <summary>How long it takes until an opponent sees what a player does, with a hundred matches under way on one server.</summary>
internal sealed class RoomsBenchmark : IBenchmark
{
    private const int Matches = 100, FramesASecond = 30, Seconds = 10;

    /// <summary>What a match says in a frame, at 10 kB a second each way.</summary>
    private static readonly byte[] Chunk = new byte[340];

    public string Name => "rooms";

    /// <summary>
    /// Blocks the thread until each measurement is there, so the thread must have no
    /// synchronization context that needs it to run the awaits; Program clears it before.
    /// </summary>
    public IEnumerable<Measurement> Run() => Measure().ToBlockingEnumerable();

    private static async IAsyncEnumerable<Measurement> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-benchmark-").FullName;
        var settings = new ServerSettings { DataFolder = folder, ContentFolder = Path.Combine("artifacts", "content") };
        await using (var server = await GameServer.StartAsync(settings))
        {
            using var account = await TestPlayer.Join(server.Address);
            var door = new HubServer(server.Address, account.SessionToken);
            // Numbers 0 and 1 both give "match 0", 2 and 3 "match 1", so neighbours share a room.
            var players = Enumerable.Range(0, Matches * 2).Select(number => new Player(door, $"match {number / 2}")).ToArray();
            for (var frame = 0; frame < FramesASecond * Seconds; frame++)
            {
                var begun = Stopwatch.GetTimestamp();
                Array.ForEach(players, static x => x.Frame());
                // Waits out what is left of a thirtieth of a second; after a frame that took
                // longer, the lost time isn't made up.
                await Task.Delay(TimeSpan.FromSeconds(Math.Max(0, 1.0 / FramesASecond - Stopwatch.GetElapsedTime(begun).TotalSeconds)));
            }
            var ways = players.SelectMany(static x => x.Ways).Order().ToArray();
            Array.ForEach(players, static x => x.Client.Disconnect());
            yield return new Measurement($"{ways.Length} ticks in {Matches} matches, median way", ways[ways.Length / 2], "ms", 50);
            yield return new Measurement("the slowest of a hundred", ways[ways.Length * 99 / 100], "ms", 100);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Enters its room as soon as it can and tells the other player something in every frame.</summary>
    private sealed class Player
    {
        private readonly string _room;
        private int? _channel;

        public Player(IRoomServer server, string room)
        {
            _room = room;
            Client.ObjectRead += tick => Ways.Add(Client.ServerTimestamp - tick.SentAt);
            Client.Connect(server);
        }

        public RoomClient Client { get; } = new(TimeProvider.System);

        public List<int> Ways { get; } = [];

        public void Frame()
        {
            Client.Dispatch();
            if (Client.State == ClientState.ConnectedToMaster)
                Client.JoinOrCreateRoom(_room, new RoomOptions { MaxPlayers = 2 });
            // The object is made once, in the first frame with company, and its number is kept for
            // later ticks.
            if (Client.HasCompany)
                Client.Tick(_channel ??= Client.MakeObject("Channel")!.Id, [true, 1, Chunk]);
            Client.Write();
        }
    }
}
