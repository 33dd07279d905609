/*
 * Plays the trial from its locked gate to the second loop: choosing a floor, turning the pages,
 * going back, losing and winning. Win prepares the account by opening the gate and winning as many
 * floors as a test asks for, before the screens are opened. Where a test needs a defeat, it goes
 * into a real battle and ends it by SetGameOver.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Battle = Orvel.InGame.OrvelBattleMain;

namespace Orvel.Play.Tests.Screens;

public class TrialTests
{
    [Fact]
    public void Whoever_has_won_all_floors_gets_his_treasure_and_begins_a_harder_loop() => ScreenHere.Play(
        static account => Win(account, floors: int.MaxValue),
        static async screens =>
        {
            screens.CreateMenu<OutGame_TrialOrvelPresenter>();
            await GameHere.Run(
                "wait Dialog_TrialOrvelRewards 60", "sleep 0.5", "shot artifacts/screens/trial_treasure.png");
            // Sorted by their place on the screen, as the search need not follow the way. The last
            // two from the left are the goal and the box beyond it.
            var boxes = Scenes.Find<TrialOrvelProgressUI>()!.AllBelow<TrialOrvelTreasureBox>().OrderBy(static box => box.Object.WorldPosition.X).TakeLast(2);
            // Zip joins "goal" to the left box and "beyond" to the right one; the first has to be
            // opened and the second still shut.
            Assert.Equal([("goal", true), ("beyond", false)], new[] { "goal", "beyond" }.Zip(boxes, static (place, box) => (place, box.Object.Child("opened")!.IsOn)));
            await GameHere.Run(
                "tap とじる",
                "wait Dialog_TrialOrvelReset", "sleep 0.5", "tap いどむ！", "wait 2周目", "sleep 1", "shot artifacts/screens/trial_again.png");
            // loop_num counts from zero: the screen says 2周目 while the account holds 1.
            ScreenHere.Account(static account => Assert.Equal(1, Trial.Status(account).loop_num));
        });

    /// <summary>
    /// Nothing is arranged and no screen is opened, so the steps begin where a new player's game
    /// comes to rest.
    /// </summary>
    [Fact]
    public void The_gate_tells_which_quest_opens_it() => ScreenHere.Play(
        static _ => { }, static _ => { },
        "sleep 0.5", "shot artifacts/screens/trial_locked.png", "tap Button_trial", "wait DialogCommon", "sleep 0.5", "shot artifacts/screens/trial_gate.png", "tap 閉じる");

    [Fact]
    public void The_next_floor_can_be_chosen_and_the_rules_looked_up() => ScreenHere.Play(
        static account =>
        {
            Win(account, floors: 1);
            account.Store(10080010, 3);
        },
        static screens => screens.CreateMenu<OutGame_TrialOrvelPresenter>(),
        "tap help", "wait Dialog_TutorialCommon", "sleep 0.5", "key Back", "gone Dialog_TutorialCommon",
        "wait いどむ", "sleep 0.5", "shot artifacts/screens/trial.png", "tap いどむ", "wait 出発する");

    [Fact]
    public void The_way_never_stops_between_two_pages() => ScreenHere.Play(static account => Win(account, floors: 1), static async screens =>
    {
        screens.CreateMenu<OutGame_TrialOrvelPresenter>();
        await GameHere.Run("wait いどむ", "sleep 1");
        // Serves as a mark: how far it moves tells how far the way has moved.
        var box = Scenes.Find<TrialOrvelTreasureBox>()!.Object;
        var before = box.WorldPosition.X;
        await GameHere.TapQuickly("Button_ahead", "Button_ahead");
        await GameHere.Run("sleep 1");
        // Two quick taps have to move the way by exactly one screen, give or take 1. A second tap
        // that broke into the movement would leave the box somewhere between.
        Assert.Equal(before - Screen.Width, box.WorldPosition.X, 1f);
    });

    [Fact]
    public void Whoever_goes_back_while_he_touches_a_floor_is_back() => ScreenHere.Play(static account => Win(account, floors: 1), static async screens =>
    {
        screens.CreateMenu<OutGame_TrialOrvelPresenter>();
        await GameHere.Run("wait いどむ", "sleep 1");
        // Back comes first and the touch follows at once, so it meets a menu that is already being
        // left. Home on top two seconds later shows that いどむ has opened nothing.
        KeySource.Press(Key.Back);
        await GameHere.TapQuickly("いどむ");
        await GameHere.Run("sleep 2");
        Assert.IsType<OutGame_Home>(MenuController.Instance.TopScreen);
    });

    [Fact]
    public void Whoever_is_beaten_reads_what_another_try_costs() => ScreenHere.Play(
        static account =>
        {
            // With 0 floors the gate is still cleared, so the trial is open and its first floor
            // not yet won.
            Win(account, floors: 0);
            account.Store(10080010, 1);
        },
        static async screens =>
        {
            screens.CreateMenu<OutGame_TrialOrvelPresenter>();
            await GameHere.Run("tap いどむ", "tap 出発する");
            // The battle takes time to load: until it is there and takes commands, the next line
            // would find nothing to end.
            await Delay.Until(static () => Scenes.Find<Battle>() is { } battle && battle.CanUseSkillorSupport());
            Scenes.Find<Battle>()!.uiController.SetGameOver();
            await GameHere.Run("sleep 3", "tap 540 960", "tap OK", "wait 勝つと、『いどみの切符』を 1まい使います。", "sleep 1", "shot artifacts/screens/trial_beaten.png");
        });

    /// <summary>
    /// Clears the quest that opens the trial, then wins the given number of floors from the lowest
    /// up. With 0 the trial is merely open; int.MaxValue wins them all, since Take stops at the end
    /// of the list.
    /// </summary>
    private static void Win(Account account, int floors)
    {
        var gate = account.Masters.GetQuestAreaData(TrialOrvelModel.TRIAL_ORVEL_QUEST_AREA_ID)!.next_chapter_quest_id;
        account.Quests.quest_statuses.Set(QuestRecord.Of(account, gate) with { clear_flg = true });
        // Sorted before Take, or the floors won would be the first rows of the table and not the
        // lowest ones.
        foreach (var quest in account.Masters.GetAllTrialQuestMaster().OrderBy(static x => x.floor).Take(floors))
        {
            // A floor won leaves two traces, the flag on its quest and what Trial.AddClear notes;
            // both are set so that they agree.
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest.quest_master_id) with { clear_flg = true });
            Trial.AddClear(account, account.Masters.GetQuestData(quest.quest_master_id)!);
        }
    }
}
