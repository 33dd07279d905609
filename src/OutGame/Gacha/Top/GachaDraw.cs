using Orvel.Game;
using Orvel.Masters;
using CostType = Orvel.Masters.gachabuttonmaster_cost_type_DEF;

namespace Orvel.OutGame;

/// <summary>A draw as the player is offered it at this moment: what it costs him, and how often he can still have it.</summary>
public sealed record GachaDraw(_SD_GachaCoreMaster Gacha, _SD_GachaButtonMaster Button)
{
    public const int Unlimited = -1;

    public int Cards => Button.roll_count;

    public bool IsTicketOnly => Button.cost_type == CostType.TICKET_ONLY;

    public bool IsPaidOnly => Button.cost_type == CostType.PAID_ORB_ONLY;

    /// <summary>Tickets go before orbs where there are enough.</summary>
    public bool UsesTickets => Button.cost_type is CostType.NORMAL_GACHA or CostType.TICKET_ONLY && GachaTickets.CountUsable(Gacha) >= Cards;

    public int Cost => UsesTickets || IsTicketOnly ? Cards : Button.cost;

    public int Held => UsesTickets || IsTicketOnly ? GachaTickets.CountUsable(Gacha)
        : IsPaidOnly ? PlayerDataStore.DataStore.ChargedOrb
        : PlayerDataStore.DataStore.AllOrbCount;

    public bool IsAffordable => Held >= Cost;

    public int Remaining => Button.limit < 1 ? Unlimited
        : Math.Max(0, Button.limit - (PlayerDataStore.DataStore.GachaButtonStatus.GetValueOrDefault(Button.ID)?.limit_count ?? 0));

    /// <summary>Orbs can still be gathered; tickets that are missing close the way.</summary>
    public bool IsOpen => Remaining != 0 && (!IsTicketOnly || UsesTickets);

    public static GachaDraw[] Of(_SD_GachaCoreMaster gacha) =>
        [.. MasterDataStore.Instance.GetGachaButtonData_FromCoreID(gacha.ID).Select(button => new GachaDraw(gacha, button))];
}
