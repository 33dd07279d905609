/*
 * Checks the prize boxes of an event: drawing, giving up a box, and an event that ends meanwhile.
 * The tests store balls on the account or set a box with few prizes left, and Open then brings up
 * the menu for that event. Each draw takes one ball and one prize, and the number of the current
 * box on the account shows whether a new box has come.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class PrizeBoxTests
{
    /// <summary>
    /// PrizesOfFirstBox has to match the master data, since the first test empties that box and
    /// reckons with it. Friend is the ID of a prize in a box, not of a character.
    /// </summary>
    private const int Event = 1, Ball = 10090010, PrizesOfFirstBox = 60, Friend = 313;

    [Fact]
    public void A_box_is_drawn_to_its_end_and_the_next_one_comes() => ScreenHere.Play(
        static account => account.Store(Ball, 70),
        static async screens =>
        {
            Open(screens);
            // Two taps on plus raise the count from 1 to 3, and the count is still 3 after the
            // first draw. 最大 then takes the other 57 of the 60 prizes, which brings the new box,
            // where the count is back at 1.
            await GameHere.Run("wait Button_contents", "sleep 1", "tap Button_plus", "tap Button_plus", "shot artifacts/screens/box.png", "tap Button_contents", "sleep 1", "shot artifacts/screens/box_contents.png",
                "tap page2", "tap after", "sleep 1", "shot artifacts/screens/box_all.png", "tap page1", "wait 1回目", "tap page2", "wait 2回目", "tap Button_close", "sleep 1",
                "tap Button_roll", "sleep 1", "shot artifacts/screens/box_ask.png", "tap Button_exec", "wait Button_skip", "sleep 2", "shot artifacts/screens/box_film.png", "tap Button_skip",
                "wait ひいたもの", "sleep 1", "shot artifacts/screens/box_result.png", "tap Button_ok", "sleep 1", "wait 3 回", "tap 最大", "sleep 1", "tap Button_roll", "sleep 1", "tap Button_exec", "wait Button_skip", "tap Button_skip",
                "wait ひいたもの", "sleep 1", "shot artifacts/screens/box_many.png", "tap Button_ok", "wait 新しいはこ！", "sleep 1", "shot artifacts/screens/box_new.png", "tap Button_ok", "sleep 1", "wait 1 回", "shot artifacts/screens/box_second.png");
            // Of 70 balls 60 are spent, so 10 must be left. Had 最大 drawn more than the box held,
            // fewer would remain.
            ScreenHere.Account(static account => Assert.Equal((70 - PrizesOfFirstBox, 2), (account.Held(Ball), account.Events.player_event_box_gacha_states.Find(Event)!.current_box_num)));
        });

    /// <summary>
    /// The third box is left with one prize, the friend, so that a single draw is sure to bring
    /// her. The wait for her introduction stands before the one for the list, which fixes the
    /// order.
    /// </summary>
    [Fact]
    public void A_friend_introduces_herself_before_the_list_names_her() => ScreenHere.Play(
        static account =>
        {
            account.Store(Ball, 10);
            account.Events.player_event_box_gacha_states.Set(new PlayerEventBoxGachaState(Event, 3, [new BoxGachaRemainItem(Friend, 1)]));
        },
        Open,
        "tap Button_roll", "tap Button_exec", "tap Button_skip", "wait CharacterGetDirectionPrefab", "sleep 2", "tap 540 900", "wait 仲間がきた！", "sleep 1", "shot artifacts/screens/box_friend.png", "tap OK", "wait ひいたもの");

    /// <summary>The list comes up below the white in which the film ends, and its dark edge lies where the film is skipped.</summary>
    [Fact]
    public void Whoever_taps_the_film_away_and_on_sees_what_he_has_drawn() => ScreenHere.Play(
        static account => account.Store(Ball, 10),
        Open,
        "tap Button_roll", "tap Button_exec", "tap Button_skip", "sleep 0.5", "tap 940 88", "sleep 0.5", "tap 940 88", "sleep 0.5", "wait ひいたもの 0.1", "tap 940 88", "gone ひいたもの");

    /// <summary>The last box has two main prizes.</summary>
    [Fact]
    public void Who_gives_up_a_main_prize_is_asked_twice() => ScreenHere.Play(
        static account => account.Events.player_event_box_gacha_states.Set(new PlayerEventBoxGachaState(Event, 3, [new BoxGachaRemainItem(301, 1), new BoxGachaRemainItem(312, 5)])),
        static async screens =>
        {
            Open(screens);
            // The swipe between the pages of the contents is tried first. The reset is then agreed
            // to once and cancelled at the second question, which names the main prizes still in
            // the box.
            await GameHere.Run("wait Button_reset", "sleep 1", "tap Button_contents", "sleep 1", "tap page2", "sleep 1", "drag 700 900 300 920", "sleep 1", "shot artifacts/screens/box_swiped.png", "tap Button_close", "sleep 1",
                "tap Button_reset", "sleep 1", "shot artifacts/screens/box_reset.png", "tap Button_exec", "wait のこっているめだま", "sleep 1", "shot artifacts/screens/box_caution.png", "tap Button_cancel", "sleep 1");
            // Refusing the second question must leave the box as it was, even though the first was
            // answered with yes.
            ScreenHere.Account(static account => Assert.Equal(3, account.Events.player_event_box_gacha_states.Find(Event)!.current_box_num));
            await GameHere.Run("tap Button_reset", "sleep 1", "tap Button_exec", "wait のこっているめだま", "sleep 1", "tap Button_exec", "wait 新しいはこ！", "sleep 1", "tap Button_ok");
            // A box given up counts like one drawn to its end: the number goes from 3 to 4.
            ScreenHere.Account(static account => Assert.Equal(4, account.Events.player_event_box_gacha_states.Find(Event)!.current_box_num));
        });

    /// <summary>He would be refused at each tap.</summary>
    [Fact]
    public void The_box_of_an_event_that_has_ended_closes() => ScreenHere.Play(
        static account => account.Store(Ball, 10),
        static async screens =>
        {
            // The menu must be open before the date is changed, since the test is about an event
            // that ends under the player's eyes.
            Open(screens);
            await GameHere.Run("wait Button_roll", "sleep 1");
            _SD_EventMaster held = null!;
            // The master is taken out of the callback so that the same object can be changed here
            // and put right again below.
            ScreenHere.Account(account => held = account.Masters.GetEventMaster(Event)!);
            var end = held.close_date;
            // A time of 1 lies long past for a clock in Unix seconds, so the event counts as ended
            // at the next tap.
            held.close_date = 1;
            try { await GameHere.Run("tap Button_roll", "tap Button_exec", "wait イベントは、おわりました。", "sleep 0.5", "shot artifacts/screens/box_over.png", "tap とじる", "gone Button_roll", "wait Button_quest"); }
            finally { held.close_date = end; }
        });

    private static void Open(Manager_MenuAndDialog screens)
    {
        // Both masters must exist for the event; the box on the account plays no part here and is
        // read by the menu itself.
        var masters = MasterDataStore.Instance;
        screens.CreateMenu<EventGachaTopMenuPresenter>(menu => menu.SetData(masters.GetEventMaster(Event)!, masters.GetEventBoxGachaByEventId(Event)!));
    }
}
