/*
 * Plays one long path through the running game: the mission rewards are collected, the orbs go
 * into a ten-card draw, and the player returns home and to the missions. The two scripts share one
 * game session, so the second starts where the first leaves the film. The account is looked at
 * once, at the end.
 */
using Orvel.Game;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class DayOfRewardsTests
{
    /// <summary>From home and through its doors: the first mission pays for ten cards, and these for the next mission.</summary>
    [Fact]
    public void A_new_player_goes_from_missions_to_the_gacha_and_back() => ScreenHere.Play(
        static account => { },
        static async screens =>
        {
            await GameHere.Run("tap Button_mission", "wait Button_all", "sleep 1", "tap Button_all", "wait OK", "sleep 1", "tap OK", "sleep 1", "tap Button_gacha", "wait Button_ok", "sleep 1", "tap Button_ok", "sleep 1",
                "tap ten", "sleep 1", "tap Button_exec", "wait Button_skip", "tap 540 900", "sleep 0.3", "shot artifacts/screens/day_call.png", "tap 540 900", "sleep 0.7", "shot artifacts/screens/day_stones.png", "tap 540 900");
            // The steps between until and again repeat till the mileage message shows, so the
            // number of cards to tap through need not be known.
            await GameHere.Run("until マイレージゲット！ 300", "tap 540 600", "sleep 2", "again", "sleep 1", "tap Button_ok", "wait ガチャ回数特典ゲット！", "sleep 1", "tap Button_ok", "wait 追加報酬ゲット！", "sleep 1", "tap Button_ok", "sleep 1", "tap Button_ok", "sleep 1",
                "tap Button_home", "wait Button_mission", "sleep 1", "shot artifacts/screens/day_home.png", "tap Button_mission", "wait Button_guide", "sleep 1", "tap Button_guide", "sleep 1", "shot artifacts/screens/day_missions.png");
            // Orbs are summed over their kinds, so it does not matter which kind a reward was paid
            // in.
            ScreenHere.Account(static account => Assert.Equal((320, 10), (KnownItem.Orbs.Sum(account.Held), account.Held(DefineMasterID.ITEM_MILE))));
        });
}
