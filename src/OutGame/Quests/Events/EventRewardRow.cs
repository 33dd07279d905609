/*
 * Fills one row of the reward list with the points it takes, the reward and whether the player has
 * it.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What the player gets for a number of an event's points.</summary>
public sealed class EventRewardRow : Row<_SD_EventCumulativeRewardMaster>
{
    private Label _points = null!, _name = null!, _count = null!;
    private Icon_Reward _reward = null!;
    private SceneObject _received = null!;

    protected override void Show(_SD_EventCumulativeRewardMaster reward)
    {
        // The icon's data gets a count of 0; the number goes to the label _count, 1000 as "x
        // 1,000".
        var item = new Icon_Reward.Data(reward.item_id, (DefineEtc.ITEM_CATEGORY)reward.item_category, Count: 0);
        _reward.SetData(item);
        (_points.Text, _name.Text, _count.Text) = ($"{reward.required_point:N0}pt", item.Name, $"x {reward.item_num:N0}");
        // A reward without an entry yields false, which keeps the mark off.
        _received.IsOn = PlayerDataStore.DataStore.EventCumulativeRewardStatus.GetValueOrDefault(reward.ID);
    }
}
