/*
 * Plays stories and small talks with scripted taps and checks what is shown, heard and called
 * back. Scene tests run inside StoryScene.Play, which loads the masters, sets up a player and
 * turns logged errors into failures; small talks run through ScreenHere.Play over an open screen.
 * Rows made up for one rule are told with StoryScene.Tell, which reads on to the end itself. A
 * test that opens a story by its id hands in an end callback and waits for it before it returns,
 * so that the story is over when the next test begins.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Stories;

public class StoryTests
{
    /// <summary>
    /// The gender also picks the answer, as its number less one, so each run takes its own way
    /// through the questions. A scene that is not over after 3000 frames fails.
    /// </summary>
    [Theory]
    [InlineData(DefineEtc.PLAYER_GENDER.MALE)]
    [InlineData(DefineEtc.PLAYER_GENDER.FEMALE)]
    public void Every_scene_plays_to_its_end(DefineEtc.PLAYER_GENDER gender) => StoryScene.PlayAll(gender);

    /// <summary>
    /// The number is an index into the answers on the screen, so a question in a small talk needs
    /// at least two of them, or the run with 1 fails.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Every_small_talk_comes_to_its_end_with_each_answer(int answer) => ScreenHere.Play(static _ => { }, _ => StoryScene.PlayTalks(answer));

    [Fact]
    public void A_small_talk_lies_over_home_and_can_be_left() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        // A count and not a flag, because the talk is told twice: it has to be 1 after the first
        // way out and 2 after the second, so an end that is called back twice is noticed too.
        var ended = 0;
        Talk();
        await GameHere.Run("wait MessageText", "tap 540 900", "sleep 0.5", "shot artifacts/gallery/story_talk.png", "key Back");
        await Delay.Until(() => ended == 1);
        Talk();
        // The second talk is left by its skip button. Tapping Button_quest then shows that nothing
        // of the talk still lies over home and takes the touches.
        await GameHere.Run("wait MessageText", "tap skipButton", "gone MessageText", "tap Button_quest", "wait Menu_QuestArea");
        Assert.Equal(2, ended);

        void Talk() => StoryEngineController.Instance.JumpScenario(10100400, onComplete: () => ended++);
    });

    [Fact]
    public void Whoever_is_asked_something_at_home_has_to_answer() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        var isOver = false;
        StoryEngineController.Instance.JumpScenario(10600300, onComplete: () => isOver = true);
        // Taps are repeated until the answers are there. After that neither the back key nor the
        // tap at 978 82 may end the talk, and the second of sleep leaves time for a wrong end to
        // be called back.
        await GameHere.Run("wait MessageText", "until answers", "tap 540 900", "again", "sleep 0.5", "shot artifacts/gallery/story_talk_choice.png", "key Back", "tap 978 82", "sleep 1");
        Assert.False(isOver);
        // The reply belongs to the answer that was tapped, so waiting for it proves the choice was
        // taken; only then does the skip button end the talk.
        await GameHere.Run("tap うそのほうが楽しい", "wait まあ。……それなら、あしたは、 弟が百人いる話をするわ", "tap skipButton");
        await Delay.Until(() => isOver);
    });

    [Fact]
    public void Rain_is_seen_and_heard_through_all_taps_until_the_story_ends_it()
    {
        const string Air = "Air";
        // NoWait lets the text behind it appear while the clip goes on. The same row is told twice
        // below, and the second telling must not add a second rain.
        var rain = new StoryRow("SetAnimationPrefab", "Air/rain", Air) { WaitType = StoryWait.NoWait };
        StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, () => StoryScene.Tell([rain, Said("あめ"), rain, Said("まだ"), new("LayerOff", Air), Said("やんだ")], static async () =>
        {
            SoundPlayer.Se.Stop(); // what an earlier test may have left
            // Each text with the number of clips that must be playing then: still 1 on the second
            // page although the row has come twice, and 0 once LayerOff has emptied the layer.
            foreach (var (text, rains) in new[] { ("あめ", 1), ("まだ", 1), ("やんだ", 0) })
            {
                await GameHere.Run($"wait {text}", "sleep 1.5");
                Assert.Equal(rains, Scenes.Find<StoryStage>()!.Find(Air)!.AllBelow<ClipPlayer>().Count(static x => x.IsPlaying));
                Assert.Equal(rains > 0, SoundPlayer.Se.IsPlaying);
                // Turns the page. After the last text there is nothing left to check, and Tell
                // reads on until the story is over.
                await GameHere.Run("tap 540 900");
            }
        }));
    }

    [Fact]
    public void The_buttons_of_a_scene() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        StoryScene.Open(1004, isTutorial: true, () => isOver = true);
        // The back key does two things here: over the open log it leads back to the story, and
        // over the running story it leads to the choice whose とばす ends the scene. つづける must leave
        // the story running, or autoButton could not be used after it.
        await GameHere.Run(
            "wait skipButton", "tap 540 900", "sleep 0.3", "tap 540 900", "sleep 0.5", "tap 540 900", "tap 540 900", "sleep 1", "tap logButton", "sleep 0.5", "shot artifacts/gallery/story_log.png",
            "key Back", "sleep 0.3", "tap skipButton", "sleep 0.5", "shot artifacts/gallery/story_skip.png", "tap つづける", "sleep 0.5",
            "tap autoButton", "sleep 9", "shot artifacts/gallery/story_auto.png", "key Back", "tap とばす");
        await Delay.Until(() => isOver);
    });

    [Fact]
    public void One_tap_passes_the_title_of_a_chapter_even_while_it_still_comes() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        StoryScene.Open(211, isTutorial: false, () => isOver = true);
        // The title counts as on from the moment it begins to come, so the tap below falls into
        // its entry.
        await Delay.Until(static () => Scenes.Find<StoryWindow>() is { SpeechTitleText.Object.IsOn: true });
        Scenes.Find<StoryEngine>()!.Tap();
        // No further tap is given, so this text can only appear if the one tap was enough.
        await GameHere.Run("wait ギザン 1", "sleep 1");
        Assert.False(Scenes.Find<StoryWindow>()!.SpeechTitleText!.Object.IsOn);
        await StoryScene.Read(211, () => isOver);
    });

    [Fact]
    public void A_second_tap_on_the_way_out_of_the_log_does_not_turn_the_page() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        StoryScene.Open(1004, isTutorial: true, () => isOver = true);
        await GameHere.Run("wait skipButton", "sleep 3", "tap 540 900", "sleep 3", "tap logButton", "sleep 0.5");
        var story = Scenes.Find<StoryEngine>()!;
        // The backlog grows with the lines that are told, so an unchanged count later means that
        // no page was turned.
        var said = story.Backlog.Count;
        // The second tap follows the first without a sleep, while the log is still on its way out.
        await GameHere.Run("tap とじる", "tap 540 1200", "sleep 0.5");
        Assert.Equal((said, false), (story.Backlog.Count, story.IsHalted));
        story.EndScenario();
        await Delay.Until(() => isOver);
    });

    [Fact]
    public void Whoever_leaves_a_scene_hears_nobody_speak_on() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        StoryScene.Open(1002, isTutorial: true, () => isOver = true);
        await Delay.Until(static () => SoundPlayer.Voice.IsPlaying);
        // No frame passes between this call and the check, so the voice has to be stopped by
        // EndScenario itself and not by the later change of scene.
        Scenes.Find<StoryEngine>()!.EndScenario();
        Assert.False(SoundPlayer.Voice.IsPlaying);
        await Delay.Until(() => isOver);
    });

    [Fact]
    public void Who_has_a_broad_tail_stands_behind_the_others_even_while_speaking() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        const string Hen = "コケッタ";
        var isOver = false;
        StoryScene.Open(161, isTutorial: false, () => isOver = true);
        // Waits until the hen herself is speaking, the moment at which a speaker could be brought
        // to the front.
        await Delay.Until(static () => Scenes.Find<StoryWindow>() is { MessageText.Text: not "", Speakers: Hen });
        // Index 0 is the first among its siblings, which is drawn before the others and so lies
        // behind them.
        Assert.Equal(0, Scenes.Find<StoryStage>()!.FindCharacter(Hen)!.Object.SiblingIndex);
        await StoryScene.Read(161, () => isOver);
    });

    [Fact]
    public void Before_there_is_an_account_a_story_writes_the_name_as_the_player_has_typed_it() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        // Empties the player data that StoryScene.Play has filled, so the name can only come from
        // the tutorial.
        PlayerDataStore.Instance.Initialize();
        Tutorial.Instance.Name = "<b>トト";
        StoryScene.Open(1002, isTutorial: true, () => isOver = true);
        await Delay.Until(static () => Scenes.Find<StoryEngine>() is { IsPlaying: true });
        Assert.Equal("<b>トト".AsPlain(), Scenes.Find<StoryEngine>()!.Parameters.Text(DefineStoryScene.PARAM_PLAYER_NAME));
        await StoryScene.Read(1002, () => isOver);
    });

    [Fact]
    public void Nobody_steps_aside_when_a_scene_opens() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static async () =>
    {
        var isOver = false;
        StoryScene.Open(211, isTutorial: false, () => isOver = true);
        // An alpha between 0 and 1 catches a character while it is fading in, before the first
        // text is there.
        await Delay.Until(static () => Scenes.Find<StoryStage>()?.Characters.Exists(static x => x.Object.Get<Group>() is { Alpha: > 0 and < 1 }) == true);
        await Delay.NextFrame();
        var places = Places();
        await Delay.Until(static () => Scenes.Find<StoryWindow>() is { MessageText.Text: not "" });
        // The arrays are compared item by item, so a character that is added, moved or scaled
        // between the two moments fails.
        Assert.Equal(places, Places());
        await StoryScene.Read(211, () => isOver);

        static (Vector2, Vector2)[] Places() => [.. Scenes.Find<StoryStage>()!.Characters.Select(static x => (x.Object.Position, x.Object.Scale))];
    });

    /// <summary>
    /// The two settings add up: x=100 and then x=50 must end 150 to the right of the start. The
    /// jump does not hold up the story, but the walk has to wait until the jump is over.
    /// </summary>
    [Fact]
    public void What_somebody_is_told_to_do_waits_for_what_he_does() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static () => StoryScene.Tell(
        [
            new("Layer", "Left"), new("SetCharacterInFrame", "Left", "Player"), Said("まだ"),
            new("ChangeCharacterSetting", "Left", "x=100"), new("ChangeCharacterSetting", "Left", "x=50"),
            new("PlaySkeletonMotion", "Left", "jump") { WaitType = StoryWait.NoWait }, new("PlaySkeletonMotion", "Left", "walk", "loop=0"), Said("もう"),
        ],
        static async () =>
        {
            await GameHere.Run("wait まだ", "sleep 1");
            var stage = Scenes.Find<StoryStage>()!.Find("Left")!;
            // Taken before the tap that starts the moves, as the sum is measured from here.
            var place = stage.Offset!.Object.Position;
            await GameHere.Run("tap 540 900", "wait もう");
            // The text is already there while the jump still plays, so the walk is waiting behind
            // it and has not replaced it.
            Assert.Equal("jump", stage.Figure!.Playing!.Name);
            await GameHere.Run("sleep 2");
            Assert.Equal((150, "walk"), (MathF.Round(stage.Offset.Object.Position.X - place.X), stage.Figure.Playing.Name));
        }));

    /// <summary>
    /// The bubble is faded out twice and in only once, and this one fade must bring both Speech and
    /// Words back to full alpha.
    /// </summary>
    [Fact]
    public void Speech_that_comes_back_can_be_read() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE, static () => StoryScene.Tell(
        [
            Said("まだ"), new("FadeMessageWindow", "SpeechBubble", "FadeOut", "0.1", "true"), new("FadeMessageWindow", "SpeechBubble", "FadeOut", "0.1"),
            new("FadeMessageWindow", "SpeechBubble", "FadeIn", "0.1"), Said("もう"),
        ],
        static async () =>
        {
            await GameHere.Run("wait まだ", "sleep 1", "tap 540 900", "wait もう");
            Assert.Equal((1, 1), (Scenes.Find<StoryWindow>()!.Speech.Alpha, Scenes.Find<StoryWindow>()!.Words.Alpha));
        }));

    /// <summary>
    /// Play demands that at least one error is logged and that each one contains "nowhere"; any
    /// other error still fails.
    /// </summary>
    [Fact]
    public void A_story_goes_on_behind_a_command_that_fails() => StoryScene.Play(DefineEtc.PLAYER_GENDER.MALE,
        static () => StoryScene.Tell([new("SetAnimationPrefab", "nowhere", "Left"), Said("つづき")], static () => GameHere.Run("wait つづき")), expectedError: "nowhere");

    private static StoryRow Said(string text) => new("CustomText", "だれか") { Text = text };
}
