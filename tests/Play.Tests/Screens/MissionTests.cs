/*
 * Checks how missions are listed, rewarded and announced, on the mission screen and at home. The
 * tests prepare mission records on the account, then tap through the game with GameHere.Run and
 * look at the account or at the objects in the scene. A progress_state of 1 stands throughout for
 * a mission that is cleared and whose reward has not been fetched. Where a record is changed while
 * the game runs, AccountService.EnterAsync has to follow before home is shown, so that the game
 * learns of it.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class MissionTests
{
    /// <summary>
    /// These are IDs of missions in the master data; a test fails when its mission is missing
    /// there, since the lookups are not checked for null.
    /// </summary>
    private const int First = 99, Login = 201, FirstQuest = 101, OfEvent = 501, WithSouls = 430;

    [Fact]
    public void Rewards_are_received_one_by_one_and_all_at_once() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 100),
        static async screens =>
        {
            screens.CreateMenu<OutGame_MissionUI>();
            // The first reward is fetched singly and the rest by Button_all, so both ways are
            // taken on the same account.
            await GameHere.Run("wait Button_all", "sleep 1", "shot artifacts/screens/missions.png", "tap うけとる", "wait OK", "sleep 1", "shot artifacts/screens/missions_one.png",
                "tap OK", "sleep 1", "shot artifacts/screens/missions_received.png",
                "tap Button_guide", "sleep 1", "shot artifacts/screens/missions_guide.png", "tap Button_event", "sleep 1", "shot artifacts/screens/missions_event.png",
                "tap Button_all", "wait OK", "sleep 1", "shot artifacts/screens/missions_all.png", "tap OK", "sleep 1", "shot artifacts/screens/missions_done.png");
            // State 1 must be gone from the whole account, not just from the tab that is open.
            ScreenHere.Account(static account => Assert.DoesNotContain(account.Missions, static mission => mission.progress_state == 1));
            // The MissionData is built anew here, so the mark of having been seen must outlive the
            // objects that the screen used.
            Assert.False(MissionData.CreateDatas([MasterDataStore.Instance.GetMissionMaster_FromID(Login)!]).Single().IsFirstView);
        });

    /// <summary>The reward has named the souls already.</summary>
    [Theory]
    [InlineData("tap OK", true)]
    [InlineData("key Back", false)]
    public void Who_goes_back_from_a_reward_has_seen_enough_of_it(string answer, bool isToldMore) => ScreenHere.Play(static account => Clear(account, WithSouls), async _ =>
    {
        // Take is not awaited, because the test itself must go on and answer the dialog that it
        // opens.
        MissionRewards.Take(MissionData.CreateDatas([MasterDataStore.Instance.GetMissionMaster_FromID(WithSouls)!]).Single(), static _ => { }).Forget("the test");
        await GameHere.Run("wait Dialog_MissionReceiveReward", "sleep 1", answer, "gone Dialog_MissionReceiveReward", "sleep 1", $"shot artifacts/screens/missions_souls_{isToldMore}.png");
        // OK leads on to the dialog about the souls, while Back ends the matter with the reward.
        Assert.Equal(isToldMore, Scenes.Find<Dialog_ReceiveSoul>() != null);
    });

    /// <summary>Only the present box, which may hold many friends, lets the player pass over those still to come.</summary>
    [Fact]
    public void Every_friend_whom_a_mission_brings_introduces_himself() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        ReceivedCharacters.Present([new Item(RewardCategory.CHAR, 10200400, 1), new Item(RewardCategory.CHAR, 10200100, 1)]).Forget("the test");
        // The friends come in the order of the list. For each, the first Back leaves the film and
        // the second closes the introduction; only then may the next film begin.
        foreach (var name in (string[])["リンゼルを", "ギザンを"])
            await GameHere.Run("wait CharacterGetDirectionPrefab", "sleep 3", "key Back", "wait 仲間がきた！", $"wait {name}", "sleep 0.5", "key Back", "gone 仲間がきた！");
    });

    /// <summary>Its event has closed before the reward was fetched.</summary>
    [Fact]
    public void Home_counts_no_reward_that_nobody_can_find() => ScreenHere.Play(static account => Clear(account, OfEvent), static async screens =>
    {
        screens.CreateMenu<OutGame_MissionUI>();
        await GameHere.Run("tap Button_all", "tap OK", "sleep 1", "tap Button_home", "wait Button_quest", "sleep 1", "shot artifacts/screens/missions_event_closed.png");
        // The reward still lies on the account, as Clear put it there, but the clock runs 11 * 365
        // + 8 = 4,023 days ahead and the event is over. A badge would send the player looking for
        // something that is not listed.
        Assert.Null(Scenes.Find("Button_mission/badge"));
    }, ahead: TimeSpan.FromDays(11 * 365 + 8));

    /// <summary>It comes by itself, while the player looks for the way on.</summary>
    [Fact]
    public void News_of_missions_cover_no_button_at_home() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        var home = Scenes.Find<OutGame_Home>()!;
        // This changes the account only, behind the game's back; the notice appears after the game
        // has entered again and home has been shown.
        ScreenHere.Account(static account => account.Missions.Set(account.Missions.Find(FirstQuest)! with { progress_state = 1 }));
        Assert.True(await AccountService.EnterAsync());
        home.Show();
        await Look<MissionNotice_Clear>("cleared");
        await Look<MissionNotice_Next>("next");

        // Waits for the notice of type T, lets it settle for half a second and compares its area
        // on the screen with that of each button of home. The path of the button is the message,
        // so a failure names the one that is covered.
        async Task Look<T>(string picture) where T : MissionNotice_Base
        {
            await Delay.Until(static () => Scenes.Find<T>() != null);
            await GameHere.Run("sleep 0.5", $"shot artifacts/screens/missions_{picture}.png");
            var notice = Scenes.Find<T>()!.Object.AreaOnScreen();
            Assert.All(home.AllBelow<Button>(), button => Assert.False(button.Object.AreaOnScreen().Overlaps(notice), button.Object.Path));
        }
    });

    /// <summary>Whoever hears that he has cleared one goes to fetch the reward. If he hasn't, he hears it again.</summary>
    [Fact]
    public void News_of_missions_stay_where_they_were_told() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        ScreenHere.Account(static account => account.Missions.Set(account.Missions.Find(FirstQuest)! with { progress_state = 1 }));
        Assert.True(await AccountService.EnterAsync());
        Scenes.Find<OutGame_Home>()!.Show();
        await Delay.Until(static () => Scenes.Find<MissionNotice_Clear>() != null);
        await GameHere.Run("tap Button_mission", "wait Button_all");
        Assert.Null(Scenes.Find<MissionNotice_Clear>());
        // The second notice follows the first after a while, so the three seconds give it time to
        // turn up wrongly on the mission screen.
        await GameHere.Run("sleep 3");
        Assert.Null(Scenes.Find<MissionNotice_Next>());
        await GameHere.Run("tap Button_home");
        // The reward was not fetched, so the return to home has to bring both notices again.
        await Delay.Until(static () => Scenes.Find<MissionNotice_Clear>() != null);
        await Delay.Until(static () => Scenes.Find<MissionNotice_Next>() != null);
        Scenes.Load(DefineScene.CONST_TITLE);
        await Delay.Until(static () => Scenes.Find<OutGame_Home>() == null);
        // The title is loaded while the second notice is up. One more frame passes after home has
        // gone, so that the notice has had its chance to go too.
        await Delay.NextFrame();
        Assert.Null(Scenes.Find<MissionNotice_Next>());
    });

    /// <summary>
    /// The first mission is put into state 2, past the fetching of its reward, so that the guide
    /// tab offers the one awaited here. Its button must end at Menu_QuestArea, the choice of
    /// quests, and start no battle.
    /// </summary>
    [Fact]
    public void The_way_to_a_mission_leads_where_it_says_and_not_into_its_quest() => ScreenHere.Play(
        static account => account.Missions.Set(account.Missions.Find(First)! with { progress_state = 2 }),
        static screens => screens.CreateMenu<OutGame_MissionUI>(static missions => missions.SetTab(MissionMenuTab.Guide)),
        "wait 「はじめの一段」をクリア", "sleep 1", "tap いく", "wait Menu_QuestArea", "sleep 1", "shot artifacts/screens/missions_go.png");

    /// <summary>
    /// Called while the account is arranged, before the game is played, so that the reward waits
    /// there from the start.
    /// </summary>
    private static void Clear(Account account, int mission) => account.Missions.Set(new PlayerMissionStatus(mission, 1, 1, 0, 0));
}
