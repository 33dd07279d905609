using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// The buttons above a list: which way it runs, by what it is sorted, what it shows. It remembers the player's choice between
/// runs; the list asks the record for what to show.
/// </summary>
public abstract class SortFilterControl<TRecord, TItem, TDialog> : Component
    where TRecord : Sort_And_FilterDataBase<TRecord, TItem>, ISortChoice, new()
    where TDialog : Dialog_SortFilterBase<TRecord, TItem>
{
    private AscendingButton m_upDownButton = null!;
    private SortButton m_sortButton = null!;
    private FilterButton m_filterButton = null!;
    private IApprover? _approver;
    private IReadOnlyCollection<TItem> _items = [];
    private Action<TRecord>? _callback;

    public TRecord CurrentSortFilterData { get; private set; } = new();

    /// <summary>Whether the next run finds the direction as the player has left it.</summary>
    protected virtual bool KeepsDirection => true;

    /// <param name="approver">Refuses changes while the screen is busy; an open dialog keeps it so.</param>
    /// <param name="callback">Called now and after each change.</param>
    public void Init(IApprover? approver, IReadOnlyCollection<TItem> items, Action<TRecord> callback)
    {
        (_approver, _callback, CurrentSortFilterData) = (approver, callback, Sort_And_FilterDataBase<TRecord, TItem>.Load());
        m_filterButton.Button.IsInteractable = CanFilter;
        SetItems(items);
    }

    /// <summary>The list has got others to choose from.</summary>
    public void SetItems(IReadOnlyCollection<TItem> items)
    {
        _items = items;
        TellChange();
    }

    protected virtual bool CanFilter => CurrentSortFilterData.AllFilters.Length > 0;

    protected virtual bool IsFilter() => CurrentSortFilterData.IsFilter();

    protected virtual void SetUpDialog(TDialog dialog)
    {
    }

    protected override void OnCreated()
    {
        m_upDownButton = this.Below<AscendingButton>()!;
        m_sortButton = this.Below<SortButton>()!;
        m_filterButton = this.Below<FilterButton>()!;
        m_upDownButton.Button.Clicked.Add(SwitchSortUpDown);
        m_sortButton.Button.Clicked.Add(() => OpenDialog(isSort: true).Forget(this));
        m_filterButton.Button.Clicked.Add(() => OpenDialog(isSort: false).Forget(this));
    }

    private void SwitchSortUpDown()
    {
        if (!_approver.IsApproval())
            return;
        CurrentSortFilterData.isUp = !CurrentSortFilterData.isUp;
        TellChange();
        if (KeepsDirection)
            CurrentSortFilterData.Save();
    }

    private async Task OpenDialog(bool isSort)
    {
        if (!_approver.TryCreateDialogByApproval<TDialog>(out var creation) || await creation is not { } dialog)
            return;
        _approver.HoldUntilGone(dialog);
        dialog.Init();
        dialog.SetFilterData(CurrentSortFilterData, Take, _items, isSort);
        SetUpDialog(dialog);
        dialog.Show();
    }

    private void Take(TRecord? choice)
    {
        if (choice == null)
            return;
        CurrentSortFilterData = choice;
        TellChange();
        choice.Save();
    }

    private void TellChange()
    {
        m_upDownButton.SetStatus(CurrentSortFilterData.isUp);
        m_sortButton.SetStatus(CurrentSortFilterData.GetViewSortLabelName());
        m_filterButton.SetStatus(IsFilter());
        _callback?.Invoke(CurrentSortFilterData);
    }
}
