using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// Lets the player choose how a list is sorted and what it shows, and tells at once how much would be left. It works on a copy;
/// the list hears of it only when the player has decided.
/// </summary>
public abstract class Dialog_SortFilterBase<TRecord, TItem> : Dialogbase
    where TRecord : Sort_And_FilterDataBase<TRecord, TItem>, ISortChoice, new()
{
    private ChipGroup[] _filters = [];
    private TRecord _before = null!;
    private Action<TRecord?>? _callback;
    private IReadOnlyCollection<TItem> _items = [];

    protected SortFilterFrame Frame { get; private set; } = null!;

    /// <summary>The copy on which the player works.</summary>
    protected TRecord Choice { get; private set; } = null!;

    /// <param name="callback">Hears the new choice, or nothing when the player leaves everything as it was.</param>
    /// <param name="items">What the list could show.</param>
    /// <param name="isSort">Begins with the keys, not with the filters.</param>
    public void SetFilterData(TRecord record, Action<TRecord?>? callback, IReadOnlyCollection<TItem> items, bool isSort)
    {
        (_before, Choice, _callback, _items) = (record, record.GetCopy(), callback, items);
        Frame.ShowPage(isSort);
        ShowChoice();
    }

    public override void BackKey() => Answer(null);

    protected override void OnCreated()
    {
        base.OnCreated();
        Frame = this.Get<SortFilterFrame>()!;
        _filters = Frame.Filters;
        foreach (var chips in _filters.Append(Frame.Keys))
            chips.Changed.Add(TakeChoice);
        Frame.Reset.Clicked.Add(Reset);
        Frame.Cancel.Clicked.Add(BackKey);
        Frame.Decide.Clicked.Add(() => Answer(Choice));
    }

    /// <summary>Takes over what the player has touched.</summary>
    protected virtual void ReadChoice()
    {
        Choice.sortType = Frame.Keys.Number;
        Choice.Filters = [.. _filters.Select(static x => x.Bits).Zip(Choice.AllFilters, Turned)];
    }

    protected virtual void ShowChoice()
    {
        Frame.Keys.Number = Choice.sortType;
        foreach (var (filter, bits) in _filters.Zip(Choice.Filters.Zip(Choice.AllFilters, Turned)))
            filter.Bits = bits;
        Frame.ShowCounts(_items.Count(Choice.IsShown), _items.Count);
        Frame.Decide.IsInteractable = !Choice.IsSameChoice(_before);
    }

    protected void TakeChoice()
    {
        ReadChoice();
        ShowChoice();
    }

    /// <summary>A chip that is lit always stands for something that the list shows.</summary>
    private int Turned(int bits, int all) => Choice.FiltersHide ? all & ~bits : bits;

    private void Reset()
    {
        Choice.SetFilterDefault();
        ShowChoice();
    }

    private void Answer(TRecord? choice)
    {
        var callback = _callback;
        _callback = null;
        callback?.Invoke(choice);
        Hide();
    }
}
