using System.Collections;

namespace Orvel.Game;

/// <summary>
/// Lays a stretch of an array out in rows of one length, the last of which may be shorter. The rows share the array.
/// A position counts from the beginning of the stretch.
/// </summary>
public readonly struct SegmentSlicer<T> : IReadOnlyList<ArraySegment<T>>
{
    private readonly ArraySegment<T> segment;
    private readonly int m_slice;

    public SegmentSlicer(T[] array, int sliceLength) : this(new ArraySegment<T>(array), sliceLength)
    {
    }

    public SegmentSlicer(ArraySegment<T> segment, int sliceLength)
    {
        if (sliceLength < 1)
            throw new ArgumentException("A row holds at least one element.", nameof(sliceLength));
        this.segment = segment;
        m_slice = sliceLength;
        Count = (segment.Count + sliceLength - 1) / sliceLength;
    }

    /// <summary>The number of rows.</summary>
    public int Count { get; }

    public bool IsEmpty => Count == 0;

    public ArraySegment<T> this[int index]
    {
        get
        {
            ThrowIfEmpty();
            ArgumentOutOfRangeException.ThrowIfNegative(index);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Count);
            var start = index * m_slice;
            return segment.Slice(start, Math.Min(m_slice, segment.Count - start));
        }
    }

    /// <summary>An element by its row and its place there; a place beyond the row reaches into the next.</summary>
    public ref T this[int index, int segmentedIndex]
    {
        get
        {
            ThrowIfEmpty();
            var position = index * m_slice + segmentedIndex;
            ArgumentOutOfRangeException.ThrowIfNegative(position);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(position, segment.Count);
            return ref segment.Array![segment.Offset + position];
        }
    }

    /// <summary>The position of an element, or −1.</summary>
    public int SegmentIndexOf(T value) => SegmentIndexOf(element => EqualityComparer<T>.Default.Equals(element, value));

    /// <inheritdoc cref="SegmentIndexOf(T)"/>
    public int SegmentIndexOf(Predicate<T> findFunction)
    {
        ArgumentNullException.ThrowIfNull(findFunction);
        if (IsEmpty)
            return -1;
        var index = Array.FindIndex(segment.Array!, segment.Offset, segment.Count, findFunction);
        return index < 0 ? -1 : index - segment.Offset;
    }

    /// <summary>The row of an element, or −1.</summary>
    public int SliceIndexOf(T value) => IndexOf(value).Slice;

    /// <inheritdoc cref="SliceIndexOf(T)"/>
    public int SliceIndexOf(Predicate<T> findFunction) => IndexOf(findFunction).Slice;

    /// <summary>The row of an element and its place there, or −1 for both.</summary>
    public (int Slice, int Place) IndexOf(T value) => Split(SegmentIndexOf(value));

    /// <inheritdoc cref="IndexOf(T)"/>
    public (int Slice, int Place) IndexOf(Predicate<T> findFunction) => Split(SegmentIndexOf(findFunction));

    public IEnumerator<ArraySegment<T>> GetEnumerator()
    {
        for (var i = 0; i < Count; i++)
            yield return this[i];
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private (int Slice, int Place) Split(int position) => position < 0 ? (-1, -1) : (position / m_slice, position % m_slice);

    private void ThrowIfEmpty()
    {
        if (IsEmpty)
            throw new InvalidOperationException("There are no rows.");
    }
}
