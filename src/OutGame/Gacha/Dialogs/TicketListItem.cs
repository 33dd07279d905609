using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A kind of ticket that a draw takes: how many there are before and after, and how long they last.</summary>
public sealed class TicketListItem : Row<TicketUse>
{
    private const int MostShown = 999_999;

    private Icon_Reward _icon = null!;
    private Label ticketName = null!;
    private Label ticketNum_Before = null!;
    private Label ticketNum_After = null!;
    private Label ticketExpiredDate = null!;

    protected override void Show(TicketUse use)
    {
        _icon.SetData(new(use.Ticket.ID, DefineEtc.ITEM_CATEGORY.ITEM, Count: 0));
        ticketName.Text = use.Ticket.name;
        ticketNum_Before.Text = DefineTexts.CappedCount(use.Before, MostShown);
        ticketNum_After.Text = DefineTexts.CappedCount(use.Before - use.Taken, MostShown);
        ticketExpiredDate.Text = use.Ticket.use_limit_flg > 0
            ? $"残{DefineDateTime.GetLimitTime_Short(DefineDateTime.AddUnixTime_Seconds(use.Ticket.end_date) - ServerClock.Instance.GetNow())}" : "";
    }
}
