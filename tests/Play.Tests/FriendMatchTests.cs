using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>Two programs play against each other, as friends at two machines do.</summary>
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

    private static readonly string ToRoom = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script")) + "\ntap 対戦\ntap Button_friend\n";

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
        string? code;
        do
            code = host.StandardOutput.ReadLine();
        while (code != null && !Code().IsMatch(code));
        Assert.NotNull(code);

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
        Assert.All([guest, host], static x =>
        {
            Assert.True(x.WaitForExit(TimeSpan.FromMinutes(3)));
            Assert.True(x.ExitCode == 0, x.StandardError.ReadToEnd() + x.StandardOutput.ReadToEnd());
        });
    }

    [GeneratedRegex("^[A-Z0-9]{5}$")]
    private static partial Regex Code();

    private static Process Start(PlayedProgram player, FriendsServer server, string steps)
    {
        var script = Path.Combine(player.Folder, "play.script");
        File.WriteAllText(script, steps);
        return PlayedProgram.Start("--data", Path.Combine(player.Folder, "data"), "--script", script, "--headless", "--server", server.Way);
    }
}
