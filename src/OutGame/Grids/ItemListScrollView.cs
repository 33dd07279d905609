using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A list of item icons, several in a row.</summary>
public class ItemListScrollView : RowList<StackItemListScrollItem, ArraySegment<ItemIcon.ItemIconData>>
{
    private Action<ItemIcon>? _tap, _longTap;

    protected IEnumerable<ItemIcon> VisibleIcons => Rows.SelectMany(static x => x.Icons).Where(static x => x.Object.IsOn);

    public void Init(Action<ItemIcon>? tap, Action<ItemIcon>? longTap) => (_tap, _longTap) = (tap, longTap);

    /// <summary>Shows these records; ends when they are to be seen.</summary>
    /// <param name="top">The place of the row that stands at the top.</param>
    public Task SetData(IEnumerable<ItemIcon.ItemIconData> records, float top = 0) => SetData(new SegmentSlicer<ItemIcon.ItemIconData>([.. records], cellPrefab.ItemIconCount), top: top);

    protected override void Show(StackItemListScrollItem row, ArraySegment<ItemIcon.ItemIconData> records)
    {
        row.SetTaps(_tap, _longTap);
        base.Show(row, records);
    }
}
