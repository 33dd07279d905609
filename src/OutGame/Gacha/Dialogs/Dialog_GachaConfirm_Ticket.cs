using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before the player pays for a draw with tickets, and tells which.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_CONFIRM_TICKET)]
public sealed class Dialog_GachaConfirm_Ticket : Dialog_Question
{
    private Label gachaCountText = null!;
    private TicketListScroll scrollView = null!;

    public void SetData(GachaDraw draw)
    {
        gachaCountText.Text = draw.Cards > 1 ? $"チケットを消費して、{draw.Cards}連ガチャを行いますか？" : "チケットを消費して、ガチャを行いますか？";
        scrollView.SetData(GachaTickets.Reserve(draw.Gacha, draw.Cards)).Forget(this);
    }
}
