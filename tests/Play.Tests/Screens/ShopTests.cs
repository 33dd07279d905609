/*
 * Checks the exchange shops: what is paid, what is refused, and what hasty taps may set off. The
 * tests store coins or mileage on the account, open OutGame_ShopUI at its front or straight at one
 * shop, and tap through it with GameHere.Run. Most end by comparing the exchange counts or
 * holdings on the account, which show what was really paid whatever the screen says. TapOnAtWare
 * serves the two tests that differ only in how fast the player taps.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class ShopTests
{
    /// <summary>
    /// WindStoneLine is a line of an exchange shop, whose count tells how often it was taken;
    /// PracticeSword is the piece of equipment itself. Festival is the ID of an event and
    /// FestivalMedal the item paid in its shop.
    /// </summary>
    private const int Mileage = 10000090, WindStoneLine = 3001002, PracticeSword = 21110, Festival = 1, FestivalMedal = 10090020;

    [Fact]
    public void Several_pieces_are_exchanged_at_once_and_a_friend_for_mileage() => ScreenHere.Play(
        static account =>
        {
            account.Store(KnownItem.Coin, 3000);
            account.Store(Mileage, 200);
            account.Store(KnownItem.SoulPiece, 100);
        },
        static async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>();
            // The steps build on each other: the event's shop is reached by its banner, the stones
            // are exchanged there, and Button_left then leads to the mileage shop. The friend is
            // first refused and then taken from her details, so only one payment may follow from
            // the two questions.
            await GameHere.Run("wait Button_limited", "sleep 1", "shot artifacts/screens/shop.png", "tap Button_limited", "sleep 1", "shot artifacts/screens/shop_limited.png", "tap banner", "sleep 1", "shot artifacts/screens/shop_event.png", "tap Button_exchange", "sleep 1",
                "tap 540 1400", "sleep 1", "shot artifacts/screens/shop_goods.png", "tap 風の小石", "sleep 1", "tap plus", "tap plus", "shot artifacts/screens/shop_ask.png", "tap Button_exec",
                "sleep 2", "shot artifacts/screens/shop_exchanged.png", "tap Button_left", "sleep 1", "shot artifacts/screens/shop_miles.png",
                "tap good1/touch", "sleep 1", "shot artifacts/screens/shop_friend_ask.png", "tap Button_cancel", "sleep 1", "tap good1/detail", "sleep 1", "shot artifacts/screens/shop_friend.png", "tap exchange", "sleep 1", "tap Button_exec", "sleep 5", "tap 540 600", "sleep 4", "tap 540 600", "wait 仲間がきた！", "sleep 1", "tap Button_ok", "sleep 1",
                "drag 300 1200 760 1240", "sleep 1", "shot artifacts/screens/shop_souls.png", "tap good1/touch", "sleep 1", "shot artifacts/screens/shop_soul.png", "key Back", "sleep 1", "tap Button_back", "sleep 1", "shot artifacts/screens/shop_list.png");
            ScreenHere.Account(static account =>
            {
                // The amount starts at 1 and plus is tapped twice, which makes 3.
                Assert.Equal(3, account.Shops.player_exchange_status.Find(WindStoneLine)!.count);
                // Of 200 miles 80 went for the friend. Looking at the soul afterwards, and going
                // back, cost nothing.
                Assert.Equal(120, account.Held(Mileage));
            });
        });

    [Fact]
    public void Who_has_agreed_to_one_piece_pays_for_one_whatever_he_touches_next() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 3000),
        static async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>();
            await GameHere.Run("tap Button_limited", "sleep 1", "tap banner", "sleep 1", "tap Button_exchange", "sleep 1", "tap 540 1400", "sleep 1", "tap 風の小石", "sleep 1");
            // 最大 is touched right after 交換する, while the dialog may still be there. The amount must
            // be the one that stood there when he agreed.
            await GameHere.TapQuickly("交換する", "最大");
            await GameHere.Run("sleep 2");
            ScreenHere.Account(static account => Assert.Equal(1, account.Shops.player_exchange_status.Find(WindStoneLine)!.count));
        });

    [Fact]
    public void Whoever_taps_on_after_an_exchange_pays_for_nothing_else() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 30000),
        static async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>();
            await GameHere.Run("tap Button_limited", "sleep 1", "tap banner", "sleep 1", "tap Button_exchange", "sleep 1", "tap 540 1400", "sleep 1", "tap 風の小石", "sleep 1");
            // The taps go on for four seconds at the place of the button, well past the end of the
            // exchange, and must not reach a ware that lies below it.
            await GameHere.TapOn("交換する", seconds: 4);
            // The sum runs over all lines, so a payment for another ware would show as well.
            ScreenHere.Account(static account => Assert.Equal(1, account.Shops.player_exchange_status.Sum(static x => x.count)));
        });

    [Fact]
    public void Nobody_pays_for_more_swords_than_he_can_hold() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 400_000),
        static async screens =>
        {
            // EnableShop opens this shop at once, without the way through the banners.
            screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableShop(3001));
            await GameHere.Run("wait 塔の常連", "sleep 1", "drag 540 1500 540 1000", "sleep 1", "tap けいこの剣", "tap 最大", "tap 交換する", "gone 交換する", "sleep 2");
            // 最大 must stop at the room that is left, although the coins might reach further.
            Assert.False(DefinePlayerInfo.CheckOverEquipCount());
            // The coins are read from the game's own data after the first exchange, then compared
            // with the account after the second has been refused. The two agree only if the
            // refusal cost nothing and the game had kept count correctly.
            var coins = PlayerDataStore.DataStore.CountOf(KnownItem.Coin);

            await GameHere.Run("tap けいこの剣", "tap 交換する", "wait もちきれません", "sleep 0.5", "shot artifacts/screens/shop_too_many.png", "tap OK", "tap やめる", "gone やめる");
            ScreenHere.Account(account => Assert.Equal(coins, account.Held(KnownItem.Coin)));
        });

    /// <summary>The server has the last word.</summary>
    [Fact]
    public void Whoever_has_less_room_than_the_game_knows_reads_why_he_gets_nothing() => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 3000),
        static async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableShop(3001));
            await GameHere.Run("wait 塔の常連", "sleep 1", "drag 540 1500 540 1000", "sleep 1");
            // Granted on the account while the shop is already open. The game does not know of the
            // 900 swords and lets the exchange through, so the answer with the number to sell has
            // to come from the server.
            ScreenHere.Account(static account => account.Grant(RewardCategory.EQUIPMENT, PracticeSword, 900));
            await GameHere.Run("tap けいこの剣", "tap 交換する", "wait 武器を 7個売る", "sleep 0.5", "shot artifacts/screens/shop_refused.png");
        });

    /// <summary>交換する comes up under his finger.</summary>
    [Fact]
    public void Whoever_taps_on_at_a_ware_does_not_pay_unread() => TapOnAtWare(pause: 0.2f, static async () =>
    {
        // The dialog must still be open after the taps: they have opened it, but not agreed to it.
        await GameHere.Run("wait 交換する");
        ScreenHere.Account(static account => Assert.Equal(0, account.Shops.player_exchange_status.Sum(static x => x.count)));
    });

    /// <summary>
    /// The counterpart of the test above: with 0.4 seconds between the taps instead of 0.2 the
    /// exchange must go through, so a guard against hasty taps may not last that long.
    /// </summary>
    [Fact]
    public void Who_taps_twice_a_second_means_each_tap() => TapOnAtWare(pause: 0.4f, static () =>
    {
        ScreenHere.Account(static account => Assert.NotEqual(0, account.Shops.player_exchange_status.Sum(static x => x.count)));
        // The look needs no waiting here, but TapOnAtWare expects a task.
        return Task.CompletedTask;
    });

    /// <summary>Its goods lie where its banner was.</summary>
    [Fact]
    public void A_second_tap_on_a_shop_chooses_none_of_its_goods() => ScreenHere.Play(static account => account.Store(Mileage, 200), static async screens =>
    {
        screens.CreateMenu<OutGame_ShopUI>();
        // Two taps a tenth of a second apart at the same place: the first opens the shop, and the
        // second must be lost.
        await GameHere.Run("wait Button_limited", "sleep 1", "tap 540 800", "sleep 0.1", "tap 540 800", "sleep 1");
        Assert.IsType<OutGame_ShopUI>(MenuController.Instance.TopScreen);
        // The same place tapped once more, now after a pause, does choose a ware. This proves that
        // the second tap above would have hit one.
        await GameHere.Run("tap 540 800", "sleep 1");
        Assert.IsNotType<OutGame_ShopUI>(MenuController.Instance.TopScreen);
    });

    [Fact]
    public void Whoever_has_too_little_reads_what_is_missing() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableShop(3001));
        // Nothing is stored on the account beforehand, and the dialog has to name the amount still
        // missing, not the price alone.
        await GameHere.Run("wait 塔の常連", "sleep 1", "tap 塔の常連", "wait マニーが あと26,000 たりません", "sleep 0.5", "shot artifacts/screens/shop_short.png");
        Assert.IsType<OutGame_ShopUI>(MenuController.Instance.TopScreen);
    });

    /// <summary>The list was drawn while they were still open.</summary>
    [Fact]
    public void A_sale_and_a_shop_that_have_ended_say_so_at_the_tap() => ScreenHere.Play(static account => account.Store(FestivalMedal, 100), static async screens =>
    {
        // One second before now is enough to count as over, and is taken from the server's clock,
        // by which the shop goes.
        var (masters, past) = (MasterDataStore.Instance, (int)ServerClock.Instance.GetNowUnixSeconds() - 1);
        screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableShop(3001));
        await GameHere.Run("wait 風の小石", "sleep 1");
        // The master is changed only after the list has been drawn, so the ware still stands there
        // when it is tapped.
        Array.Find(masters.GetAllExchangeShopMaster(), static line => line.ID == WindStoneLine)!.sale_end = past;
        // Only the line that has ended disappears; its neighbour stays, so the list was drawn anew
        // and the shop not closed.
        await GameHere.Run("tap 風の小石", "wait 交換期間外", "sleep 0.5", "shot artifacts/screens/shop_over.png", "tap OK", "gone 風の小石", "wait 雷の小石");

        screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableEventExchangePage(Festival));
        await GameHere.Run("wait ななめの達人", "sleep 1");
        // Here the group of the event's shops closes as a whole, so the player is led back to the
        // banners rather than to a shorter list.
        masters.GetEventShopGroupData(masters.GetEventMaster(Festival)!.event_shop_group_master_id)!.close_at = past;
        await GameHere.Run("tap ななめの達人", "wait 交換期間外", "tap OK", "gone ななめの達人", "wait banner", "sleep 0.5", "shot artifacts/screens/shop_closed.png");
    });

    /// <summary>
    /// Opens a shop from the front and taps one point for three seconds, with the given pause
    /// between taps, then hands over to look. The point lies on a ware and also on the button of
    /// the dialog that the ware opens, so changes to the layout can rob both tests of their
    /// meaning.
    /// </summary>
    private static void TapOnAtWare(float pause, Func<Task> look) => ScreenHere.Play(
        static account => account.Store(KnownItem.Coin, 30000),
        async screens =>
        {
            screens.CreateMenu<OutGame_ShopUI>();
            await GameHere.Run("sleep 1", "tap 540 1400", "sleep 1");
            await GameHere.TapOnAt(new(754, 557), seconds: 3, pause);
            await look();
        });
}
