/*
 * Fills one row of the reward list: the number of draws required, the item with its name and
 * amount, and a mark if the player has it.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What the player gets for a number of draws.</summary>
public sealed class GachaBonusItemList_ScrollItem : Row<_SD_GachaRollRewardMaster>
{
    private Label stepCountText = null!;
    private Icon_Reward itemIcon = null!;
    private Label itemNameText = null!;
    private Label countText = null!;
    private SceneObject imageGetIcon = null!;

    protected override void Show(_SD_GachaRollRewardMaster reward)
    {
        // Count is 0 because countText shows the amount; the same data also supplies the item's
        // name.
        var item = new Icon_Reward.Data(reward.master_id, (DefineEtc.ITEM_CATEGORY)reward.category_id, Count: 0);
        itemIcon.SetData(item);
        (stepCountText.Text, itemNameText.Text, countText.Text) = ($"{reward.required_roll_count}回", item.Name, $"x {reward.count}");
        imageGetIcon.IsOn = PlayerDataStore.DataStore.GachaRollRewardStatus.ContainsKey(reward.ID);
    }
}
