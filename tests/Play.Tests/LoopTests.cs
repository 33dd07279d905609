namespace Orvel.Play.Tests;

/// <summary>The game as a new player meets it.</summary>
[Collection(nameof(LoopTests))]
public sealed class LoopTests : IDisposable
{
    private const string ToTheFirstBattle = """
        sleep 1
        shot artifacts/loop/home.png
        tap Button_quest
        tap そらの落とし物
        sleep 1
        shot artifacts/loop/quests.png
        tap はじめの一段
        sleep 1
        shot artifacts/loop/briefing.png
        tap 出発する
        wait skipButton 30
        sleep 3
        shot artifacts/loop/story.png
        tap skipButton
        tap とばす
        wait Button_Auto 60
        sleep 2
        speed 8
        """;

    private const string BackToTheQuests = """
        speed 1
        wait けいこの剣
        tap うけとる
        tap nextTap
        sleep 2
        shot artifacts/loop/result.png
        tap nextTap
        tap つぎへ
        wait 風車のわすれもの 30
        sleep 1
        shot artifacts/loop/next_quest.png
        text Header
        quit
        """;

    /// <summary>Drops block after block where they hang, which wins.</summary>
    private const string Battle =
        "drag 540 700 540 1300 0.1\nsleep 15\ntap Button_Auto\nwait skipButton 400\nspeed 1\nsleep 3\nshot artifacts/loop/story_after.png\ntap skipButton\ntap とばす\nwait うけとる 30";

    private static readonly string ToHome = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script"));

    private readonly PlayedProgram _program = new();

    public void Dispose() => _program.Dispose();

    [Fact]
    public void A_new_player_wins_the_first_quest_and_finds_everything_there_the_next_time()
    {
        var first = _program.Play($"{ToHome}\n{ToTheFirstBattle}\n{Battle}\n{BackToTheQuests}");
        Assert.True(first.Code == 0, first.Said);

        var second = _program.Play("""
            without notices
            tap skip
            tap Button_start
            wait Button_quest 30
            text Header
            sleep 1
            tap Button_quest
            tap そらの落とし物
            wait 風車のわすれもの
            quit
            """);
        Assert.Equal(0, second.Code);
        Assert.Contains(second.Said, first.Said);
    }

    /// <summary>
    /// Afterwards the back key and the home tab lead home from everywhere, past what explains a screen page by page. The tab comes first,
    /// for the tap on the next page would open the relics from the screen above them.
    /// </summary>
    [Fact]
    public void Whoever_taps_everything_twice_finds_the_screens_at_work()
    {
        const string goHome = "until Button_quest 200\nkey Back\nsleep 2\ntap 540 1830\nsleep 2\ntap 700 1406\nsleep 1\ntap 540 1830\nsleep 2\nagain";
        var (code, said) = _program.Play($"{ToHome}\nwild 1 300 Button_sortie Dialog_AskQuitApp/yes\n{goHome}\ntap Button_quest\nwait Button_story\nquit", "--headless");
        Assert.True(code == 0, said);
        Assert.False(File.Exists(Path.Combine(_program.Folder, "data", "errors.log")), said);
    }

    /// <summary>The list of the event that home promotes leads back over the areas. Home tells its news only once.</summary>
    [Fact]
    public void All_roads_lead_back_home()
    {
        var (code, said) = _program.Play($"""
            {ToHome}
            tap promotion/touch
            wait Button_back
            key Back
            wait Menu_QuestArea
            key Back
            tap Button_event
            tap オルヴェル大まつり
            tap まつりのしたく
            wait Menu_Briefing
            tap Button_home
            tap Button_quest
            tap Button_home
            wait Button_quest
            quit
            """, "--headless");
        Assert.True(code == 0, said);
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
            wait skipButton 30
            quit
            """, "--headless"));
    }
}
