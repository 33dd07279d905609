using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A list of any length: a few rows show all records. Each list is a class, mostly without content, as prefabs need a name for
/// it: <c>class GoodsList : RowList&lt;GoodsRow, Goods&gt;;</c>
/// </summary>
public abstract class RowList<TRow, TRecord> : Component, IIStaticScrollViewInvokeCancelController where TRow : Row<TRecord>
{
    private readonly SceneObject? nothing;

    private ExtendsScrollView? scrollView;
    private Routine? _filling;
    private Action<TRecord>? _chosen;

    public IReadOnlyList<TRecord> Records { get; private set; } = [];

    /// <summary>The place of the record that stands at the top now; a fraction when it is partly out of sight.</summary>
    public float TopIndex => scrollView?.GetTopIndex ?? 0;

    /// <summary>The rows that are in use, from the first one in sight on.</summary>
    public IEnumerable<TRow> Rows => (scrollView?.Cells ?? []).Select(static x => (TRow)x.cell).Where(static x => x.Object.IsOn);

    /// <summary>What all rows are copies of.</summary>
    protected TRow cellPrefab { get; private set; } = null!;

    int IStaticScrollViewController.StaticScrollViewCellCount => Records.Count;

    bool IIStaticScrollViewInvokeCancelController.NeedCancelAction => true;

    /// <summary>Shows these records from the first one on; ends when they are to be seen.</summary>
    /// <param name="chosen">Called with the record whose row the player chooses.</param>
    /// <param name="top">The place of the record that stands at the top, as far as that is possible.</param>
    public async Task SetData(IEnumerable<TRecord> records, Action<TRecord>? chosen = null, float top = 0)
    {
        (Records, _chosen) = ([.. records], chosen);
        nothing?.IsOn = Records.Count == 0;
        if (scrollView is { IsSetUp: true })
            scrollView.Reload();
        if (_filling is not { IsOver: true })
            await Delay.Until(() => _filling is { IsOver: true }, EndToken);
        scrollView!.SetFocusIndexByTop(top);
    }

    /// <summary>Shows the same records as they are now, where the list stands.</summary>
    public void Refresh() => scrollView?.Refresh();

    /// <summary>Shows other records where the list stands.</summary>
    public void Refresh(IEnumerable<TRecord> records)
    {
        Records = [.. records];
        nothing?.IsOn = Records.Count == 0;
        Refresh();
    }

    float IStaticScrollViewController.HeightOf(int index) => HeightOf(Records[index]);

    ScrollViewItemBase IStaticScrollViewController.InitCell() => cellPrefab.Copy();

    void IStaticScrollViewController.UpdateCell(int index, ScrollViewItemBase cell) => Show((TRow)cell, Records[index]);

    IEnumerator<IInvokeCancel_Scrollment> IEnumerable<IInvokeCancel_Scrollment>.GetEnumerator() => scrollView!.GetCancelInvokeInstances();

    IEnumerator IEnumerable.GetEnumerator() => scrollView!.GetCancelInvokeInstances();

    /// <summary>For lists that tell their rows more than the record.</summary>
    protected virtual void Show(TRow row, TRecord record) => row.SetData(record, _chosen);

    /// <summary>For rows that differ: their view has "_layout VerticalEx2".</summary>
    protected virtual float HeightOf(TRecord record) => 0;

    protected override void OnFirstFrame()
    {
        scrollView ??= this.Get<ExtendsScrollView>() ?? throw new InvalidOperationException($"{this} needs an ExtendsScrollView on the same object.");
        _filling = scrollView.Setup(this, cellPrefab.Object.Rectangle!.Size.Y);
    }
}
