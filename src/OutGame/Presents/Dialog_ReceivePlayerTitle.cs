/*
 * Shows when a present came, then passes the master IDs of its items to the base dialog as titles.
 */
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>A present with titles.</summary>
[Screen(DefineOutGameUI.DIALOG_PRESENT_RECEIVE_PLAYER_TITLE)]
public sealed class Dialog_ReceivePlayerTitle : Dialog_TitleReceiveReward
{
    private PresentDay _day = null!;

    public void SetData(PlayerPresent present)
    {
        _day.Show(present);
        SetData([.. present.items.Select(static item => item.master_id)], present.Title);
    }
}
