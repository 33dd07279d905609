using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The quests of one area.</summary>
public abstract class QuestList_Base : MenuBasePlus
{
    protected ToInGame toInGame { get; private set; } = new();

    public static QuestData GetQuestData(QuestAreaData area, _SD_QuestMaster quest, int stamina) =>
        new(area.model.ID == quest.quest_area_id && Array.Find(area.Bank.Quests, model => model.ID == quest.ID) is { } known ? known : new QuestModel(quest), stamina);

    /// <param name="record">With the area whose quests are to be shown.</param>
    /// <param name="isFirstClear">The player comes from the first time that he has won the quest of the record.</param>
    /// <param name="isAfterQuest">He comes from having won it.</param>
    public virtual void SetData(ToInGame record, bool isFirstClear, bool isAfterQuest)
    {
        toInGame = record;
        MenuController.Instance.EndLoading(this);
    }
}
