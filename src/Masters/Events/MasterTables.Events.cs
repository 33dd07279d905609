namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_EventMaster? GetEventMaster(int id) => Find<_SD_EventMaster>(id);

    public _SD_EventMaster[] GetAllEventMaster() => Table<_SD_EventMaster>().ToArray();

    public _SD_EventBannerMaster[] GetAllEventBanner() => Table<_SD_EventBannerMaster>().ToArray();

    public _SD_EventButtonPromotionMaster[] GetAllEventButtonPromotion() => Table<_SD_EventButtonPromotionMaster>().ToArray();

    /// <summary>The rewards of an event in the order in which they are reached.</summary>
    public _SD_EventCumulativeRewardMaster[] GetEventCumulativeRewardData_FromEventID(int event_id)
    {
        var rewards = Table<_SD_EventCumulativeRewardMaster>().Where(reward => reward.event_id == event_id);
        Array.Sort(rewards, (a, b) => a.required_point.CompareTo(b.required_point));
        return OrMissAll(rewards, event_id);
    }

    public _SD_EventCumulativeRewardMaster[] GetAllEventCumulativeReward() => Table<_SD_EventCumulativeRewardMaster>().ToArray();

    public _SD_EventShopGroupMaster? GetEventShopGroupData(int id) => Find<_SD_EventShopGroupMaster>(id);

    public _SD_EventShopGroupMaster[] GetAllEventShopGroup() => Table<_SD_EventShopGroupMaster>().ToArray();

    public _SD_EventShopMaster[] GetAllEventShopMaster() => Table<_SD_EventShopMaster>().ToArray();

    /// <summary>The shop lines of every event that is not yet closed; a shop of two events is listed for each.</summary>
    public _SD_EventShopMaster[] GetEventShopsOfOpenEvents(Moment now)
    {
        var open = Table<_SD_EventMaster>().Where(row => IsEventNotClosed(row, now));
        return
        [
            .. from line in GetAllEventShopMaster()
               from row in open
               where line.event_shop_group_id == row.event_shop_group_master_id
               select line,
        ];
    }

    /// <summary>Whether the quests of an event can be played; id 0 stands for no event.</summary>
    public bool IsEventRunning(int eventId, Moment now) =>
        eventId == 0
        || (GetEventMaster(eventId) is { } row && (row.start_date == 0 || now.IsWithin(row.start_date, row.end_date)));

    /// <summary>Whether the shop and the rewards of an event are still there, which outlast its quests.</summary>
    public static bool IsEventNotClosed(_SD_EventMaster row, Moment now) =>
        now.IsWithin(row.start_date, row.close_date == 0 ? long.MaxValue : row.close_date);

    public static bool IsEventShopOpen(_SD_EventShopGroupMaster group, Moment now) => IsOnSale(group.start_at, group.close_at, now);
}
