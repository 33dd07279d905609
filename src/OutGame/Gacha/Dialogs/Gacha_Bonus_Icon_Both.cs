/*
 * Shows a featured friend and the reward tied to it as a pair of icons, both filled from one
 * master row.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>What comes with a featured friend, marked when the player has it.</summary>
public sealed class Gacha_Bonus_Icon_Both : Component
{
    private Icon_Reward _friend = null!;
    private Icon_Reward _reward = null!;
    private SceneObject getIcon = null!;

    public void Show(_SD_GachaPickupRewardMaster reward)
    {
        _friend.SetData(new(reward.chara_master_id, DefineEtc.ITEM_CATEGORY.CHARACTER, Count: 0));
        _reward.SetData(new(reward.master_id, (DefineEtc.ITEM_CATEGORY)reward.category_id, reward.count));
        // The mark depends on the reward's own ID being in the status, not on owning the friend.
        getIcon.IsOn = PlayerDataStore.DataStore.GachaPickupRewardStatus.ContainsKey(reward.ID);
    }
}
