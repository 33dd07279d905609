using MessagePack;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// How a list is sorted and what it shows. The player's choice is kept between runs; what a damaged file says wrongly goes
/// back to what it was at first.
/// </summary>
public abstract class Sort_And_FilterDataBase<TSelf, TItem> : SaveDataBase
    where TSelf : Sort_And_FilterDataBase<TSelf, TItem>, ISortChoice, new()
{
    /// <summary>
    /// The values that the player has chosen, a number for each group of them, with a bit for each value. What they do is for
    /// the list to say; 0 is the choice at first.
    /// </summary>
    protected internal virtual int[] Filters { get => []; set { } }

    /// <summary>All values of each group.</summary>
    protected internal virtual int[] AllFilters => [];

    /// <summary>Chosen values disappear from the list; otherwise only they stay.</summary>
    protected internal virtual bool FiltersHide => false;

    protected abstract string FileName { get; }

    protected abstract SortKey<TItem>[] Keys { get; }

    /// <summary>Decide one after the other between items that the key puts level.</summary>
    protected abstract Comparison<TItem>[] Ties { get; }

    private TSelf Self => (TSelf)this;

    private SortKey<TItem> Key => Keys[Self.sortType];

    public static TSelf Load()
    {
        var first = new TSelf();
        var record = new SaveFile<TSelf>(first.FileName).Load() ?? first;
        record.SetFormat();
        return record;
    }

    public void Save() => new SaveFile<TSelf>(FileName).Save(Self);

    public TSelf GetCopy() => (TSelf)MemberwiseClone();

    public bool IsSameChoice(TSelf other) => MessagePackSerializer.Serialize(Self).AsSpan().SequenceEqual(MessagePackSerializer.Serialize(other));

    public virtual void SetSortDefault() => (Self.sortType, Self.isUp) = (0, new TSelf().isUp);

    public void SetFilterDefault() => Filters = new int[AllFilters.Length];

    public string GetViewSortLabelName() => Key.Label;

    /// <summary>Whether anything may be missing from the list. Hiding everything hides nothing.</summary>
    public bool IsFilter() => Filters.Any(static x => x != 0) && !(FiltersHide && Filters.SequenceEqual(AllFilters));

    /// <summary>What the list shows, in its order.</summary>
    /// <param name="first">Decides before the player's key does, whichever way the order runs.</param>
    public TItem[] SortFilter(IEnumerable<TItem> items, Comparison<TItem>? first = null) =>
        [.. items.Where(IsShown).Order(Comparer<TItem>.Create(GetSortComparison(first)))];

    public virtual bool IsShown(TItem item) => true;

    public Comparison<TItem> GetSortComparison(Comparison<TItem>? first = null) => (x, y) =>
        first?.Invoke(x, y) is { } order and not 0 ? order : Self.isUp ? CompareRising(x, y) : CompareRising(y, x);

    protected virtual void SetFilterFormat()
    {
        if (Filters.Zip(AllFilters).Any(static x => (x.First & ~x.Second) != 0))
            SetFilterDefault();
    }

    protected static Comparison<TItem> By<TValue>(Func<TItem, TValue> value) where TValue : IComparable<TValue> => (x, y) => value(x).CompareTo(value(y));

    protected static bool Has(int flags, int value) => (flags >> value & 1) != 0;

    private void SetFormat()
    {
        if (Self.sortType < 0 || Self.sortType >= Keys.Length)
            SetSortDefault();
        SetFilterFormat();
    }

    private int CompareRising(TItem x, TItem y)
    {
        var order = Key.Rising(x, y);
        for (var i = 0; order == 0 && i < Ties.Length; i++)
            order = Ties[i](x, y);
        return order;
    }
}
