using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A quest area with its quests.</summary>
public sealed record QuestDataBank(QuestAreaModel Area, QuestModel[] Quests)
{
    /// <summary>Makes them for the session. A quest without its area is left out.</summary>
    public static void CreateAllQuestModelData()
    {
        var masters = MasterDataStore.Instance;
        var quests = masters.GetAllQuestData().ToLookup(static quest => quest.quest_area_id);
        SessionData.Instance.quest_Models = masters.GetAllQuestAreaData()
            .ToDictionary(static area => area.ID, area => new QuestDataBank(new QuestAreaModel(area), [.. quests[area.ID].Select(static quest => new QuestModel(quest))]));
    }
}
