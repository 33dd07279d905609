using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A shop that trades one kind of item for others.</summary>
/// <param name="ID">Of the exchange shop, or of the group of an event's shop.</param>
/// <param name="End">When it closes; 0 for never.</param>
public sealed record Shop(int ID, bool IsOfEvent, int BannerID, long End)
{
    private static long Now => ServerClock.Instance.GetNowUnixSeconds();

    /// <summary>What the player pays with, also when nothing is left to buy.</summary>
    public int PayItemID => IsOfEvent
        ? Array.Find(MasterDataStore.Instance.GetAllEventShopMaster(), line => line.event_shop_group_id == ID)?.payment_item_id ?? 0
        : Array.Find(MasterDataStore.Instance.GetAllExchangeShopMaster(), line => line.exchangeshop_id == ID)?.pay_item_id ?? 0;

    /// <summary>Those that are always there.</summary>
    public static Shop[] Standing() => [.. MasterDataStore.Instance.GetAllExchangeShopGroup()
        .OrderBy(static group => group.display_order)
        .Select(static group => (Group: group, Line: Array.Find(MasterDataStore.Instance.GetAllExchangeShopMaster(), line => line.exchange_shop_group_master_id == group.ID)))
        .Where(static shop => shop.Line != null)
        .Select(static shop => new Shop(shop.Line!.exchangeshop_id, IsOfEvent: false, shop.Group.banner_id, End: 0))];

    /// <summary>Those of events, as long as they are open.</summary>
    public static Shop[] Limited() => [.. MasterDataStore.Instance.GetAllEventShopGroup()
        .Where(static group => MasterTables.IsEventShopOpen(group, Now))
        .OrderBy(static group => group.display_order)
        .Select(static group => new Shop(group.ID, IsOfEvent: true, group.banner_id, group.close_at))];

    /// <summary>As they are now. What is gone stands at the end.</summary>
    public ShopGoods[] Goods()
    {
        var goods = IsOfEvent
            ? MasterDataStore.Instance.GetAllEventShopMaster().Where(line => line.event_shop_group_id == ID).OrderByDescending(static line => line.display_num).Select(ShopGoods.Of)
            : MasterDataStore.Instance.GetAllExchangeShopMaster().Where(line => line.exchangeshop_id == ID && MasterTables.IsExchangeOpen(line, Now, IsFriend)).OrderBy(static line => line.display_order).Select(ShopGoods.Of);
        return [.. goods.Where(static line => !line.IsFriendHere).OrderBy(static line => !line.IsOfEvent && line.IsFullyAwake).ThenBy(static line => line.IsSoldOut)];
    }

    private static bool IsFriend(int id) => PlayerDataStore.DataStore.Charas.Values.Any(friend => friend.character_master_id == id);
}
