namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_ItemMaster? GetItemData(int id) => Find<_SD_ItemMaster>(id);

    public _SD_ItemMaster[] GetItemDataByType(int itemType) =>
        Table<_SD_ItemMaster>().Where(item => item.item_type == itemType);

    public _SD_LimitedItemMaster[] GetAllLimitedItem() => Table<_SD_LimitedItemMaster>().ToArray();

    public _SD_LimitedItemMaster? GetLimitedItemMasterAtItemMasterId(int itemMasterId) =>
        OrMiss(Table<_SD_LimitedItemMaster>().First(item => item.item_master_id == itemMasterId), itemMasterId);

    public _SD_ExchangeShopGroupMaster? GetExchangeShopGroupData(int id) => Find<_SD_ExchangeShopGroupMaster>(id);

    public _SD_ExchangeShopGroupMaster[] GetAllExchangeShopGroup() => Table<_SD_ExchangeShopGroupMaster>().ToArray();

    public _SD_ExchangeShopMaster[] GetAllExchangeShopMaster() => Table<_SD_ExchangeShopMaster>().ToArray();

    /// <summary>Whether an item can be used; one with a period only until the second in which it ends.</summary>
    public static bool IsItemUsable(_SD_ItemMaster item, Moment now) =>
        item.use_limit_flg <= 0 || now.IsWithin(item.start_date, item.end_date - 1L);

    /// <param name="isFriend">Whether the player has a character.</param>
    public static bool IsExchangeOpen(_SD_ExchangeShopMaster line, Moment now, Func<int, bool> isFriend) =>
        IsOnSale(line.sale_start, line.sale_end, now) && (line.trigger_chara_id == 0 || isFriend(line.trigger_chara_id));

    /// <summary>A sale opens a second after its start. One without an end has none, whatever its start says.</summary>
    private static bool IsOnSale(long start, long end, Moment now) => end == 0 || now.IsWithin(start + 1, end);
}
