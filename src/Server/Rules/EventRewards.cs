using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The rewards for the points of an event.</summary>
static class EventRewards
{
    /// <summary>Gives what is reached, open and not yet received; any other reward is passed over.</summary>
    public static GetEventRewardResult Get(Account account, GetEventRewardRequest request)
    {
        var items = new ValueList<Item>();
        var received = account.Events.player_event_cumulative_reward_statuses;
        foreach (var id in request.event_ids)
        {
            if (received.Contains(id)
                || account.Masters.Table<_SD_EventCumulativeRewardMaster>().Find(id) is not { } reward
                || account.Masters.Table<_SD_EventMaster>().Find(reward.event_id) is not { } held
                || !MasterTables.IsEventNotClosed(held, account.Now)
                || account.Held(held.event_point_id) < reward.required_point)
                continue;
            received.Set(new PlayerEventCumulativeRewardStatus(id));
            items.AddRange(account.Grant(reward.item_category, reward.item_id, reward.item_num));
        }
        return new GetEventRewardResult(items);
    }
}
