using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>All quest areas, on three pages.</summary>
public sealed class OutGame_QuestArea : MenuBasePlus
{
    /// <summary>None where the quest or its area is unknown.</summary>
    public static QuestAreaData? GetQuestAreaDataFromQuestID(int questId) =>
        MasterDataStore.Instance.GetQuestData(questId) is { } quest ? GetQuestAreaData(quest.quest_area_id) : null;

    /// <inheritdoc cref="GetQuestAreaDataFromQuestID"/>
    public static QuestAreaData? GetQuestAreaData(int areaId) =>
        SessionData.Instance.quest_Models.TryGetValue(areaId, out var bank) ? new QuestAreaData(bank) : null;

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData());
        MenuController.Instance.EndLoading(this);
    }
}
