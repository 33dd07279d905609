using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests of a list, one below the other.</summary>
public sealed class QuestList_ScrollView : RowList<QuestList_ScrollItem, QuestData>
{
    public void UpDateStamina(int stamina)
    {
        foreach (var quest in Records)
            quest.UpdateNowStamina(stamina);
        foreach (var row in Rows)
            row.UpDateCost();
    }
}
