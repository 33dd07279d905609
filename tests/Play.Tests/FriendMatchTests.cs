/*
 * Plays two matches in a row between two programs, a host and a guest, that meet on a third one, a
 * server using the data folder of _server. Each player follows a script of its own, while the test
 * thread listens to what they print. The room's code has to travel that way from the host to the
 * guest. PlayTwice holds the whole course, and its argument may disturb the guest on the way.
 */
using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>Two programs play with each other, as friends at two machines do.</summary>
[Collection(nameof(FriendMatchTests))]
public sealed partial class FriendMatchTests : IDisposable
{
    /// <summary>One of the two remembers the other, and both see that when they meet again.</summary>
    private const string Follow = """

        tap フォロー
        sleep 1
        shot artifacts/friends/follow.png
        tap player1
        wait フォロー中
        sleep 1
        shot artifacts/friends/followed.png
        tap とじる
        """;

    /// <summary>
    /// The empty first line matters: a raw string ends without a line break, so without it the
    /// first step would be glued to the last one of the script before.
    /// </summary>
    private const string Again = """

        wait タップしてつぎへ 60
        tap 540 300
        wait Menu_FriendMatchRoom 60
        wait friendship 90
        text friendship/label
        wait Button_ready 90
        tap Button_ready
        wait つぎ 90
        sleep 3
        quit
        """;

    private const string ToRoom = "tap 対戦\ntap Button_friend\n";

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
            """ + Follow + Again);
        // The interpolated string is evaluated before the constructor runs, so the guest starts
        // only once the host has printed the code of its room.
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
        // Both lines come from "text friendship/label" in Again, so they belong to the second
        // meeting: the host has followed, the guest is followed.
        host.Hear(Followed());
        guest.Hear(Follower());
        guest.SeeOff();
        host.SeeOff();
    }

    [GeneratedRegex("^[A-Z0-9]{5}$")]
    private static partial Regex Code();

    [GeneratedRegex("^フォロー中$")]
    private static partial Regex Followed();

    [GeneratedRegex("^フォロワー$")]
    private static partial Regex Follower();

    [GeneratedRegex("つぎ")]
    private static partial Regex Turn();
}
