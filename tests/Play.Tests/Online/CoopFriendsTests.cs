/*
 * Runs a server inside the test process and two scripted programs against it, host and guest. What
 * a program prints is the test's only clock: each Hear blocks until a matching line comes and uses
 * up the lines before it, so the calls must keep the order of the scripts' "text" steps. The test
 * waits for the room code, for the guest's arrival and for the battle, and only then lets the
 * host's fate strike.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Orvel.Engine;
using Orvel.Server;

namespace Orvel.Play.Tests;

/// <summary>Two programs fight a boss together, from the waiting room to the prizes and back into the room.</summary>
[Collection(nameof(CoopFriendsTests))]
public sealed partial class CoopFriendsTests
{
    private const string ToBosses = "tap Button_quest\nwait Button_event 30\ntap Button_event\ntap くもの上の共闘\nwait Button_create 30\n";

    /// <summary>
    /// Staying five more seconds before quitting lets a slower partner still find a second member
    /// in the room.
    /// </summary>
    private const string MeetAgain = """
        wait member2 120
        sleep 1
        shot artifacts/friends/again.png
        sleep 5
        quit
        """;

    private const string LeaveAlone = """
        tap 退出する
        tap はい
        tap 閉じる
        wait Button_create
        quit
        """;

    /// <summary>What becomes of the host's program in the midst of the battle.</summary>
    public static TheoryData<Fate> Fates => Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? [.. Enum.GetValues<Fate>()] : [Fate.PlaysOn];

    /// <summary>
    /// Only with PlaysOn do the scripts expect the prize for a first meeting and a reunion;
    /// otherwise the guest leaves the room by itself.
    /// </summary>
    public enum Fate
    {
        PlaysOn,
        IsKilled,
        Freezes,
    }

    [Theory]
    [MemberData(nameof(Fates))]
    public async Task Friends_win_together_and_return_to_their_room(Fate fate)
    {
        var data = Directory.CreateTempSubdirectory("orvel-server-");
        // Holds a 0 for each server line that names no visitor, so readers must filter; "(42) has
        // come" adds 42.
        var players = new ConcurrentBag<long>();
        await using (var server = await GameServer.StartAsync(new ServerSettings
        {
            DataFolder = data.FullName,
            ContentFolder = Folders.Content,
            Door = new Uri("https://127.0.0.1:0"),
            Tell = line => players.Add(Visitor().Match(line) is { Success: true } visitor ? long.Parse(visitor.Groups[1].Value) : 0),
        }))
        {
            using var host = new DistantPlayer(server.Door!, $"""
                {ToBosses}
                tap Button_create
                sleep 1
                tap くもの上のモクモクジラ
                wait Button_ready 30
                text room/id
                wait member2 600
                text room/id
                wait 出発する！ 600
                tap Button_ready
                {Battle("host", 520, fate)}
                {MeetAgain}
                """);
            // The code is heard while this script is being put together, so the guest's program
            // starts only once the host has a room.
            using var guest = new DistantPlayer(server.Door!, $"""
                {ToBosses}
                tap roomID
                type {host.Hear(Code())}
                sleep 1
                tap Button_enter
                wait Button_ready 60
                sleep 3
                tap Button_ready
                {Battle("guest", 560, fate)}
                {(fate == Fate.PlaysOn ? MeetAgain : LeaveAlone)}
                """);
            // The host prints the code a second time after member2 has shown up, so by now both
            // players are known to the server and can be arranged before the host taps ready.
            host.Hear(Code());
            foreach (var player in players.Where(static x => x != 0))
                server.Players.Transact(transaction => Veteran.Arrange(transaction.Open(player)));
            // The battle prints this after its menu button has appeared, so the fate never strikes
            // in the waiting room.
            host.Hear(Held());
            if (fate == Fate.IsKilled)
                host.Kill();
            else if (fate == Fate.Freezes)
                host.Freeze();
            // A killed or frozen host cannot end its script well, so only the guest is held to
            // that.
            guest.SeeOff();
            if (fate == Fate.PlaysOn)
                host.SeeOff();
        }
        data.Delete(recursive: true);
    }

    /// <summary>Blocks are dropped on one place, which is enough for strong parties.</summary>
    private static string Battle(string name, int x, Fate hosts) => $"""
        wait 仲間をさがしています 60
        wait Button_Menu 300
        text つぎ
        speed 8
        until PrizeBoardView 900
        drag {x} 700 {x} 1000 0.1
        sleep 2
        again
        speed 1
        sleep 4
        shot artifacts/friends/{name}_prizes.png
        tap つぎへ
        tap うけとる
        {(hosts == Fate.PlaysOn ? $"wait 初顔合わせ報酬\nsleep 1\nshot artifacts/friends/{name}_met.png" : "")}
        sleep 1
        until つぎへ 60
        tap 540 1222
        sleep 1
        again
        shot artifacts/friends/{name}_result.png
        tap つぎへ
        """;

    [GeneratedRegex("^[A-Z0-9]{5}$")]
    private static partial Regex Code();

    [GeneratedRegex("つぎ")]
    private static partial Regex Held();

    [GeneratedRegex(@"\((\d+)\) has come")]
    private static partial Regex Visitor();
}
