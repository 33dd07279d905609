/*
 * Keeps a count of presses for each button on the account. Press refuses a button whose limit is
 * reached and otherwise counts the press, even for unlimited buttons; StartDay sets the daily
 * counts back to 0.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using LimitType = Orvel.Masters.gachabuttonmaster_limit_type_DEF;

namespace Orvel.Server.Rules;

/// <summary>How often the buttons of a gacha may be pressed.</summary>
static class GachaButtons
{
    public static void Press(Account account, _SD_GachaButtonMaster button)
    {
        var state = account.Gachas.player_gacha_buttons.Find(button.ID) ?? new PlayerGachaButtonState(button.ID, account.Id, button.ID, 0);
        // The pattern binds tighter than &&, so a limit of 0 means unlimited for both types.
        var isLimited = button.limit > 0 && button.limit_type is LimitType.ONE_TIME_ONLY or LimitType.DAILY_LIMIT;
        if (isLimited && state.limit_count >= button.limit)
            throw Refusal.LimitReached($"Button {button.ID} is used up.");
        account.Gachas.player_gacha_buttons.Set(state with { limit_count = state.limit_count + 1 });
    }

    public static void StartDay(Account account)
    {
        // Loops over a copy, because Set changes the collection.
        foreach (var state in account.Gachas.player_gacha_buttons.ToArray())
        {
            if (account.Masters.Table<_SD_GachaButtonMaster>().Find(state.gacha_button_id)?.limit_type == LimitType.DAILY_LIMIT)
                account.Gachas.player_gacha_buttons.Set(state with { limit_count = 0 });
        }
    }
}
