using Orvel.Linq;

namespace Orvel.Game;

/// <summary>
/// A short list in storage that the caller lends it, on the stack or from a pool. It never grows and must not outlive
/// that storage. A copy shares the elements but counts for itself.
/// </summary>
public ref struct CapacityLockList<T>
{
    private readonly Span<T> m_span;
    private int m_count;

    public CapacityLockList(Span<T> span) => m_span = span;

    public CapacityLockList(Span<T> span, bool isClearOutSpace) : this(span, 0, isClearOutSpace)
    {
    }

    /// <param name="firstCount">So many elements of the storage are the list's first content.</param>
    /// <param name="isClearOutSpace">Whether the rest of the storage is reset.</param>
    public CapacityLockList(Span<T> span, int firstCount, bool isClearOutSpace = false)
    {
        if (firstCount < 0 || firstCount > span.Length)
            throw new ArgumentException("The storage holds fewer elements.", nameof(firstCount));
        m_span = span;
        m_count = firstCount;
        if (isClearOutSpace)
            span[firstCount..].Clear();
    }

    public readonly int Capacity => m_span.Length;

    public readonly int Count => m_count;

    public readonly bool IsEmpty => m_count == 0;

    public readonly bool IsFull => m_count == Capacity;

    public readonly ref T this[int index]
    {
        get
        {
            if (index < 0 || index >= m_count)
                throw new ArgumentException("The list has no such element.", nameof(index));
            return ref m_span[index];
        }
    }

    public static implicit operator CapacityLockList<T>(Span<T> span) => new(span);

    public readonly Span<T> AsSpan() => m_span[..m_count];

    public readonly Span<T>.Enumerator GetEnumerator() => AsSpan().GetEnumerator();

    public void Add(T item) => Insert(m_count, item);

    public void Insert(int index, T item)
    {
        if (IsFull)
            throw new InvalidOperationException("The list is full.");
        AggressiveInsert(index, item);
    }

    /// <summary>Inserts also into a full list, which then loses its last element.</summary>
    public void AggressiveInsert(int index, T item)
    {
        if (index > m_count || Capacity == 0)
            throw new InvalidOperationException("The element would stand apart from the list.");
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Capacity);
        if (!IsFull)
            m_count++;
        AsSpan().Insert(item, index);
    }

    public bool Remove(T item)
    {
        var index = IndexOf(item);
        return index >= 0 && RemoveAt(index);
    }

    public bool RemoveAt(int index)
    {
        if (index < 0 || index >= m_count)
            return false;
        m_span[(index + 1)..m_count].CopyTo(m_span[index..]);
        m_span[--m_count] = default!;
        return true;
    }

    /// <summary>Resets the whole storage.</summary>
    public void Clear()
    {
        m_span.Clear();
        m_count = 0;
    }

    public readonly bool Contains(T item) => IndexOf(item) >= 0;

    public readonly int IndexOf(T item) => AsSpan().IndexOf(element => EqualityComparer<T>.Default.Equals(element, item));

    public readonly T[] ToArray() => AsSpan().ToArray();

    public readonly TResult[] ToArray<TResult>(Func<T, TResult> castFunction)
    {
        ArgumentNullException.ThrowIfNull(castFunction);
        var results = new TResult[m_count];
        results.AsSpan().Select(AsSpan(), castFunction);
        return results;
    }

    public readonly List<T> ToList() => [.. AsSpan()];

    public readonly List<TResult> ToList<TResult>(Func<T, TResult> castFunction) => [.. ToArray(castFunction)];
}
