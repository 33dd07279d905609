/*
 * Checks home: what it shows after changes, how other screens lead back to it, and which dialogs
 * come up by themselves. ScreenHere.Play arranges an account and hands over the screens; the tests
 * then open menus, run steps with GameHere.Run and look at the scene, the top screen or the
 * session. Several depend on timing, so a wait or a sleep between two steps is often part of the
 * case itself. Some set shared state such as the chosen party, the clock or the boot parameters
 * before the screen that is to react to it.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class HomeTests
{
    private const string Pictures = "artifacts/screens/home_";

    /// <summary>Nobody but the call itself says that something has changed.</summary>
    [Fact]
    public void Home_and_header_show_at_once_what_a_call_has_changed() => ScreenHere.Play(
        Veteran.Arrange,
        static async screens =>
        {
            // Store takes a difference, so this ends at exactly 1234 whatever was held before:
            // with 1000 coins it adds 234, with 5000 it takes 3766 away. The header writes the sum
            // as 1,234.
            ScreenHere.Account(static account => account.Store(KnownItem.Coin, 1234 - account.Held(KnownItem.Coin)));
            await Endpoints.UpdateClubApi.SendAsync(new UpdateClubRequest(1), null, ApiRequestHandling.ALL);
            await Endpoints.UpdatePlayerApi.SendAsync(new UpdatePlayerRequest(player_name: "あたらしい名前"), null, ApiRequestHandling.ALL);
            await GameHere.Run("wait flag/touch", "sleep 0.5", $"shot {Pictures}changed.png");
            Assert.All(["あたらしい名前", "1,234"], static text => Assert.Contains(text, ScreenReader.Describe()));
        });

    /// <summary>After a match home has been made ahead, and is seen for the first time.</summary>
    [Fact]
    public void Who_goes_back_to_home_sees_it_under_its_own_sky() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        // Has to be set before the scene is loaded, since it tells the boot which menu to open in
        // place of home.
        OutGameBoot.TRANSITION_PARAM = new TransitionParam { ToMenuPath = DefineOutGameUI.MATCH_TOP };
        Scenes.Load(DefineScene.CONST_OUTGANE);
        await GameHere.Run("wait Menu_MatchTop", "sleep 1", "key Back");
        // The check follows at once, without a sleep: the background must be ready by the time
        // home is on top. A pause here would hide one that comes late.
        await Delay.Until(static () => MenuController.Instance.TopScreen is OutGame_Home);
        Assert.False(MenuController.Instance.IsLoadingBackGround);
    });

    [Fact]
    public void Whoever_comes_from_another_device_goes_on_where_his_story_stands()
    {
        const int first = 11000010, latest = 11000130;
        ScreenHere.Play(
            account =>
            {
                Veteran.Arrange(account);
                // Steps of 10 from 11000010 to 11000130 clear thirteen quests, the latest
                // included.
                for (var quest = first; quest <= latest; quest += 10)
                    account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest) with { clear_flg = true });
            },
            async _ =>
            {
                // The arrangement has written to the account only, so the value in the local
                // preferences must have been taken over from there.
                Assert.Equal(latest, CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_LAST_QUEST));
                await GameHere.Run("sleep 0.5", $"shot {Pictures}other_device.png", "tap Button_quest", "wait Button_training", "sleep 1", $"shot {Pictures}other_device_areas.png");
            });
    }

    /// <summary>From home's promotion or a mission, too. Some places have a badge of their own, and no room for another.</summary>
    [Fact]
    public void Quests_are_new_until_the_player_has_been_there() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        // Each area is opened directly and left for home again, without passing the list of areas.
        // The tabs for events, training and story are visited afterwards.
        foreach (var area in (int[])[305, 306, 307, 308])
        {
            QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(area)!);
            await GameHere.Run("wait Menu_Quest_Training", "sleep 0.5", "tap Button_home", "wait Button_quest");
        }
        await GameHere.Run("tap Button_quest", "wait event/news", $"shot {Pictures}new_quests.png", "tap Button_event", "sleep 0.5", "tap Button_training", "sleep 0.5", $"shot {Pictures}seen_training.png", "tap Button_story", "sleep 0.5", $"shot {Pictures}seen_quests.png");
        // Looks at the tabs only after the last of them has been opened, when no badge may be left
        // on.
        Assert.DoesNotContain(Scenes.Find<OutGame_QuestArea>()!.AllBelow<QuestArea_Tab>(), static tab => tab.Object.Child("news")!.IsOn);
    });

    [Fact]
    public void The_way_back_leads_to_the_party_that_was_chosen_meanwhile() => ScreenHere.Play(
        Veteran.Arrange,
        static async screens =>
        {
            screens.CreateMenu<OutGame_GameMenuTop>();
            await GameHere.Run("wait もちもの", "sleep 0.5");
            // Changed while the menu covers home, so the figures made for the former party are out
            // of date when the back key is pressed. The comparison also covers their order.
            FormationSet.LastSelectSoloIndex = 1;
            await GameHere.Run("key Back", "wait Button_quest", "sleep 1", $"shot {Pictures}party.png");
            Assert.Equal(OutGame_MiniCharaManager.GetPlayerFormationMasterIds(), Scenes.Find<OutGame_MiniCharaManager>()!.MiniCharaControllerList.Select(static x => x.MasterID));
        });

    [Fact]
    public void Who_presses_the_back_key_twice_leaves_one_screen() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_GameMenuTop>();
        // The second press comes a tenth of a second after the first, while the menu is still
        // being left. After a full second home must still be on top.
        await GameHere.Run("wait もちもの", "sleep 0.5", "key Back", "sleep 0.1", "key Back", "sleep 1");
        Assert.IsType<OutGame_Home>(MenuController.Instance.TopScreen);
    });

    /// <summary>Each of the ten parties has them in other places.</summary>
    [Fact]
    public void Friends_keep_their_stories_wherever_they_stand() => ScreenHere.Play(Veteran.Arrange, static async _ =>
    {
        var home = Scenes.Find<Home_MiniCharaManager>()!;
        var figures = Scenes.Find<OutGame_MiniCharaManager>()!;
        var marks = new Dictionary<int, bool>();
        // Twenty rounds over ten parties show each of them twice: round 12 brings back party 2,
        // whose friends have all been noted by then.
        for (var party = 0; party < 20; party++)
        {
            FormationSet.LastSelectSoloIndex = party % 10;
            await home.ShowParty();
            foreach (var friend in figures.MiniCharaControllerList)
            {
                var hasStory = friend.Object.Child("story")!.IsOn;
                // A friend met for the first time is compared with himself and passes; from then
                // on the mark must equal the one noted before. If he had a story in party 0, he
                // must have it in party 3 as well.
                Assert.Equal(marks.GetValueOrDefault(friend.MasterID, hasStory), hasStory);
                marks[friend.MasterID] = hasStory;
            }
        }
    });

    [Fact]
    public void Only_one_friend_walks_at_a_time_however_often_home_is_covered() => ScreenHere.Play(Veteran.Arrange, static async screens =>
    {
        var friends = Scenes.Find<OutGame_MiniCharaManager>()!.MiniCharaControllerList;
        for (var visit = 0; visit < 4; visit++)
        {
            // Waits until somebody walks, so that covering home interrupts a walk each time.
            await Delay.Until(() => Walkers() > 0);
            screens.CreateMenu<OutGame_GameMenuTop>();
            await GameHere.Run("wait もちもの", "key Back", "wait Button_quest");
            // Right after the return nobody may walk yet; a walk that had survived the cover would
            // be counted here.
            Assert.Equal(0, Walkers());
        }
        // Looks at every frame for thirty seconds. If one of the four visits had left its own
        // round of walks behind, two friends would sooner or later walk together.
        for (var end = Clock.Time + 30; Clock.Time < end; await Delay.NextFrame())
            Assert.InRange(Walkers(), 0, 1);

        // Counts friends, not figures: one with several walking figures is still one walker. A
        // figure that plays nothing has no name to compare and does not count.
        int Walkers() => friends.Count(static friend => friend.AllBelow<Figure>().Any(static figure => figure.Playing?.Name == "walk"));
    });

    [Fact]
    public void Home_tells_who_has_followed_an_invitation() => ScreenHere.Play(
        static account =>
        {
            account.Diary.NewGuests = 3;
            account.Diary.NewGuestRewards.Add(new Item(1, KnownItem.Coin, 500));
        },
        static async screens =>
        {
            // Not awaited yet, because the steps below have to close the dialog first. Awaiting it
            // afterwards brings up any error from the popup.
            var told = Scenes.Find<OutGame_Home>()!.PopupHomeDialog(CancellationToken.None, isGuarded: false);
            await GameHere.Run("wait 招待完了", "wait x500", "sleep 0.5", $"shot {Pictures}guests.png", "tap OK");
            await told;
        });

    /// <summary>What header and footer do comes a frame after it was asked for, as the news of a new day does.</summary>
    [Fact]
    public void A_tap_that_already_leads_elsewhere_is_not_cut_off() => ScreenHere.Play(
        Veteran.Arrange,
        static async screens =>
        {
            // Nothing is awaited between the click and the new menu, so both fall into the same
            // frame. That is the case at stake: the header's action is still pending when the
            // quest area opens.
            Scenes.Find("Button_coins")!.Get<Button>()!.Click();
            screens.CreateMenu<OutGame_QuestArea>();
            await GameHere.Run("wait Button_training", "sleep 1");
            Assert.IsType<OutGame_QuestArea>(MenuController.Instance.TopScreen);
        });

    [Fact]
    public void A_shorter_row_of_banners_shows_one_that_is_left() => ScreenHere.Play(
        Veteran.Arrange,
        static screens =>
        {
            var banners = Scenes.Find<DragSwipeScroll_HomeBanner>()!;
            // With five banners the last index is 4; once the count falls to 4, the current index
            // must have become 3. The expected value is worked out after the count has changed.
            banners.SetCurrent(banners.maxDataCount - 1);
            banners.maxDataCount--;
            Assert.Equal(banners.maxDataCount - 1, banners.currentIndex);
            return Task.CompletedTask;
        });

    /// <summary>However long the player goes to and fro, two steps lead out again.</summary>
    [Fact]
    public void Notices_are_read_one_after_another() => ScreenHere.Play(
        Veteran.Arrange,
        static screens => Dialog_WebView.Open(ApiCrypto.NewsUrl, DefineTexts.INFO_TITLE),
        "sleep 1", $"shot {Pictures}news.png", "tap くもの上で", "tap お知らせの一覧へ", "tap 流れ星の夜に", "wait お知らせの一覧へ", "sleep 1", $"shot {Pictures}notice.png", "tap お知らせの一覧へ", "tap くもの上で",
        "wait お知らせの一覧へ", "key Back", "wait 流れ星の夜に", "sleep 0.3", "key Back", "gone Dialog_WebView");

    /// <summary>The list of news comes only before the first one.</summary>
    [Fact]
    public void A_notice_comes_at_each_start_until_the_player_has_had_enough_of_it() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        await Start("tap Dialog_NoticeWebView/Button_close", "wait Dialog_SelectableWebView", "sleep 1", $"shot {Pictures}announced.png", "tap Dialog_SelectableWebView/Button_close");
        await Start("tap きょうは もう出さない", "sleep 0.3", $"shot {Pictures}enough.png", "tap Dialog_SelectableWebView/Button_close");
        // The sleep gives a notice time to appear. None may come after the player has asked for no
        // more, so home itself must be on top.
        await Start("sleep 3", "wait Button_quest");
        Assert.IsType<OutGame_Home>(MenuController.Instance.TopScreen);

        // Sets FromTitle before home is created, and again for each start, so that all three count
        // as coming from the title.
        async Task Start(params string[] steps)
        {
            OutGameBoot.FromTitle = true;
            screens.CreateMenu<OutGame_Home>();
            await GameHere.Run(steps);
        }
    });

    /// <summary>The machine sleeps meanwhile. The training that he has chosen is over then, and its list empty: neither is shown again.</summary>
    [Fact]
    public void Whoever_leaves_the_game_open_finds_the_new_day() => ScreenHere.Play(
        Veteran.Arrange,
        static async _ =>
        {
            // Kept to compare by reference at the end: the new day must bring another list, not
            // the same object.
            var before = SessionData.Instance.mission_GuildModels;
            QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(305)!);
            await GameHere.Run("tap QuestRow", "wait Button_sortie", "sleep 1");
            // Moves only the wall clock, by one day. Nothing else announces the change; the game
            // has to notice it by itself.
            Clock.Wall = new FrameWallClock(Clock.Wall.GetUtcNow().AddDays(1));
            await GameHere.Run("wait 日付更新", "sleep 0.5", $"shot {Pictures}new_day.png");
            var way = new HashSet<Type?>();
            // Runs beside the polling below. Awaited first, it could let screens that show only
            // briefly go by unseen.
            var tap = GameHere.Run("tap OK");
            await Delay.Until(() =>
            {
                way.Add(MenuController.Instance.TopScreen?.GetType());
                return MenuController.Instance.TopScreen is OutGame_LoginBonusUI;
            });
            await tap;
            // From the dialog the way leads over a moment without a top screen to the login bonus.
            // The training or its list, had it come up again, would be a fourth entry.
            Assert.Equal([typeof(DialogCommon), null, typeof(OutGame_LoginBonusUI)], way);
            await GameHere.Run("wait Menu_LoginBonus", "sleep 1", $"shot {Pictures}bonus.png", "until Dialog_NoticeWebView", "tap 540 400", "sleep 0.5", "again", $"shot {Pictures}morning.png");
            Assert.NotSame(before, SessionData.Instance.mission_GuildModels);
        });
}
