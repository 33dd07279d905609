using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>Two programs play with each other, as friends at two machines do.</summary>
public sealed partial class FriendMatchTests : IDisposable
{
    private const string Again = """

        wait タップしてつぎへ 60
        tap 540 300
        wait Menu_FriendMatchRoom 60
        wait Button_ready 20
        tap Button_ready
        wait つぎ 90
        sleep 3
        quit
        """;

    private static readonly string ToHome = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script"));

    private static readonly string ToRoom = ToHome + "\ntap 対戦\ntap Button_friend\n";

    private static readonly string ToBosses = ToHome + "\ntap Button_quest\nwait Button_event 30\ntap Button_event\ntap くもの上の共闘\nwait Button_create 30\n";

    private readonly PlayedProgram _server = new(), _host = new(), _guest = new();

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
        _guest.Dispose();
    }

    [Fact]
    public void Who_gives_up_loses_and_friends_play_another_match()
    {
        using var server = new FriendsServer(_server.Folder);
        using var host = Start(_host, server, $"""
            {ToRoom}
            tap Button_create
            wait Button_ready 20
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
        var code = ReadCode(host);
        using var guest = Start(_guest, server, $"""
            {ToRoom}
            tap roomNo
            type {code}
            tap Button_enter
            wait Button_ready 20
            tap Button_ready
            wait 対戦終了 120
            tap OK
            """ + Again);
        Assert.All([guest, host], SeeOff);
    }

    /// <summary>The guest leaves in the midst of it, and the host fights on.</summary>
    [Fact]
    public void Friends_meet_in_a_room_and_fight_a_boss_together()
    {
        using var server = new FriendsServer(_server.Folder);
        using var host = Start(_host, server, $"""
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
        var code = ReadCode(host);
        using var guest = Start(_guest, server, $"""
            {ToBosses}
            tap roomID
            type {code}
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
        Assert.All([guest, host], SeeOff);
    }

    [GeneratedRegex("^[A-Z0-9]{5}$")]
    private static partial Regex Code();

    private static string ReadCode(Process host)
    {
        string? code;
        do
            code = host.StandardOutput.ReadLine();
        while (code != null && !Code().IsMatch(code));
        Assert.NotNull(code);
        return code;
    }

    private static void SeeOff(Process player)
    {
        Assert.True(player.WaitForExit(TimeSpan.FromMinutes(3)));
        Assert.True(player.ExitCode == 0, player.StandardError.ReadToEnd() + player.StandardOutput.ReadToEnd());
    }

    private static Process Start(PlayedProgram player, FriendsServer server, string steps)
    {
        var script = Path.Combine(player.Folder, "play.script");
        File.WriteAllText(script, steps);
        return PlayedProgram.Start("--data", Path.Combine(player.Folder, "data"), "--script", script, "--headless", "--server", server.Way);
    }
}
