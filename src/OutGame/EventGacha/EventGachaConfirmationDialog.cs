/*
 * Puts the price of a draw before the player: how many tickets he has, and how many stay after it.
 * The answer is read by the caller from IsAgreed.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before the player draws from the box.</summary>
[Screen(DefineOutGameUI.DIALOG_EVENTGACHA_CONFIRMATION)]
public sealed class EventGachaConfirmationDialog : Dialog_Question
{
    private Label _title = null!, confirmRollGachaCount = null!, costItemName = null!, currentTicketCount = null!, afterUseTicketCount = null!;
    private Icon_Reward costItemIcon = null!;

    public void SetData(PrizeBox box, int draws)
    {
        var ticket = new Icon_Reward.Data(box.Gacha.cost_item_id, DefineEtc.ITEM_CATEGORY.ITEM, Count: 0);
        _title.Text = box.Gacha.name;
        confirmRollGachaCount.Text = $"{box.Gacha.name}を{draws}回引きますか？";
        costItemName.Text = ticket.Name;
        costItemIcon.SetData(ticket);
        // Both figures share one cap. With 50 tickets, 3 draws at 10 each show 50 and 20; the
        // caller must pass no more draws than the tickets pay for.
        var most = OutGameUserData.Instance.GetMaxDispNum(ticket.MasterID);
        (currentTicketCount.Text, afterUseTicketCount.Text) = (DefineTexts.CappedCount(box.Tickets, most), DefineTexts.CappedCount(box.Tickets - draws * box.Gacha.cost, most));
    }
}
