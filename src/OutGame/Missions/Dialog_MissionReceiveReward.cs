using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The reward of one mission. A tap on it tells more; who agrees wants to know what else has come.</summary>
[Screen(DefineOutGameUI.DIALOG_MISSION_RECEIVE_REWARD)]
public sealed class Dialog_MissionReceiveReward : Dialog_Question
{
    private Icon_Reward itemIcon = null!;
    private Label text_MissionTitle = null!;
    private Label text_ItemName = null!;
    private Label text_ItemNum = null!;

    public void SetData(MissionData mission)
    {
        itemIcon.SetData(new(mission.RewardID, (DefineEtc.ITEM_CATEGORY)mission.RewardType, mission.RewardNum));
        text_MissionTitle.Text = mission.MissionName;
        text_ItemName.Text = mission.ItemIconData.itemName ?? "";
        text_ItemNum.Text = $"x{mission.RewardNum:#,0}";
    }
}
