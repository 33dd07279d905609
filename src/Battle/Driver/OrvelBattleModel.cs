using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The records of the quest that is played.</summary>
public sealed class OrvelBattleModel
{
    public _SD_QuestMaster? QuestData { get; set; }
    public _SD_QuestOpeningTextMaster? QuestOpeningTextData { get; set; }
    public _SD_StageMaster? StageData { get; set; }

    /// <summary>The mission in this place of the quest, if it has one.</summary>
    public _SD_QuestMissionMaster? GetQuestMission(int count) =>
        QuestData is { quest_mission_id: { } ids } && count < ids.Length && ids[count] != 0 ? MasterDataStore.Instance.GetQuestMissionData(ids[count]) : null;
}
