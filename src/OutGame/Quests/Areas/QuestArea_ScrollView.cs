using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The areas of a page, one below the other.</summary>
public sealed class QuestArea_ScrollView : Component, IStaticScrollViewController
{
    private QuestArea_ScrollItem cellPrefab = null!;
    private ExtendsScrollView scrollView = null!;

    private QuestAreaData[] _areas = [];
    private Action<QuestAreaData> _tap = static _ => { };

    public int StaticScrollViewCellCount => _areas.Length;

    /// <summary>Shows these areas; ends when they are to be seen.</summary>
    /// <param name="focus">The one that stands at the top, as far as that is possible.</param>
    public async Task SetData(QuestAreaData[] areas, Action<QuestAreaData> tap, int focus)
    {
        (_areas, _tap) = (areas, tap);
        var filling = scrollView.Setup(this, cellPrefab.Object.Rectangle!.Size.Y);
        await Delay.Until(() => filling.IsOver, EndToken);
        scrollView.SetFocusIndexByTop(focus);
    }

    /// <summary>Shows that an area is new.</summary>
    public void Celebrate(int areaId)
    {
        foreach (var cell in scrollView.Cells.Select(static x => (QuestArea_ScrollItem)x.cell))
            if (cell.Object.IsOn && cell.myData?.model.ID == areaId)
                cell.Celebrate();
    }

    public ScrollViewItemBase InitCell() => cellPrefab.Copy();

    public void UpdateCell(int index, ScrollViewItemBase cell) => ((QuestArea_ScrollItem)cell).SetData(_areas[index], _tap);
}
