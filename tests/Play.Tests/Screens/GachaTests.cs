/*
 * Plays the gacha from the choice of a draw through film, cards and rewards back to the list, and
 * checks what the account has paid and received. Most tests open the gacha screen, close the
 * notice of its bonuses and go on by script. Others build the film, the cards or the list of open
 * gachas directly. To reach rare states, some change loaded master data, move the clock ahead or
 * lose the server's answer. Where payment matters, the account is read at the end.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class GachaTests
{
    /// <summary>
    /// Tickets are items, RareGacha is a gacha, OnlyOnce is one button of a gacha and Friend a
    /// character. OrbsForTen is the price of ten cards, and the expected sums below are built on
    /// it.
    /// </summary>
    private const int Ticket = 10070010, RareTicket = 10070020, RareGacha = 3, OnlyOnce = 203, OrbsForTen = 3000, Friend = 10200400;

    [Fact]
    public void Ten_cards_are_drawn_with_the_film_and_bring_mileage_and_rewards() => ScreenHere.Play(
        static account => account.Store(KnownItem.Orbs[0], OrbsForTen),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            // The first Button_ok closes the notice of bonuses that comes up over the gacha. Until
            // it is gone, taps meant for the gacha would not reach it.
            await GameHere.Run("wait Button_ok", "sleep 1", "shot artifacts/screens/gacha_first.png", "tap Button_ok", "sleep 1", "shot artifacts/screens/gacha.png",
                "tap bonus/touch", "sleep 1", "shot artifacts/screens/gacha_bonus.png", "tap Button_close", "sleep 1",
                "tap ten", "sleep 1", "shot artifacts/screens/gacha_ask.png", "tap Button_exec", "wait Button_skip", "sleep 1", "shot artifacts/screens/gacha_film.png", "tap Button_skip");
            // Tapping goes on until the mileage message shows, with 300 as the limit of the wait.
            // The messages that follow come in a fixed order and are closed one by one; a tap out
            // of turn would leave the script waiting.
            await GameHere.Run("until マイレージゲット！ 300", "tap 540 600", "sleep 2", "again", "sleep 1", "shot artifacts/screens/gacha_miles.png", "tap Button_ok", "wait ガチャ回数特典ゲット！", "sleep 1", "shot artifacts/screens/gacha_step.png", "tap Button_ok",
                "wait 追加報酬ゲット！", "sleep 1", "tap Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "shot artifacts/screens/gacha_result.png",
                "tap もう一度 引く", "wait Button_exec", "sleep 1", "shot artifacts/screens/gacha_orbs.png", "tap Button_cancel", "sleep 1", "tap Button_back", "wait Button_detail", "sleep 1", "shot artifacts/screens/gacha_after.png");
            // The 3000 orbs are spent completely, so the 300 left are rewards received on the way.
            // Both kinds are added, as rewards need not be of the kind that was paid with.
            ScreenHere.Account(static account => Assert.Equal((300, 10), (account.Held(KnownItem.Orbs[0]) + account.Held(KnownItem.Orbs[1]), account.Held(DefineMasterID.ITEM_MILE))));
        });

    [Fact]
    public void A_ticket_goes_before_orbs() => ScreenHere.Play(
        static account => account.Store(Ticket, 1),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            // A single card needs no loop: one tap moves the film on and another the card, with
            // pauses long enough for both.
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "tap once", "sleep 1", "shot artifacts/screens/gacha_ticket.png", "tap Button_exec",
                "wait Button_skip", "tap Button_skip", "sleep 3", "tap 540 600", "sleep 3", "tap 540 600", "wait マイレージゲット！", "sleep 1", "tap Button_ok", "sleep 1", "shot artifacts/screens/gacha_single.png");
            // The ticket is gone, so the draw was paid with it and not with orbs.
            ScreenHere.Account(static account => Assert.Equal(0, account.Held(Ticket)));
        });

    [Fact]
    public void Who_skips_the_film_with_two_taps_still_meets_whoever_is_new() => ScreenHere.Play(
        static account => account.Store(Ticket, 1),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            // Both taps go to a point and follow each other without a sleep, so the second falls
            // after the film has been skipped. It must not also dismiss the newcomer's entrance.
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "tap once", "sleep 1", "tap Button_exec", "wait Button_skip", "sleep 1", "tap 940 90", "tap 940 90", "wait CharacterGetDirectionPrefab", "sleep 1");
            Assert.NotNull(Scenes.Find<GachaGetCharaEffect>());
        });

    /// <summary>Name and stars take a moment to come, longer out of a golden light. Whom he has had for long keeps him no longer than before.</summary>
    [Theory]
    [InlineData(true, 2, 1)]
    [InlineData(true, 3, 2)]
    [InlineData(false, 2, 1)]
    public void Whoever_taps_on_calmly_sees_who_is_new(bool isNew, int rarity, float seconds) => ScreenHere.Play(static _ => { }, async _ =>
    {
        // The same rule is checked in two places: the film of a draw, and the entrance of a
        // character given by a mission. The draw's card says itself whether he is new; the item
        // says it through to_soul_count, which is null for a newcomer and 10 for one who became
        // souls.
        await Watch(() => new GachaManager([new GachaCard(Friend, rarity, isNew, Souls: 0, Pieces: 0)], promised: null).Play(static () => { }));
        await Watch(() => MissionStaticMethods.PlayCharaGetEffect(new Item(RewardCategory.CHAR, Friend, 1) { to_soul_count = isNew ? null : 10 }));

        // Starts the film without awaiting it, taps twice a second beside it, and measures from
        // the moment at which the character's entrance is on.
        async Task Watch(Func<Task> play)
        {
            var film = play();
            var taps = GameHere.TapOnAt(new(540, 900), seconds: 6, pause: 0.5f);
            await Delay.Until(static () => Scenes.Find<GachaGetCharaEffect>() is { Object.IsOn: true });
            await Delay.RealSeconds(seconds);
            // A newcomer must still be on the screen after the given time, one already known must
            // be gone. For a new character of rarity 3 this means that about four taps in 2
            // seconds have not ended the film.
            Assert.Equal(!isNew, film.IsCompleted);
            // Both are awaited, so that taps left over from the first film cannot fall into the
            // second.
            await Task.WhenAll(film, taps);
        }
    });

    /// <summary>
    /// The account gets no orbs. The button for orbs and the draw of ten both have to bring up the
    /// dialog that leads to the missions; the first time it is closed, the second time followed.
    /// </summary>
    [Fact]
    public void Who_lacks_orbs_is_led_where_they_are_earned() => ScreenHere.Play(
        static _ => { },
        static screens => screens.CreateMenu<OutGame_GachaTop>(),
        "wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "tap Button_orbs", "wait ミッションへ", "sleep 0.5", "shot artifacts/screens/orbs.png", "tap とじる", "sleep 0.6",
        "tap ten", "wait ミッションへ", "sleep 0.5", "shot artifacts/screens/gacha_poor.png", "tap ミッションへ", "wait Menu_Mission");

    /// <summary>As with a clock that is far off.</summary>
    [Fact]
    public void Without_an_open_gacha_the_player_returns_home() => ScreenHere.Play(
        static _ => { },
        static async _ => await GameHere.Run("tap Footer/Button_gacha", "wait いま、開いているガチャは ありません。", "tap OK", "wait Button_quest"),
        ahead: TimeSpan.FromDays(40 * 365));

    /// <summary>While the board with all they can is up, nothing below it waits for taps.</summary>
    [Fact]
    public void Who_may_come_is_looked_at_one_after_the_other() => ScreenHere.Play(
        static _ => { },
        static screens => screens.CreateMenu<OutGame_CharacterDetailUI>(static menu => menu.SetDataNoneMyCharacter_MaxStatus([10100100, 10100400, 10200100])),
        "tap swiper/after", "sleep 1", "tap status/handle", "sleep 3", "shot artifacts/screens/gacha_friend.png", "tap status/handle", "sleep 1", "tap swiper/before");

    [Fact]
    public void Who_leafs_on_quickly_sees_whom_he_has_reached() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_CharacterDetailUI>(static menu => menu.SetDataNoneMyCharacter_MaxStatus([10100100, 10100400, 10200100]));
        await GameHere.Run("wait swiper/after", "sleep 1");
        // The second tap comes while the page may still be turning. The name waited for next must
        // be that of the character on whom the two taps end.
        await GameHere.TapQuickly("swiper/after", "swiper/after");
        await GameHere.Run("wait ギザン", "sleep 1", "shot artifacts/screens/gacha_leafed.png");
    });

    /// <summary>The server has drawn and taken the orbs; asked again, it tells the same cards.</summary>
    [Fact]
    public void A_draw_whose_answer_is_lost_is_neither_paid_nor_drawn_twice() => ScreenHere.Play(
        static account => account.Store(KnownItem.Orbs[0], 2 * OrbsForTen),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1");
            // Set up after the gacha has opened, and for this one request, so the screen itself
            // loads undisturbed. It lasts until the test ends.
            using var line = new LostAnswers("/rollGacha");
            await GameHere.Run("tap ten", "sleep 1", "tap Button_exec", "wait Button_retry 20", "sleep 1", "shot artifacts/screens/gacha_lost.png");
            // Must come before the retry, whose answer would otherwise be lost as well.
            line.Mend();
            await GameHere.Run("tap Button_retry", "wait Button_skip", "tap Button_skip");
            // Of 6000 orbs one draw takes 3000 and 300 come back as rewards, which leaves 3300. A
            // second draw would show in the count, which would be 2, and in the mileage.
            ScreenHere.Account(static account => Assert.Equal(
                (OrbsForTen + 300, 10, 1),
                (KnownItem.Orbs.Sum(account.Held), account.Held(DefineMasterID.ITEM_MILE), account.Gachas.player_gachas.Find(1)!.count)));
        });

    /// <summary>Whoever opens something else at the moment at which the gacha appears learns of its bonuses when he comes back.</summary>
    [Fact]
    public void Bonuses_are_told_where_they_can_be_had() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        screens.CreateMenu<OutGame_GachaTop>();
        // Waits for the moment at which the gacha is on top and has finished loading, but before
        // its notice is up. Opening the other menu earlier or later would miss the case.
        await Delay.Until(static () => MenuController.Instance is { IsLoadEndWait: false, TopScreen: OutGame_GachaTop });
        screens.CreateMenu<OutGame_GameMenuTop>();
        await GameHere.Run("wait もちもの", "sleep 2");
        // The notice must not have come up over the other menu. It follows after Back, once the
        // gacha is on top again.
        Assert.IsType<OutGame_GameMenuTop>(MenuController.Instance.TopScreen);
        await GameHere.Run("key Back", "wait こんな特典が！");
    });

    [Fact]
    public void A_gacha_for_tickets_stays_after_the_last_one_until_the_player_comes_again() => ScreenHere.Play(
        static account => account.Store(RareTicket, 1),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            // The drag leafs to the gacha for tickets. After the draw, Button_back has to lead to
            // its page again, although the last ticket is spent.
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "drag 300 250 900 260", "wait 利用可能チケット合計", "sleep 1", "shot artifacts/screens/gacha_rare.png",
                "tap rare", "tap Button_exec", "wait Button_skip", "tap Button_skip", "until マイレージゲット！ 60", "tap 540 600", "sleep 2", "again", "sleep 1", "tap Button_ok", "sleep 1",
                "tap Button_back", "wait 利用可能チケット合計", "sleep 1", "shot artifacts/screens/gacha_rare_after.png");
            // The list is computed afresh and no longer has the gacha, while the screen just
            // showed it. This is the difference the test is about.
            Assert.DoesNotContain(OpenGachas.List(), static gacha => gacha.ID == RareGacha);
        });

    /// <summary>One of its three buttons is used up.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void A_gacha_that_hides_once_drawn_stays_only_for_a_button_without_a_limit(int limitOfOthers, bool isListed) => ScreenHere.Play(
        static account => account.Gachas.player_gacha_buttons.Set(new PlayerGachaButtonState(OnlyOnce, account.Id, OnlyOnce, 1)),
        _ =>
        {
            // Works on the loaded master data instead of the screen: the gacha is set to hide once
            // drawn, and the account already has its button OnlyOnce recorded as used.
            var gacha = MasterDataStore.Instance.GetGachaCoreData(2)!;
            gacha.hidden_type = 2;
            // The used button keeps its own limit. The others get 0, which means no limit and
            // keeps the gacha listed, or 5, which does not keep it although none of those draws
            // has been made.
            foreach (var button in MasterDataStore.Instance.GetGachaButtonData_FromCoreID(gacha.ID).Where(static button => button.ID != OnlyOnce))
                button.limit = limitOfOthers;
            Assert.Equal(isListed, OpenGachas.List().Contains(gacha));
            return Task.CompletedTask;
        });

    /// <summary>The server would still draw for a moment.</summary>
    [Fact]
    public void A_gacha_that_has_ended_takes_no_ticket_any_more() => ScreenHere.Play(
        static account => account.Store(Ticket, 1),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "tap once", "wait Button_exec", "sleep 1");
            // The end is put one second into the past while the question is already open, so the
            // check has to happen at Button_exec and not just when the gacha is shown.
            MasterDataStore.Instance.GetGachaCoreData(1)!.end_date = (int)ServerClock.Instance.GetNowUnixSeconds() - 1;
            await GameHere.Run("tap Button_exec", "wait ガチャ実行期限切れ", "sleep 0.5", "shot artifacts/screens/gacha_over.png", "tap とじる", "gone ほしふるガチャ");
            // The one ticket is still there: the refusal came before anything was paid.
            ScreenHere.Account(static account => Assert.Equal(1, account.Held(Ticket)));
        });

    /// <summary>The cards that he has drawn before make way for the gachas that are open.</summary>
    [Fact]
    public void Whoever_wants_more_of_a_gacha_that_has_ended_is_refused_once() => ScreenHere.Play(
        static account => account.Store(Ticket, 2),
        static async screens =>
        {
            screens.CreateMenu<OutGame_GachaTop>();
            await GameHere.Run("wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1", "tap once", "tap Button_exec", "wait Button_skip", "tap Button_skip",
                "until マイレージゲット！ 60", "tap 540 600", "sleep 2", "again", "sleep 1", "tap Button_ok", "sleep 1");
            // The end comes after the first draw, while its cards are still shown, so that もう一度 引く
            // asks for a gacha that is no longer open.
            MasterDataStore.Instance.GetGachaCoreData(1)!.end_date = (int)ServerClock.Instance.GetNowUnixSeconds() - 1;
            await GameHere.Run("tap もう一度 引く", "tap Button_exec", "wait ガチャ実行期限切れ", "sleep 0.5", "tap とじる", "wait Menu_GachaTop/Button_detail", "sleep 1", "shot artifacts/screens/gacha_over_after.png");
            // The old gacha's name must be gone from the whole screen, so neither its page nor its
            // cards may remain.
            Assert.DoesNotContain("ほしふるガチャ", ScreenReader.Describe());
            // Of two tickets the first draw took one, and the refused one took nothing.
            ScreenHere.Account(static account => Assert.Equal(1, account.Held(Ticket)));
        });

    [Fact]
    public void Each_copy_of_whoever_is_new_is_marked() => ScreenHere.Play(static _ => { }, static _ =>
    {
        // The set holds whom the player had before the draw. Friend is missing from it and comes
        // twice, and both cards count as new, because the first copy does not make the second one
        // known; 10200100 is in the set and is not new.
        var cards = GachaCard.Of(new RollGachaResult(0, [Friend, Friend, 10200100], [], [], new([], [], [], [])), new HashSet<int> { 10200100 });
        Assert.Equal([true, true, false], cards.Select(static card => card.IsNew));
        return Task.CompletedTask;
    });
}
