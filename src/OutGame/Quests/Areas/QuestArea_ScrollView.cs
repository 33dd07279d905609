using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The areas of a page, one below the other.</summary>
public sealed class QuestArea_ScrollView : RowList<QuestArea_ScrollItem, QuestAreaData>
{
    /// <summary>Shows that an area is new.</summary>
    public void Celebrate(int areaId) => Rows.FirstOrDefault(row => row.Record.model.ID == areaId)?.Celebrate();
}
