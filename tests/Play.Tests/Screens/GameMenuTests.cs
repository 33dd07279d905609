/*
 * Opens the game menu, the possessions, the help page and the profile, and walks through them by
 * scripted steps. ScreenHere.Play gets what to arrange in the account and how to open the first
 * screen, then either the steps themselves or a body that runs them through GameHere.Run and
 * checks the outcome. Two of the tests make no assertion of their own, so what they prove rests on
 * their steps being carried out in order.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class GameMenuTests
{
    private const string Pictures = "artifacts/screens/menu_";

    private static readonly int[] Titles = [1, 2, 3];

    /// <summary>Something to eat, and a material.</summary>
    private static readonly int[] Things = [10020010, KnownItem.EquipmentMaterial];

    [Fact]
    public void All_places_of_the_game_menu_can_be_visited() => ScreenHere.Play(
        Veteran.Arrange,
        static screens => screens.CreateMenu<OutGame_GameMenuTop>(),
        "tap もちもの", "tap Button_material", $"shot {Pictures}possessions.png", "key Back",
        "tap オーブ残高", "tap とじる",
        "tap データ引きつぎ", "tap Button_copyPassword", $"shot {Pictures}linkage.png", "tap とじる",
        "tap ヘルプ", "tap はじめに", "tap オルヴェルへようこそ", "tap とじる", "gone Dialog_WebView", "key Back", "sleep 0.3", "key Back",
        "tap その他", "tap 削除する", "tap やめる", "gone Dialog_AskDelete_PlayData_GameMenu", "key Back",
        "tap オプション", "tap 調整する", "drag 540 800 540 1000 0.1", "tap やめる", "wait ぜんぶ そろっています", $"shot {Pictures}options.png");

    /// <summary>Materials and souls are still owned.</summary>
    [Fact]
    public void Only_things_to_use_are_gone_when_their_time_is_over() => ScreenHere.Play(static account => Array.ForEach(Things, id => account.Store(id, 1)), static async screens =>
    {
        // Intersect keeps the order of Things and drops doubles, so the order of the icons on
        // screen does not matter.
        Assert.Equal(Things, await Shown());
        // Both get the same flag and end date, so only their kind can make the difference:
        // Things[1..] leaves the material alone. The masters are changed in the shared store, and
        // Shown then opens the menu anew.
        foreach (var thing in Things.Select(static id => MasterDataStore.Instance.GetItemData(id)!))
            (thing.use_limit_flg, thing.end_date) = (1, 1);
        Assert.Equal(Things[1..], await Shown());

        async Task<IEnumerable<int>> Shown()
        {
            screens.CreateMenu<Menu_Possessions>();
            await GameHere.Run("wait Button_material", "sleep 1");
            var toUse = Icons();
            await GameHere.Run("tap Button_material", "sleep 1");
            return Things.Intersect([.. toUse, .. Icons()]);
        }

        // An icon without DATA yields 0, which is not in Things and so falls out in Intersect.
        static int[] Icons() => [.. Scenes.FindAll<ItemIcon>().Select(static x => x.DATA?.masterID ?? 0)];
    });

    [Fact]
    public void Two_quick_taps_on_a_heading_unfold_it() => ScreenHere.Play(
        static _ => { },
        static screens => screens.CreateMenu<Menu_Help>(),
        "wait はじめに", "sleep 0.5", "tap 540 360", "sleep 0.12", "tap 540 360", "sleep 0.5", "tap オルヴェルへようこそ", "wait Dialog_WebView");

    [Fact]
    public void A_player_changes_who_he_is() => ScreenHere.Play(
        static account =>
        {
            foreach (var title in Titles)
                account.Grant(RewardCategory.PLAYER_TITLE, title, 1);
        },
        static async screens =>
        {
            screens.CreateMenu<Menu_Profile>();
            await GameHere.Run(
                "tap Button_toruni", "sleep 1", "tap name/text", "type テト", "key Enter", "sleep 1", $"shot {Pictures}profile.png",
                "tap Button_diary", "wait つんだ高さ", $"shot {Pictures}diary.png", "tap Button_close",
                "tap Button_title", "tap icon2", $"shot {Pictures}titles.png", "tap Button_decide", "wait Button_title", "sleep 1");
            ScreenHere.Account(static account => Assert.Equal(("テト", 1, Titles[1]), (account.Player.name, account.Player.gender, account.Player.player_badge_master_id)));

            // No Enter follows this time. The name has to reach the account by the time
            // Device.Finish is done, so the account is read only after that.
            await GameHere.Run("tap name/text", "type ミナト");
            await Device.Finish();
            ScreenHere.Account(static account => Assert.Equal("ミナト", account.Player.name));
        });
}
