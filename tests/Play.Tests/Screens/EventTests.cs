/*
 * Follows events from their quest area to what they offer: shops, point rewards, scenes to see
 * again, and the exchange of season marks. The tests first put items or cleared quests into the
 * account, then open an area or menu directly and go on by taps. Where something is bought, the
 * account is compared afterwards, so both the thing received and the price paid are checked. Open
 * and Clear are the shared helpers for areas and quest records.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class EventTests
{
    /// <summary>
    /// Start of the picture paths; the scripts append the rest of the name.
    /// </summary>
    private const string Pictures = "artifacts/screens/event_";
    /// <summary>
    /// Identifiers of different kinds stand side by side here: items, the quest OnlyOnce, the shop
    /// page SeasonShop and the character Swordsman. They are not interchangeable although all are
    /// plain numbers.
    /// </summary>
    private const int StarMedal = 10090030, ThankYouSticker = 10090050, OnlyOnce = 12000130, SeasonMark = 10000095, SeasonShop = 5, Swordsman = 10400400;

    [Fact]
    public void Events_with_an_item_lead_to_their_shop_and_events_with_points_to_their_rewards() => ScreenHere.Play(
        static account =>
        {
            account.Store(StarMedal, 45);
            account.Store(ThankYouSticker, 12);
            // OnlyOnce is cleared beforehand, so that tapping it below brings up a dialog instead
            // of the way into the quest.
            Clear(account, 12000110, 12000120, OnlyOnce);
        },
        static async screens =>
        {
            Open(202);
            await GameHere.Run("wait 星見メダル", "sleep 1", $"shot {Pictures}item.png", "drag 540 1500 540 700", "sleep 1", "tap 一度きりの大流れ星", "wait DialogCommon", "sleep 0.5", $"shot {Pictures}once.png", "tap 閉じる", "gone DialogCommon",
                "tap Button_exchange", "wait 流れ星ひろい", "sleep 0.5", "tap 流れ星ひろい", "sleep 0.6", $"shot {Pictures}title.png", "tap Button_exec", "wait Dialog_TitleReceiveReward", "tap Button_ok", "wait 売り切れ", "sleep 0.5", $"shot {Pictures}title_sold.png");
            // Of the 45 medals 15 remain, so the title must have cost 30 and been paid for once.
            ScreenHere.Account(static account => Assert.Equal((true, 15), (account.Titles.Contains(7), account.Held(StarMedal))));
            Open(203);
            await GameHere.Run("wait 合計ポイント", "sleep 1", $"shot {Pictures}points.png", "tap Button_receive", "wait Dialog_CommonReceiveReward", "tap Button_ok", "gone Dialog_CommonReceiveReward",
                "tap 合計ポイント", "wait ホタビのソウル", "wait got", "sleep 0.5", $"shot {Pictures}rewards.png", "tap とじる", "gone ホタビのソウル");
        });

    [Fact]
    public void The_places_of_training_lead_to_the_shop() => ScreenHere.Play(
        static _ => { }, static _ => Open(307), "wait Menu_Quest_Training", "sleep 1", $"shot {Pictures}training.png", "tap Button_shop", "wait Menu_Shop");

    [Fact]
    public void Scenes_of_events_can_be_seen_again() => ScreenHere.Play(
        static account => Clear(account, 12000010, 12000040, 12000110), static screens => screens.CreateMenu<Menu_ScenarioRemember>(static scenes => scenes.SetToldStory(new() { IsStory = false })),
        "wait film/touch", "sleep 0.6", "tap film/touch", "sleep 0.6", $"shot {Pictures}scenes.png", "wait ちょうちんは、まっすぐ");

    [Fact]
    public void Whoever_missed_a_friend_of_the_season_gets_him_for_its_marks() => ScreenHere.Play(
        static account => account.Store(SeasonMark, 125),
        static async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableEventExchangePage(SeasonShop));
            await GameHere.Run("wait マグラン", "sleep 1", $"shot {Pictures}season.png",
                "tap マグラン", "wait 期間限定マイレージ交換確認", "sleep 0.5", $"shot {Pictures}season_friend.png", "tap Button_exec", "gone 期間限定マイレージ交換確認", "sleep 2");
            // 125 marks less 5 left makes 120 for the friend. The odd 5 show that the price is
            // taken and not the whole stock.
            ScreenHere.Account(static account => Assert.Equal((true, 5), (account.FindCharacter(Swordsman) != null, account.Held(SeasonMark))));
        });

    /// <summary>They become something else afterwards, but their shop takes them only until then.</summary>
    [Fact]
    public void Home_reminds_of_marks_that_end_within_a_day() => ScreenHere.Play(static account => account.Store(SeasonMark, 3), static async _ =>
    {
        // Changes the loaded master record itself: the mark began a second ago and ends in 3600
        // seconds, well within the day that the reminder looks ahead.
        var (mark, now) = (MasterDataStore.Instance.GetItemData(SeasonMark)!, (int)ServerClock.Instance.GetNowUnixSeconds());
        (mark.start_date, mark.end_date) = (now - 1, now + 3600);
        // The mark also has to stand among the limited items, so the first entry of that list is
        // pointed at it. This must happen before Warn is called.
        MasterDataStore.Instance.GetAllLimitedItem()[0].item_master_id = SeasonMark;
        // Not awaited, because the script that answers the reminder has to run while it is open.
        Home_ExpiringMileage.Warn().Forget("the test");
        await GameHere.Run("wait もうすぐ期限です", "sleep 0.5", $"shot {Pictures}reminder.png", "tap 交換所へ", "wait マグラン");
    });

    private static void Open(int area) => QuestList_Base.Open(OutGame_QuestArea.GetQuestAreaData(area)!);

    private static void Clear(Account account, params int[] quests)
    {
        // Takes the quest's record for this account, copies it with the cleared flag and one play,
        // and stores the copy. Other values of the record stay as they were.
        foreach (var quest in quests)
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest) with { clear_flg = true, play_count = 1 });
    }
}
