using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A list of item icons, several in a row.</summary>
public class ItemListScrollView : Component, IIStaticScrollViewInvokeCancelController
{
    private StackItemListScrollItem cellPrefab = null!;
    private ExtendsScrollView? scrollView;
    private ItemIcon.ItemIconData[] _mydatas = [];
    private Action<ItemIcon>? _tap;
    private Action<ItemIcon>? _longTap;

    public int StaticScrollViewCellCount => (_mydatas.Length + cellPrefab.ItemIconCount - 1) / cellPrefab.ItemIconCount;

    public bool NeedCancelAction => true;

    protected IEnumerable<ItemIcon> VisibleIcons =>
        (scrollView?.Cells ?? []).Where(static x => x.cell.Object.IsOn).SelectMany(static x => ((StackItemListScrollItem)x.cell).Icons).Where(static x => x.Object.IsOn);

    public void Init(Action<ItemIcon>? tap, Action<ItemIcon>? longTap) => (_tap, _longTap) = (tap, longTap);

    /// <summary>Shows these records, from the top; over when they are to be seen.</summary>
    public Routine SetData(ItemIcon.ItemIconData[] records)
    {
        _mydatas = records;
        return Start(Fill());
    }

    public void Reload() => scrollView?.Reload();

    public ScrollViewItemBase InitCell() => cellPrefab.Copy();

    public virtual void UpdateCell(int index, ScrollViewItemBase cell)
    {
        var row = (StackItemListScrollItem)cell;
        var first = index * row.ItemIconCount;
        row.SetData(_tap, _longTap, new ArraySegment<ItemIcon.ItemIconData>(_mydatas, first, Math.Min(row.ItemIconCount, _mydatas.Length - first)));
    }

    public IEnumerator<IInvokeCancel_Scrollment> GetEnumerator() => scrollView!.GetCancelInvokeInstances();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private IEnumerator Fill()
    {
        if (scrollView != null)
        {
            scrollView.Reload();
            yield break;
        }
        scrollView = this.Get<ExtendsScrollView>()!;
        yield return scrollView.Setup(this, cellPrefab.Object.Rectangle!.Size.Y);
    }
}
