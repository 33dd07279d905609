/*
 * Opens the login bonus screen with two bonuses waiting and checks that quick taps at the end of
 * the first do not stamp the second.
 */
using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public class LoginBonusTests
{
    private const int NewYear = 4, EveryDay = 2;

    /// <summary>The first one has a single day: one tap stamps it, another leads on.</summary>
    [Fact]
    public void A_tap_while_one_bonus_goes_does_not_stamp_the_next() => ScreenHere.Play(static _ => { }, static async screens =>
    {
        TitleBoot.LoginBonusData = [new(NewYear, 0), new(EveryDay, 0)];
        screens.CreateMenu<OutGame_LoginBonusUI>();
        await GameHere.Run("wait screen", "sleep 1.5", "tap 540 900", "sleep 1.5");
        // NewYear is stamped already, so one of these taps leads on; the other must not seal day1
        // of the next.
        await GameHere.TapQuickly("screen", "screen");
        await GameHere.Run("sleep 2.5", "shot artifacts/screens/login_bonus_next.png");
        Assert.Null(Scenes.Find("week/day1/seal"));
        await GameHere.Run("tap 540 900", "sleep 1");
        Assert.NotNull(Scenes.Find("week/day1/seal"));
    });
}
