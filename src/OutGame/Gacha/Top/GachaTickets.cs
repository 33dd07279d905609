using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The player's tickets for a gacha.</summary>
public static class GachaTickets
{
    public static int CountUsable(_SD_GachaCoreMaster gacha) => Usable(gacha).Sum(static ticket => ticket.Before);

    /// <summary>How many of each kind a draw takes: they go in the order in which the gacha names them.</summary>
    public static TicketUse[] Reserve(_SD_GachaCoreMaster gacha, int cards)
    {
        var uses = new List<TicketUse>();
        foreach (var ticket in Usable(gacha))
        {
            var taken = Math.Min(ticket.Before, cards - uses.Sum(static use => use.Taken));
            if (taken > 0)
                uses.Add(ticket with { Taken = taken });
        }
        return [.. uses];
    }

    private static IEnumerable<TicketUse> Usable(_SD_GachaCoreMaster gacha)
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        return (gacha.ticket_id ?? [])
            .Select(MasterDataStore.Instance.GetItemData).OfType<_SD_ItemMaster>()
            .Where(ticket => ticket.use_limit_flg <= 0 || now < ticket.end_date)
            .Select(static ticket => new TicketUse(ticket, PlayerDataStore.DataStore.Items.Count(ticket.ID, 0), Taken: 0))
            .Where(static ticket => ticket.Before > 0);
    }
}
