/*
 * Leads a newcomer through the tutorial outside the battle while something disturbs it: a broken
 * film, double taps, hasty taps or a lost answer. The step is saved before the scene is loaded,
 * since the scene goes on from the saved progress. MeetGuide brings up the guide, and Follow
 * touches what he points at until the tutorial is over. Tests pass Follow their own way of
 * touching, which is where the disturbance comes in.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.Play.Tests.Screens;

/// <summary>A newcomer's first steps outside the battle.</summary>
public class FirstStepsTests
{
    [Fact]
    public void A_film_that_cannot_be_shown_counts_as_seen() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        const string Film = "Movie/TutorialDownloadPrefab";
        // The film is let go before its text is replaced, so that the next use has to load it
        // again and meets the nonsense.
        Resources.Release(Film);
        Resources.Texts.Add($"{Film}.prefab", "film.prefab", "nonsense");
        Tutorial.Instance.SetStep(Step.LOGIN_BONUS).Save();
        Scenes.Load(DefineScene.CONST_OUTGANE);
        await GameHere.Run("tap Button_decide", "wait OutGame_TutorialNavi 30");
        Assert.Equal(Step.SCENE_HOME, Tutorial.Instance.Progress.Step);
        // The overlays are shared by whatever loads resources, so the broken film must not stay
        // for later tests.
        Resources.Overlays = [];
    }, expectsErrors: true);

    /// <summary>The second click meets whatever has come up beneath the guide by then.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(0.3f)]
    [InlineData(0.4f)]
    public void Whoever_clicks_everything_twice_is_led_to_the_quests(float pause) => ScreenHere.Play(static _ => { }, async _ =>
    {
        await MeetGuide();
        await Follow(async place =>
        {
            // The place is found once and used for both taps. After the pause the second one may
            // therefore hit something quite different, which is the case under test.
            await ScriptHand.Tap(place);
            await Delay.RealSeconds(pause);
            await ScriptHand.Tap(place);
        });
    });

    /// <summary>この子にする and この名前ではじめる lie where the words of the story were.</summary>
    [Theory]
    [InlineData(0.2f, 3)]
    [InlineData(0.55f, 1)]
    public void Whoever_taps_the_first_story_away_still_chooses_his_hero(float pause, float seconds) => ScreenHere.Play(static _ => { }, async screens =>
    {
        // Runs beside the test for 8 seconds and is not awaited: it begins a second before the
        // choice opens and is still tapping when the screen is checked.
        GameHere.TapOnAt(new(540, 230), seconds: 8, pause).Forget("the test");
        await Delay.RealSeconds(1);
        screens.CreateMenu<OutGame_TutorialSelectPlayerCharacter>();
        await GameHere.Run("wait DecideButtonMale", $"sleep {seconds}");
        Assert.IsType<OutGame_TutorialSelectPlayerCharacter>(MenuController.Instance.TopScreen);
    });

    /// <summary>Where the first tap says つぎへ, the last page has its way out.</summary>
    [Fact]
    public void An_explanation_turns_one_page_for_two_quick_taps() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        // With two pages, two taps that both counted would turn the first and close the second. So
        // a dialog still open after them proves that one was ignored, and the single tap later
        // closes it.
        var explaining = screens.ShowDialog<Dialog_TutorialCommon>(static x => x.SetData(["03", "04"], isKnown: false));
        await GameHere.Run("wait つぎへ", "sleep 0.5", "tap 640 1400", "tap 640 1400", "sleep 1");
        Assert.False(explaining.IsCompleted);
        await GameHere.Run("tap 640 1400", "gone Dialog_TutorialCommon");
    });

    [Fact]
    public void The_guide_waits_while_the_answer_to_the_first_reward_is_lost() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        using var line = new LostAnswers("/getMissionReward");
        await MeetGuide();
        await Follow(async place =>
        {
            await ScriptHand.Tap(place);
            // Without the error window the touch went through and Follow goes on. With it, the
            // line is mended first, because a retry over the broken line would lose its answer
            // again.
            if (!InGame_CommonNetworkErrorWindowManager.IsOpen)
                return;
            line.Mend();
            await GameHere.Run("sleep 2", "tap もう一度", "wait OK");
        });
    });

    private static async Task MeetGuide()
    {
        Tutorial.Instance.SetStep(Step.SCENE_HOME).Save();
        Scenes.Load(DefineScene.CONST_OUTGANE);
        await GameHere.Run("wait OutGame_TutorialNavi 30");
    }

    /// <summary>Touches what the guide points at, until he has led to the quests.</summary>
    private static async Task Follow(Func<Vector2, Task> touch)
    {
        // The order is a ranking: the first name found on the screen is touched. With OK and
        // Button_quest both there, OK wins, so a dialog is closed before the button beneath it is
        // tried.
        string[] wanted = ["とじる", "OK", "guide/reward", "Button_receive", "Button_home", "Button_quest"];
        for (var i = 0; Tutorial.Instance.IsInTutorial; i++)
        {
            // Rounds last at least a second, so a guide who is stuck fails the test after a minute
            // or more, with a description of the screen instead of an endless loop.
            Assert.True(i < 60, ScreenReader.Describe());
            // When none of the names is on the screen, the middle is tapped, which moves spoken
            // lines along.
            await touch(wanted.Select(ScreenReader.PlaceToTouch).FirstOrDefault(static x => x != null) ?? new Vector2(540, 960));
            await Delay.RealSeconds(1);
        }
        Assert.IsType<OutGame_QuestArea>(MenuController.Instance.TopScreen);
    }
}
