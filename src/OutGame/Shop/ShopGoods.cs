using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Something that a shop gives for something else, and what the player can have of it now.</summary>
/// <param name="Limit">How often he can take it; 0 for any number.</param>
/// <param name="Taken">How often he has.</param>
/// <param name="End">When it ends, where the player has to know it.</param>
public sealed record ShopGoods(int ID, bool IsOfEvent, Icon_Reward.Data Sold, int PayItemID, int Cost, int Limit, int Taken, long? End)
{
    /// <summary>More than anybody needs at once.</summary>
    private const int MostAtOnce = 9999;

    public int Remaining => Math.Max(0, Limit - Taken);

    /// <summary>No title is given twice.</summary>
    public bool IsSoldOut => Limit > 0 && Remaining == 0 || Sold.Category == ITEM_CATEGORY.TITLE && Held > 0;

    /// <summary>No friend comes twice.</summary>
    public bool IsFriendHere => Sold.Category == ITEM_CATEGORY.CHARACTER && Friend != null;

    public Icon_Reward.Data Payment => new(PayItemID, ITEM_CATEGORY.ITEM, Count: 0);

    /// <summary>How many the player has to pay with.</summary>
    public int Paying => PlayerDataStore.DataStore.CountOf(PayItemID);

    public bool IsAffordable => Paying >= Cost;

    public string Shortage => $"{Payment.Name}が あと{Cost - Paying:#,0} たりません";

    /// <summary>A soul is worth something only to who has its friend, and can still awaken him.</summary>
    public bool IsSoulOfStranger => Sold.Category == ITEM_CATEGORY.SOUL && Friend == null;

    /// <inheritdoc cref="IsSoulOfStranger"/>
    public bool IsFullyAwake => Sold.Category == ITEM_CATEGORY.SOUL && Friend != null && NeededSouls == 0;

    /// <summary>How often the player can take it now.</summary>
    public int Most
    {
        get
        {
            var most = Math.Min(Cost == 0 ? MostAtOnce : Paying / Cost, MostAtOnce);
            if (Limit > 0)
                most = Math.Min(most, Remaining);
            return Sold.Category switch
            {
                ITEM_CATEGORY.SOUL => Math.Min(most, (NeededSouls + Sold.Count - 1) / Sold.Count),
                ITEM_CATEGORY.CHARACTER or ITEM_CATEGORY.TITLE => Math.Min(most, 1),
                _ => most,
            };
        }
    }

    /// <summary>How often he can take it and hold all that it brings; once where nothing more has room, so that he can ask and is told why not.</summary>
    public int MostToHold => Room is { } room ? Math.Max(1, Math.Min(room / Sold.Count, Most)) : Most;

    /// <summary>How many of what is sold the player has.</summary>
    public int Held => Sold.Category switch
    {
        ITEM_CATEGORY.EQUIPMENT => PlayerDataStore.DataStore.Equipments.Values.Count(piece => piece.equipment_master_id == Sold.MasterID),
        ITEM_CATEGORY.TITLE => PlayerDataStore.DataStore.Titles.ContainsKey(Sold.MasterID) ? 1 : 0,
        _ => PlayerDataStore.DataStore.CountOf(Sold.MasterID),
    };

    /// <summary>Only equipment needs room.</summary>
    private int? Room => Sold.Category == ITEM_CATEGORY.EQUIPMENT
        ? MasterDataStore.Instance.GetRoomForEquipment(Sold.MasterID, PlayerDataStore.DataStore.Equipments.Values.Select(static piece => piece.equipment_master_id))
        : null;

    /// <summary>A soul has the number of its friend.</summary>
    private PlayerCharacter? Friend => PlayerDataStore.DataStore.Charas.Values.FirstOrDefault(friend => friend.character_master_id == Sold.MasterID);

    private int NeededSouls => Friend is { } friend ? Math.Max(0, MasterDataStore.Instance.GetSoulsToHighestRarity(friend.awaken_level) - Held) : 0;

    /// <summary>How many pieces the player has to sell before he can take it so often.</summary>
    public int CountToSell(int times) => Room is { } room ? Math.Max(0, times * Sold.Count - room) : 0;

    public static ShopGoods Of(_SD_ExchangeShopMaster line) => new(
        line.ID,
        IsOfEvent: false,
        new(line.sale_item_id, (ITEM_CATEGORY)line.sale_item_type, line.sale_cost),
        line.pay_item_id,
        line.pey_cost,
        line.stock_num,
        PlayerDataStore.DataStore.ExchangeItemStatuses.GetValueOrDefault(line.ID)?.count ?? 0,
        line.display_at_end_period > 0 && line.sale_end > 0 ? line.sale_end : null);

    public static ShopGoods Of(_SD_EventShopMaster line) => new(
        line.ID,
        IsOfEvent: true,
        new(line.item_id, (ITEM_CATEGORY)line.item_category, line.item_num),
        line.payment_item_id,
        line.payment_item_num,
        line.limit_num,
        PlayerDataStore.DataStore.EventExchangeStatuses.GetValueOrDefault(line.ID)?.count ?? 0,
        End: null);
}
