using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Mileage: what gachas bring beside friends. Most of it is worth something in a shop of its own, some only with an event.</summary>
public static class EventMileage
{
    /// <summary>Whether an item is mileage and still good for something.</summary>
    public static bool IsOfUse(int itemId)
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        return IsMileage(itemId) && MasterDataStore.Instance.GetItemData(itemId) is { } item && (item.end_date == 0 || now.IsWithin(item.start_date, item.end_date));
    }

    public static bool IsMileage(int itemId) => itemId != 0 && MasterDataStore.Instance.GetItemData(itemId) is { item_type: itemmaster_item_type_DEF.GMILEAGE_P };
}
