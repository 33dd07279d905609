/*
 * Fills a row with a mission's text, its reward and a mark for whether it is achieved.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A mission of a quest, with its reward.</summary>
public sealed class QuestMissionRow : Component
{
    private SceneObject _achieved = null!;
    private Label _text = null!;
    private Icon_Reward _reward = null!;

    public void SetData(_SD_QuestMissionMaster mission, bool isAchieved)
    {
        _achieved.IsOn = isAchieved;
        _text.Text = DefineTexts.GetQuestMissinExplainText(mission);
        // The reward stays set for achieved missions too; reward_type is cast to the item
        // category.
        _reward.SetData(new(mission.reward_item_id, (DefineEtc.ITEM_CATEGORY)mission.reward_type, mission.reward_item_num));
    }
}
