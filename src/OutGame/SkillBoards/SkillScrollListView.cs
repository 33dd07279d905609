using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Everything that a character gains from the skill board, or would gain. A row is as high as its explanation is long.</summary>
public sealed class SkillScrollListView : RowList<SkillScrollListItem, ViewPieceData>
{
    protected override float HeightOf(ViewPieceData skill) => cellPrefab.HeightOf(skill);

    protected override void Show(SkillScrollListItem row, ViewPieceData skill)
    {
        row.Object.Rectangle!.Size = row.Object.Rectangle.Size with { Y = HeightOf(skill) };
        base.Show(row, skill);
    }
}
