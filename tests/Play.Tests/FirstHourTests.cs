namespace Orvel.Play.Tests;

/// <summary>The tutorial from an empty data folder to the quests, as a newcomer meets it.</summary>
[Collection(nameof(FirstHourTests))]
public sealed class FirstHourTests : IDisposable
{
    private const string Again = "tap skip\ntap Button_start\n";
    private const string SkipStory = "wait skipButton 30\nsleep 1\ntap skipButton\ntap とばす\n";

    /// <summary>Closes what explains the battle, and drops the block where it hangs. The last tap means the hero's skill.</summary>
    private const string Battle = """
        until skipButton
        tap 540 1390
        sleep 0.4
        tap 540 900
        sleep 0.4
        tap 540 900
        sleep 0.4
        tap 90 1800
        drag 540 700 540 1300 0.1
        sleep 3
        again

        """;

    private readonly PlayedProgram _program = new();

    public void Dispose() => _program.Dispose();

    /// <summary>Each part is a run of its own: whoever leaves the game goes on where he was.</summary>
    [Fact]
    public void A_newcomer_is_led_to_the_first_quest_however_often_he_leaves()
    {
        Play("tap skip\ntap Button_agree\ntap Button_start\nwait skipButton 30\nquit");
        Play($"{Again}{SkipStory}wait DecideButtonMale 30\nquit");
        Play($"""
            {Again}wait DecideButtonMale 30
            sleep 1
            tap touchRight
            sleep 1
            tap DecideButtonFemale
            tap playerNameInputField
            type ミナモ
            tap Button_SelectApply
            wait skipButton 30
            quit
            """);
        Play($"{Again}{SkipStory}sleep 4\nquit");
        Play($"{Again}sleep 4\n{Battle}{SkipStory}sleep 4\nquit");
        Play($"{Again}sleep 4\n{Battle}{SkipStory}wait Button_decide 30\nquit");
        Play($"""
            {Again}tap Button_decide
            sleep 5
            tap 540 900
            sleep 1
            tap タップしてつぎへ
            wait Menu_LoginBonus/screen 30
            until touchScreen 30
            tap 540 900
            sleep 0.4
            again
            quit
            """);
        Play($"{Again}{ListenUntil("guide/Button_BG")}tap guide/Button_BG\n{ListenUntil("Button_receive")}tap Button_receive\nwait OK\nquit");
        Play($"{Again}{ListenUntil("Button_quest")}tap Button_quest\nwait touchScreen 30\nquit");
        var said = Play($"""
            {Again}{ListenUntil("Button_quest")}tap Button_quest
            {ListenUntil("つぎへ")}tap つぎへ
            tap とじる
            tap つぎへ
            tap つぎへ
            tap OK
            tap club1
            tap 決定
            tap よろしく！
            tap そらの落とし物
            wait はじめの一段
            text Header
            quit
            """);
        Assert.Contains("ミナモ", said);
    }

    /// <summary>Taps, strokes and the back key anywhere: no step of the tutorial breaks or ends.</summary>
    [Fact]
    public void Whoever_taps_everywhere_gets_through_the_tutorial_unharmed()
    {
        var random = new Random(3);
        var moves = Enumerable.Range(0, 900).Select(_ => random.Next(12) switch
        {
            0 => "key Back",
            < 4 => $"drag {X()} 700 {X()} 1400 0.1",
            _ => $"tap {X()} {random.Next(200, 1900)}",
        } + "\nsleep 0.3");
        Play($"tap skip\ntap Button_agree\ntap Button_start\nwait skipButton 30\nspeed 4\n{string.Join('\n', moves)}\nshot artifacts/loop/wild.png\nquit");
        Assert.False(File.Exists(Path.Combine(_program.Folder, "data", "errors.log")));

        int X() => random.Next(40, 1040);
    }

    /// <summary>Taps through what is said until there is something else to tap. Between two sentences that may be so for a moment.</summary>
    private static string ListenUntil(string target)
    {
        var listen = $"until {target} 60\ntap 540 900\nsleep 0.4\nagain\n";
        return $"{listen}sleep 1\n{listen}";
    }

    private string Play(string script)
    {
        var (code, said) = _program.Play(script, "--headless");
        Assert.True(code == 0, said);
        return said;
    }
}
