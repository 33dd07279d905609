/*
 * Sees stories and the film again from Menu_ScenarioRemember and checks the way back to it, by the
 * skip button, by the back key and when the day changes meanwhile. The tests that open an entry
 * under film/touch arrange the account with HearStories, the one about the new day with
 * Veteran.Arrange.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class StoryReplayTests
{
    private const int FirstQuest = 11000010, SecondQuest = 11000020;

    [Fact]
    public void A_story_is_told_again_and_leads_back_to_its_place() => ScreenHere.Play(
        HearStories,
        static screens => screens.CreateMenu<Menu_ScenarioRemember>(),
        "wait Button_event", "sleep 0.6", "tap film/touch", "sleep 0.5", "shot artifacts/screens/replay.png", "tap Scene", "sleep 0.6", "shot artifacts/screens/replay_ask.png",
        "tap 再生する", "tap skipButton", "tap とばす", "wait Scene", "sleep 0.5", "shot artifacts/screens/replay_back.png",
        "key Back", "sleep 0.5", "tap movie/touch", "sleep 0.6", "shot artifacts/screens/replay_film.png", "tap やめる", "gone Dialog_AskPlayMovie", "key Back", "wait もちもの");

    /// <summary>The back key leads out of the film, which whoever sees it again knows. What was open on a page is closed when the player comes back to it.</summary>
    [Fact]
    public void The_film_and_the_pages_are_left_at_once() => ScreenHere.Play(HearStories, static async screens =>
    {
        screens.CreateMenu<Menu_ScenarioRemember>();
        // Leaves the page with its entry open and returns a tenth of a second later, so Scene has
        // to be folded away even when the pages change that fast.
        await GameHere.Run("tap film/touch", "wait Scene", "sleep 0.5", "tap Button_event", "sleep 0.1", "tap Button_story", "sleep 0.1", "shot artifacts/screens/replay_folded.png", "gone Scene 1");
        await GameHere.Run("tap movie/touch", "sleep 1", "tap 再生する", "sleep 6", "key Back", "wait movie/touch", "sleep 1", "shot artifacts/screens/replay_left.png");
    });

    [Fact]
    public void A_new_day_waits_for_the_end_of_the_film() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        screens.CreateMenu<Menu_ScenarioRemember>();
        await GameHere.Run("tap movie/touch", "sleep 1", "tap 再生する", "sleep 3");
        // Three seconds into the film the clock jumps a day ahead and runs on from there.
        Clock.Wall = new FrameWallClock(Clock.Wall.GetUtcNow().AddDays(1));
        await GameHere.Run("sleep 6");
        // Six seconds after the jump the menu is still on top: the new day has not thrown the
        // player out.
        Assert.IsType<Menu_ScenarioRemember>(MenuController.Instance.TopScreen);
        // The taps between until and again are repeated till the change of day is told.
        await GameHere.Run("until 日付更新 60", "tap 540 960", "sleep 1", "again");
    });

    /// <summary>
    /// Marks both quests as cleared. The with expression makes a changed copy of the record, so it
    /// has to be put back with Set.
    /// </summary>
    private static void HearStories(Account account)
    {
        foreach (var quest in new[] { FirstQuest, SecondQuest })
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest) with { clear_flg = true });
    }
}
