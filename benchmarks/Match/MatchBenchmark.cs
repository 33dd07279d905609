/*
 * Plays a match for two minutes in a real window and measures its frames and its traffic. The
 * player and a Twin share one CountedHall, which adds up the bytes that both send. The first
 * minute only lets the towers grow; statistics and byte count start with the second.
 */
using System.Diagnostics;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using Orvel.Rooms;

namespace Orvel.Benchmarks;

/// <summary>A match of two people who build as fast as they can: two towers in the picture, and all that they tell each other.</summary>
internal sealed class MatchBenchmark : IBenchmark
{
    private const double Minute = 60;
    private const string Room = "match";

    public string Name => "match";

    public IEnumerable<Measurement> Run()
    {
        HeadlessBattle.LoadMasters();
        BattleHere.Prepare();
        var hall = new CountedHall();
        var twin = new Twin(hall, Room);
        // Has to be set before connecting, so that the connection goes to the counting hall.
        RoomNetwork.Server = _ => hall;
        // The twin acts each time the loop writes to the network. It is taken off again below,
        // since the event would outlive this run.
        FrameLoop.WriteNetwork += twin.Follow;
        using var window = new GameWindow("Orvel", 608);
        RoomNetwork.ConnectUsingSettings(new ConnectionSettings());
        // The window runs as long as the condition holds, here until the connection stands, and
        // below until somebody else is in the room.
        window.Run(static () => RoomNetwork.Client.State != ClientState.ConnectedToMaster);
        RoomNetwork.Client.JoinOrCreateRoom(Room, new RoomOptions());
        window.Run(static () => !RoomNetwork.Client.HasCompany);
        var battle = BattleHere.OpenMatch(isAgainstComputer: false);
        Play(window, battle, Minute);
        FrameStatistics.Restart();
        var before = hall.Bytes;
        Play(window, battle, Minute);
        FrameLoop.WriteNetwork -= twin.Follow;
        yield return new Measurement("median frame with two towers", FrameStatistics.Percentile(0.5), "ms", 15);
        yield return new Measurement("99th percentile", FrameStatistics.Percentile(0.99), "ms", 30);
        // Bytes of one minute become kilobytes a second: 600,000 bytes give 10.
        yield return new Measurement("both players send each second", (hall.Bytes - before) / Minute / 1000, "kB", 20);
        RoomNetwork.Reset();
    }

    /// <summary>Lays a block on the tower whenever there is one to lay. Nobody may fall.</summary>
    private static void Play(GameWindow window, MatchPlayOrvelBattleMain battle, double seconds)
    {
        var begun = Stopwatch.GetTimestamp();
        window.Run(() =>
        {
            if (battle.IsPlayersTurn() && battle.blockController.GeneOrvelObject is { } held)
            {
                // Moves the block over the middle of the ground and keeps its height, so that the
                // tower grows straight.
                held.Object.WorldPosition = new Vector2(battle.baseGroundManager.Object.WorldPosition.X, held.Object.WorldPosition.Y);
                battle.OrvelBattleTouchManagerObj.Drop(held);
                // Full HP after each block keeps the match from ending before the time is up.
                battle.PartyMembersManagerObj.SetHPDirect(battle.PartyMembersManagerObj.GetMaxHP());
            }
            return Stopwatch.GetElapsedTime(begun).TotalSeconds < seconds;
        });
    }
}
