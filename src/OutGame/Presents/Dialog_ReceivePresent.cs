/*
 * Shows when a present came, then has the base dialog list its items as rewards under its title.
 */
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>One present, and all that is in it.</summary>
[Screen(DefineOutGameUI.DIALOG_PRESENT_RECEIVE)]
public sealed class Dialog_ReceivePresent : Dialog_RewardList
{
    private PresentDay _day = null!;

    public void SetData(PlayerPresent present)
    {
        _day.Show(present);
        SetData(present.items.Select(ItemIcon.ItemIconData.OfReward), present.Title);
    }
}
