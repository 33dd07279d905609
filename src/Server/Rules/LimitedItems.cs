using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Items that a player can hold only for a time.</summary>
static class LimitedItems
{
    /// <summary>Turns all held pieces of each item whose time is over into what it becomes.</summary>
    /// <returns>One entry for each item asked for, in the same order.</returns>
    public static ConvertLimitedItemResult Convert(Account account, ConvertLimitedItemRequest request) =>
        new([.. request.item_master_ids.Select(id => Convert(account, (int)id))]);

    public static void ExpireDaily(Account account)
    {
        foreach (var item in account.Masters.Table<_SD_ItemMaster>().Where(item => item.expire_type == itemmaster_expire_type_DEF.DAILY))
            account.Pay(item.ID, account.Held(item.ID));
    }

    private static Item Convert(Account account, int itemId)
    {
        var limited = account.Masters.Table<_SD_LimitedItemMaster>().First(row => row.item_master_id == itemId);
        if (limited is null || account.Masters.Require<_SD_ItemMaster>(itemId).end_date >= account.Now.UnixSeconds)
            return new Item(RewardCategory.ITEM, limited?.convert_item_master_id ?? itemId, 0);
        var held = account.Held(itemId);
        var count = (int)Math.Min((long)held * limited.convert_item_count, int.MaxValue);
        account.Pay(itemId, held);
        account.Store(limited.convert_item_master_id, count);
        return new Item(RewardCategory.ITEM, limited.convert_item_master_id, count);
    }
}
