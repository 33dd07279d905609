namespace Orvel.Play.Tests;

/// <summary>The game as a new player meets it, in a window.</summary>
public sealed class LoopTests : IDisposable
{
    private static readonly string ToHome = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script"));

    private readonly PlayedProgram _program = new();

    public void Dispose() => _program.Dispose();

    [Fact]
    public void A_new_player_comes_home_and_finds_everything_there_the_next_time()
    {
        var first = _program.Play($"{ToHome}\ntext Header\nquit");
        Assert.Equal(0, first.Code);
        Assert.Contains("トルニ", first.Said);

        var second = _program.Play("tap skip\ntap Button_start\ntap Dialog_NoticeWebView/Button_close\ntap Dialog_SelectableWebView/Button_close\nwait Button_quest 30\ntext Header\nquit");
        Assert.Equal(first, second);
    }

    [Fact]
    public void Who_deletes_the_data_begins_anew()
    {
        Assert.Equal(0, _program.Play($"{ToHome}\nquit", "--headless").Code);
        Assert.Equal((0, "ID :\n"), _program.Play("""
            tap skip
            wait Button_start
            tap Button_menu
            tap Button_delete
            tap 消す
            tap Button_agree
            wait Button_start
            text player
            tap Button_start
            wait Menu_LoginBonus 30
            quit
            """, "--headless"));
    }
}
