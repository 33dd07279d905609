/*
 * Follows the player from the end of a battle back to the menus and checks that friend, new
 * chapter, hint and explanation all get their turn, even when he taps on or the game starts anew.
 * Two tests fight through BeatBoss; the others call ToOutGame with the outcome they need. Win
 * arranges the account first, with the quests cleared up to a given one. As screens change in
 * their own time, the tests wait for a state with Delay.Until and then look whether it lasts.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using static Orvel.Game.DefineEtc;

namespace Orvel.Play.Tests.Screens;

/// <summary>What a victory has brought is told once, whatever comes between.</summary>
public sealed class VictoryTests
{
    /// <summary>It closes the first chapter with a story, opens the second, and brings a friend.</summary>
    private const int Boss = 11000060;

    /// <summary>
    /// Area is the chapter that Boss closes; Win clears quests there and in Area + 1.
    /// </summary>
    private const int Area = 101, GateOfTrial = 11000080, Trial = 18000010, Raid = 15000010;

    private static readonly Conversion_ForItem Friend = new((int)ITEM_CATEGORY.CHARACTER, 10200400, 1, 0, 0);

    /// <summary>
    /// The wait has to stay first: one test runs it alone, as MeetFriend[0], to stop while the
    /// friend is on the screen.
    /// </summary>
    private static readonly string[] MeetFriend = ["wait CharacterGetDirectionPrefab 30", "sleep 3", "tap 540 900", "gone CharacterGetDirectionPrefab"];

    /// <summary>
    /// skipButton asks before it skips, so とばす has to follow.
    /// </summary>
    private static readonly string[] SkipStory = ["wait skipButton 60", "sleep 1", "tap skipButton", "tap とばす"];

    /// <summary>The quest was won, played once more and lost, and a hint followed.</summary>
    [Theory]
    [InlineData(MISSION_GOTO.BUILD_UP, "Menu_BuildUpCharacterSelect")]
    [InlineData(MISSION_GOTO.FORMATION, "Menu_Briefing")]
    public void A_defeat_hides_no_victory_before_it(MISSION_GOTO hint, string screen) => ScreenHere.Play(Win, async _ =>
    {
        // Lost, and yet a first clear: the last try failed, but the friend and the chapter from
        // the victory before it are still owed.
        new ToOutGame(hint).GoToOutGame_Solo(Boss, isClear: false, isFirstClear: true, [Friend]);
        await GameHere.Run(MeetFriend);
        // The chapter has to be seen before the screen of the hint, so the test stops here first
        // and waits for the hint afterwards.
        await Delay.Until(static () => MenuController.Instance is { IsQuiet: true, TopScreen: OutGame_QuestArea });
        await GameHere.Run("sleep 1", "shot artifacts/screens/victory_chapter.png", $"wait {screen}");
    });

    /// <summary>The shop lies where he has tapped the result away.</summary>
    [Fact]
    public void Whoever_goes_on_calmly_sees_his_friend_and_the_new_chapter() => ScreenHere.Play(Win, static async _ =>
    {
        // Taken while the footer is on the screen; later the finger goes to this place, whatever
        // lies there.
        var shop = Assert.NotNull(ScreenReader.PlaceToTouch("Footer/Button_shop"));
        new ToOutGame().GoToOutGame_Solo(Boss, isClear: true, isFirstClear: true, [Friend]);
        await Delay.Until(static () => Scenes.Find<GachaGetCharaEffect>() is { Object.IsOn: true });
        // Runs beside the checks below: ten seconds with 0.55 between the taps make about
        // eighteen.
        GameHere.TapOnAt(shop, seconds: 10, pause: 0.55f).Forget("the test");
        await Delay.RealSeconds(1);
        // About two taps have fallen by now, and the friend must still be there.
        Assert.NotNull(Scenes.Find<GachaGetCharaEffect>());
        await Delay.Until(static () => MenuController.Instance is { IsQuiet: true, TopScreen: OutGame_QuestArea });
        await Delay.RealSeconds(1);
        // The finger is still on the place of the shop; a tap that got through would have put
        // another screen on top.
        Assert.IsType<OutGame_QuestArea>(MenuController.Instance.TopScreen);
    });

    [Fact]
    public void Friends_are_met_in_the_waiting_room_and_in_the_trial_too() => ScreenHere.Play(Win, static async _ =>
    {
        using var rooms = new RoomsHere();
        new ToOutGame().GoToOutGame_Coop(Raid, [Friend], "FRIND", PlayerDataStore.DataStore.Player.id);
        await GameHere.Run([.. MeetFriend, "wait Button_ready"]);
        new ToOutGame().GoToOutGame_Solo(Trial, isClear: true, isFirstClear: true, [Friend]);
        await GameHere.Run([.. MeetFriend, "wait いどむ"]);
    });

    /// <summary>The hint to change the party leads to the quest that was lost.</summary>
    [Fact]
    public void The_lost_quest_waits_with_its_party() => ScreenHere.Play(Win, static async _ =>
    {
        // The same object serves three returns, from a single quest, from a raid and without
        // stamina, and has to give its hint each time.
        var lost = new ToOutGame(MISSION_GOTO.FORMATION);
        lost.GoToOutGame_Solo(Boss, isClear: false, isFirstClear: false, []);
        await GameHere.Run("wait 出発する 30", "sleep 1", "shot artifacts/screens/defeat_party.png", "key Back", "wait てっぺんのコケッタ");
        lost.GoToOutGame_Coop(Raid, [], waitingRoomId: "", waitingHostId: 0);
        await GameHere.Run("wait 出発する 30", "key Back", "wait くもの上のモクモクジラ");
        // Emptied on the account directly, so the game has to learn of it before the next return.
        // That one then leads to the recovery dialog and not to the party.
        ScreenHere.Account(static account => Stamina.Add(account, -Stamina.Held(account)));
        await DefineNetwork.LearnWhatIsMissing();
        lost.GoToOutGame_Solo(Boss, isClear: false, isFirstClear: false, []);
        await GameHere.Run("wait Dialog_RecoveryStamina_Select 30");
    });

    /// <summary>Beneath a friend, a hint or a new chapter it would count as read.</summary>
    [Theory]
    [InlineData(MISSION_GOTO.NONE)]
    [InlineData(MISSION_GOTO.FORMATION, "wait 出発する", "sleep 1", "key Back")]
    public void What_a_victory_opens_is_explained_when_all_else_has_been_told(MISSION_GOTO hint, params string[] follow) => ScreenHere.Play(static account => Win(account, GateOfTrial), async _ =>
    {
        // Takes away this one flag and leaves the others, so the explanation of the trial is due
        // again.
        Tutorial.Instance.DialogFlags &= ~Tutorial.DIALOG_FLAG.TRIAL_GUIDE;
        Tutorial.Instance.Save();
        new ToOutGame(hint).GoToOutGame_Solo(GateOfTrial, isClear: true, isFirstClear: true, [Friend]);
        // Stops at the first sight of the friend, when an explanation opened too early would
        // already lie beneath.
        await GameHere.Run(MeetFriend[0]);
        Assert.Null(Scenes.Find<Dialog_TutorialCommon>());
        // The wait in MeetFriend passes at once, as the friend is still there. Without a hint
        // follow is empty; with FORMATION the party has to be left before the explanation comes.
        await GameHere.Run([.. MeetFriend, .. follow, "wait Dialog_TutorialCommon", "sleep 0.5", $"shot artifacts/screens/victory_explained_{hint}.png"]);
    });

    /// <summary>Neither an explanation that is due there nor the word that the quest can't be played once more.</summary>
    [Theory]
    [InlineData(false, "Dialog_TutorialCommon")]
    [InlineData(true, "DialogCommon")]
    public void Nothing_covers_a_new_chapter_at_once(bool isRefused, string dialog) => ScreenHere.Play(Win, async _ =>
    {
        // Cleared in both cases, so the explanation is due even when the refusal has to be told as
        // well.
        Tutorial.Instance.DialogFlags &= ~Tutorial.DIALOG_FLAG.QUEST;
        Tutorial.Instance.Save();
        new ToOutGame { transitionParam = new() { IsRefused = isRefused } }.GoToOutGame_Solo(Boss, isClear: true, isFirstClear: true, []);
        await Delay.Until(static () => MenuController.Instance is { IsQuiet: true, TopScreen: OutGame_QuestArea });
        await GameHere.Run("sleep 2", $"shot artifacts/screens/victory_chapter_{isRefused}.png");
        // Two seconds after the arrival there is no dialog of any kind; the one that is due may
        // come only after this.
        Assert.Null(Scenes.Find<Dialogbase>());
        await GameHere.Run($"wait {dialog}");
    });

    /// <summary>The game is closed during the closing story, and then before the friend has been met.</summary>
    [Fact]
    public void The_next_start_goes_on_after_the_victory() => ScreenHere.Play(static account => Win(account, last: Boss - 10), static async _ =>
    {
        // Win stopped at Boss - 10 = 11000050, so the boss is beaten here for the first time and
        // his story follows.
        await BeatBoss();
        await GameHere.Run("wait skipButton 60");
        // Gives the next start something of its own to tell before it takes up the story.
        TitleBoot.LoginBonusData = [new(1, 0)];
        StartAnew();
        await GameHere.Run("wait Menu_LoginBonus 30", "until skipButton 30", "sleep 1", "tap 540 900", "again");
        // The bonus has been shown and used up, so a later start can't bring it again.
        Assert.Empty(TitleBoot.LoginBonusData);
        // The story was cut off and comes once more from the start. Then the game is closed again,
        // with the friend on the screen but not yet met.
        await GameHere.Run([.. SkipStory, "wait CharacterGetDirectionPrefab 30"]);
        StartAnew();
        await GameHere.Run([.. MeetFriend, "wait あたらしい章！"]);
        StartAnew();
        // Nothing is owed any more: the script gets here without a step that skips a story or
        // meets a friend.
        await GameHere.Run("wait Button_quest 30");
    });

    /// <summary>うけとる comes up under his finger.</summary>
    [Fact]
    public void Whoever_taps_on_after_a_victory_still_sees_its_first_reward() => ScreenHere.Play(static account => Win(account, last: Boss - 10), static async _ =>
    {
        await BeatBoss();
        await GameHere.Run(SkipStory);
        // Begins before the reward comes up, so taps are already falling on its button when it
        // appears.
        GameHere.TapOnAt(new(540, 751), seconds: 10).Forget("the test");
        await Delay.Until(static () => IsRewardShown);
        var shownAt = Clock.RealTime;
        await Delay.Until(static () => !IsRewardShown);
        // A tap heeded at once would make this nearly 0; the reward has to stay for SecondsToSee,
        // give or take 0.4.
        Assert.Equal(Input.SecondsToSee, Clock.RealTime - shownAt, tolerance: 0.4);
    });

    /// <summary>The footer lies where 「タップしてつぎへ」 was.</summary>
    [Fact]
    public void Whoever_taps_the_result_away_stays_where_he_arrives() => ScreenHere.Play(Win, static async _ =>
    {
        var shop = Assert.NotNull(ScreenReader.PlaceToTouch("Footer/Button_shop"));
        new ToOutGame().GoToOutGame_Solo(Boss, isClear: true, isFirstClear: false, []);
        GameHere.TapOnAt(shop, seconds: 10).Forget("the test");
        await Delay.Until(static () => MenuController.Instance is { IsFree: true, TopScreen: QuestList_Base });
        await Delay.RealSeconds(1);
        // Accepts a class derived from QuestList_Base too, where IsType would ask for the exact
        // one.
        Assert.IsAssignableFrom<QuestList_Base>(MenuController.Instance.TopScreen);
    });

    /// <summary>
    /// Searches at each reading, so it can be waited on in both directions; it is false as well
    /// when there is no such result.
    /// </summary>
    private static bool IsRewardShown => Scenes.Find<InGameResult_FirstClearManager>() is { isOpen: true };

    /// <summary>
    /// Starts the boss's quest from the list of his area, skips the opening story and calls up the
    /// victory as soon as the battle takes commands. It returns while the result is still running,
    /// so the caller has to wait for what he needs.
    /// </summary>
    private static async Task BeatBoss()
    {
        QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(Area)!);
        await GameHere.Run(["tap てっぺんのコケッタ", "wait Button_sortie", "sleep 1", "tap Button_sortie", .. SkipStory]);
        await Delay.Until(static () => Scenes.Find<OrvelBattleMain>() is { } battle && battle.CanUseSkillorSupport());
        Scenes.Find<OrvelBattleMain>()!.uimanager.OnWinOpen();
    }

    /// <summary>
    /// Plays a new start within the same process. What the battle handed over is dropped before the
    /// scene is loaded, so whatever is still told afterwards has to come from what was saved.
    /// </summary>
    private static void StartAnew()
    {
        OutGameBoot.TRANSITION_PARAM = null;
        FadeManager.Instance.ForceEnd_Loading();
        Scenes.Load(DefineScene.CONST_OUTGANE);
    }

    /// <summary>
    /// An overload and not an optional parameter, since Win is handed to Play as a method group and
    /// has to fit a delegate with one argument.
    /// </summary>
    private static void Win(Account account) => Win(account, Boss);

    /// <summary>
    /// Clears the quests of both chapters whose ID is not above last. Boss - 10 leaves the boss
    /// himself to be beaten, Boss includes him, and GateOfTrial = 11000080 goes on past him.
    /// </summary>
    private static void Win(Account account, int last)
    {
        Veteran.Arrange(account);
        foreach (var quest in account.Masters.Table<Masters._SD_QuestMaster>().ToArray().Where(x => x.quest_area_id is Area or Area + 1 && x.ID <= last))
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest.ID) with { clear_flg = true });
    }
}
