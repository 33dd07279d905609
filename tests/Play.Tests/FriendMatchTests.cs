using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>Two programs play with each other, as friends at two machines do.</summary>
[Collection(nameof(FriendMatchTests))]
public sealed partial class FriendMatchTests : IDisposable
{
    private const string Again = """

        wait タップしてつぎへ 60
        tap 540 300
        wait Menu_FriendMatchRoom 60
        wait Button_ready 90
        tap Button_ready
        wait つぎ 90
        sleep 3
        quit
        """;

    private const string ToRoom = "tap 対戦\ntap Button_friend\n";

    private const string ToBosses = "tap Button_quest\nwait Button_event 30\ntap Button_event\ntap くもの上の共闘\nwait Button_create 30\n";

    private readonly PlayedProgram _server = new();

    public void Dispose() => _server.Dispose();

    [Fact]
    public void Who_gives_up_loses_and_friends_play_another_match() => PlayTwice(static _ => { });

    [LongFact]
    public void A_game_that_stands_still_for_a_moment_is_waited_for() => PlayTwice(static guest =>
    {
        for (var time = 0; time < 2; time++)
        {
            guest.Hear(Turn());
            guest.Freeze();
            Thread.Sleep(TimeSpan.FromSeconds(5));
            guest.Thaw();
        }
    });

    /// <summary>The guest leaves in the midst of it, and the host fights on.</summary>
    [Fact]
    public void Friends_meet_in_a_room_and_fight_a_boss_together()
    {
        using var server = new FriendsServer(_server.Folder);
        using var host = new DistantPlayer(server, $"""
            {ToBosses}
            tap Button_create
            sleep 1
            tap くもの上のモクモクジラ
            wait Button_ready 30
            text room/id
            wait member2 900
            wait 出発する！ 600
            tap Button_ready
            wait Coop_MainScene 300
            sleep 14
            drag 404 700 404 1000 0.1
            sleep 40
            wait つぎ
            quit
            """);
        using var guest = new DistantPlayer(server, $"""
            {ToBosses}
            tap roomID
            type {host.Hear(Code())}
            sleep 1
            tap Button_enter
            wait Button_ready 60
            tap Button_ready
            wait Coop_MainScene 600
            sleep 14
            drag 404 700 404 1000 0.1
            sleep 10
            quit
            """);
        guest.SeeOff();
        host.SeeOff();
    }

    private void PlayTwice(Action<DistantPlayer> trouble)
    {
        using var server = new FriendsServer(_server.Folder);
        using var host = new DistantPlayer(server, $"""
            {ToRoom}
            tap Button_create
            wait Menu_FriendMatchRoom 20
            text room/id
            wait 対戦相手の準備が完了しました 90
            tap Button_ready
            wait つぎ 90
            sleep 6
            drag 404 700 404 1000 0.1
            sleep 4
            tap Button_Menu
            tap giveUp
            tap yes
            """ + Again);
        using var guest = new DistantPlayer(server, $"""
            {ToRoom}
            tap roomNo
            type {host.Hear(Code())}
            tap Button_enter
            wait Button_ready 20
            tap Button_ready
            wait つぎ 90
            text つぎ
            sleep 1
            text つぎ
            wait 対戦終了 120
            tap OK
            """ + Again);
        trouble(guest);
        guest.SeeOff();
        host.SeeOff();
    }

    [GeneratedRegex("^[A-Z0-9]{5}$")]
    private static partial Regex Code();

    [GeneratedRegex("つぎ")]
    private static partial Regex Turn();
}
