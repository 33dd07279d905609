/*
 * Empties the stamina, hands out rice balls and taps through the recovery dialog, once with a
 * snack that is eaten and once with one that vanishes while it is offered.
 */
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class StaminaTests
{
    /// <summary>
    /// One rice ball brings 25, so the first test ends with 0 + 25 stamina and 2 - 1 rice balls.
    /// </summary>
    private const int RiceBall = 10020010, RiceBallStamina = 25;

    [Fact]
    public void Stamina_comes_back_with_a_snack() => ScreenHere.Play(
        static account =>
        {
            // Takes away just what is held, so the count starts at zero whatever the account began
            // with.
            Stamina.Add(account, -Stamina.Held(account));
            account.Store(RiceBall, 2);
        },
        static async screens =>
        {
            var dialog = screens.ShowDialog<Dialog_RecoveryStamina_Select>();
            await GameHere.Run(
                "sleep 1", "shot artifacts/screens/stamina.png", "tap つかう", "sleep 1", "shot artifacts/screens/stamina_free.png", "tap いいえ", "sleep 1",
                "tap 820 980", "sleep 1", "shot artifacts/screens/stamina_item.png", "tap 回復する");
            await dialog;
            ScreenHere.Account(static account => Assert.Equal((RiceBallStamina, 1), (Stamina.Held(account), account.Held(RiceBall))));
        });

    [Fact]
    public void A_snack_that_is_gone_is_told_of_and_the_player_stays() => ScreenHere.Play(
        static account =>
        {
            Stamina.Add(account, -Stamina.Held(account));
            account.Store(RiceBall, 1);
        },
        static async screens =>
        {
            screens.CreateDialog<Dialog_RecoveryStamina_Select>();
            await GameHere.Run("sleep 1", "tap 820 980", "sleep 1");
            // Taken while the dialog still offers it, between the choice and 回復する. The last tap on
            // つかう shows that the first dialog still answers.
            ScreenHere.Account(static account => account.Store(RiceBall, -1));
            await GameHere.Run("tap 回復する", "wait たりないものが ありました。", "shot artifacts/screens/stamina_refused.png", "gone Dialog_RecoveryStamina_UseItem", "gone 塩むすびで回復", "tap つかう");
        });
}
