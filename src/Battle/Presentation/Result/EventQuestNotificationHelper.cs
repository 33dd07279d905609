using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Remembers the points of an event before a battle, and finds the rewards that they have reached since.</summary>
public sealed class EventQuestNotificationHelper
{
    private _SD_EventMaster? _event;
    private int _pointsBefore;

    private int Points => _event == null ? 0 : PlayerDataStore.DataStore.Items.Count(_event.event_point_id, 0);

    /// <param name="eventId">The event that the battle collects points for.</param>
    public void Initialize(int? eventId)
    {
        _event = eventId is { } id and not 0 ? MasterDataStore.Instance.GetEventMaster(id) : null;
        _pointsBefore = Points;
    }

    /// <summary>The best of them, and how many there are; none without any.</summary>
    public (_SD_EventCumulativeRewardMaster Best, int Count)? FindReached()
    {
        if (_event == null)
            return null;
        var points = Points;
        var reached = (MasterDataStore.Instance.GetEventCumulativeRewardData_FromEventID(_event.ID) ?? [])
            .Where(x => x.required_point > _pointsBefore && x.required_point <= points)
            .OrderBy(static x => x.required_point)
            .ToArray();
        return ChooseBest(reached) is { item_num: > 0 } best ? (best, reached.Length) : null;
    }

    /// <summary>The last of those that none before surpasses.</summary>
    public static _SD_EventCumulativeRewardMaster? ChooseBest(IEnumerable<_SD_EventCumulativeRewardMaster> rewards) =>
        rewards.Aggregate(default(_SD_EventCumulativeRewardMaster), static (best, next) => TakesOver(next, best) ? next : best);

    /// <summary>Characters go first, then their souls. An item must keep up with the one before in kind and rarity.</summary>
    private static bool TakesOver(_SD_EventCumulativeRewardMaster next, _SD_EventCumulativeRewardMaster? best)
    {
        if (best != null && RankOf(next) != RankOf(best))
            return RankOf(next) > RankOf(best);
        if ((ITEM_CATEGORY)next.item_category != ITEM_CATEGORY.ITEM)
            return true;
        var item = ItemOf(next);
        return item != null && (ItemOf(best) is not { } other || RankOf(item) >= RankOf(other) && item.rarity >= other.rarity);
    }

    private static _SD_ItemMaster? ItemOf(_SD_EventCumulativeRewardMaster? reward) =>
        reward is { item_category: (int)ITEM_CATEGORY.ITEM } ? MasterDataStore.Instance.GetItemData(reward.item_id) : null;

    private static int RankOf(_SD_EventCumulativeRewardMaster reward) => (ITEM_CATEGORY)reward.item_category switch
    {
        ITEM_CATEGORY.CHARACTER => 2,
        ITEM_CATEGORY.SOUL => 1,
        _ => 0,
    };

    private static int RankOf(_SD_ItemMaster item) => item.item_type switch
    {
        itemmaster_item_type_DEF.REAL_MONEY => 4,
        itemmaster_item_type_DEF.TICKET => 3,
        itemmaster_item_type_DEF.EVENT_ITEM => 2,
        itemmaster_item_type_DEF.EXP or itemmaster_item_type_DEF.MATERIAL_C or itemmaster_item_type_DEF.MATERIAL_E => 1,
        _ => 0,
    };
}
