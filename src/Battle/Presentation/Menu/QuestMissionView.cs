using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>A mission of the quest: what it asks for, and what it gives.</summary>
public abstract class QuestMissionView : Component
{
    private readonly Label _count = null!;
    private readonly Icon_Reward _reward = null!;

    protected Label _text = null!;

    protected bool HasReward => _reward.Object.IsOn;

    /// <returns>Whether the quest has such a mission.</returns>
    protected bool ShowMission(OrvelBattleMain battle, int place)
    {
        var mission = battle.modelData.GetQuestMission(place);
        _text.Text = mission == null ? "" : DefineTexts.GetQuestMissinExplainText(mission);
        _reward.Object.IsOn = mission is { reward_item_id: not 0 };
        _count.Text = HasReward ? DefineTexts.Gat_ResultDropNumText(mission!.reward_item_num) : "";
        if (HasReward)
            _reward.SetData(new Icon_Reward.Data(mission!.reward_item_id, (ITEM_CATEGORY)mission.reward_type, mission.reward_item_num));
        return mission != null;
    }
}
