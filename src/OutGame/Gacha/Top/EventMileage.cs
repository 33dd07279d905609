using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Mileage that only an event takes.</summary>
public static class EventMileage
{
    /// <summary>Whether an item is such mileage and still good for something.</summary>
    public static bool IsEvent(int itemId)
    {
        Moment now = ServerClock.Instance.GetNowUnixSeconds();
        return IsMileage(itemId) && MasterDataStore.Instance.GetItemData(itemId) is { } item && now.IsWithin(item.start_date, item.end_date);
    }

    public static bool IsMileage(int itemId) => itemId != 0 && MasterDataStore.Instance.GetItemData(itemId) is { item_type: itemmaster_item_type_DEF.GMILEAGE_P };
}
