using System.Collections;
using System.Numerics;

namespace Orvel.Game;

/// <summary>
/// A list whose ends meet and which can be turned: index 0 is always the current element, 1 the next, −1 the one before,
/// and any other number goes round. Turning moves no element. While somebody enumerates it, it can be neither changed
/// nor turned.
/// </summary>
public partial class LoopCollection<T> : IList<T>
{
    public const int MaxCapacy = 4096;

    private readonly List<T> m_array;
    private int m_index;
    private int m_enuCount;

    public LoopCollection() : this(8)
    {
    }

    public LoopCollection(int capacy)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacy);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(capacy, MaxCapacy);
        m_array = new List<T>(CapasyHelper(capacy));
    }

    /// <summary>Takes over the elements of a sequence, and the current one too if that is a ring itself.</summary>
    public LoopCollection(IEnumerable<T> values)
    {
        ArgumentNullException.ThrowIfNull(values);
        if (values is IList<T> list)
            ArgumentOutOfRangeException.ThrowIfGreaterThan(list.Count, MaxCapacy, nameof(values));

        var elements = values is LoopCollection<T> ring ? ring.m_array : [.. values.Take(MaxCapacy)];
        m_array = new List<T>(CapasyHelper(elements.Count));
        m_array.AddRange(elements);
        m_index = (values as LoopCollection<T>)?.m_index ?? 0;
    }

    public int Count => m_array.Count;

    /// <summary>Whether somebody enumerates the ring.</summary>
    public bool IsReadOnly => Volatile.Read(ref m_enuCount) > 0;

    public T Current => this[0];

    public T this[int index]
    {
        get => m_array[SlotOf(index)];
        set
        {
            ThrowIfReadOnly();
            m_array[SlotOf(index)] = value;
        }
    }

    /// <summary>Makes the element at an index the current one.</summary>
    /// <returns>False for an empty ring, or one that somebody enumerates.</returns>
    public bool MoveNext(int scale = 1)
    {
        if (Count == 0 || IsReadOnly)
            return false;
        m_index = SlotOf(scale);
        return true;
    }

    public bool MoveBack(int scale = 1) => MoveNext(-scale);

    /// <summary>Makes an element the current one, if the ring has it.</summary>
    public bool MoveNext(T item) => IndexOf(item) is >= 0 and var index && MoveNext(scale: index);

    public void Add(T item) => Insert(Count, item);

    /// <summary>The new element becomes the current one.</summary>
    public void InsertFirst(T item) => Insert(0, item);

    public void InsertLast(T item) => Insert(Count, item);

    public void Insert(int index, T item)
    {
        ThrowIfReadOnly();
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(index, Count);
        if (Count == MaxCapacy)
            throw new OverflowException("overflow max capacy");

        var slot = m_index + index;
        if (slot > Count)
        {
            slot -= Count;
            m_index++;
        }
        m_array.Insert(slot, item);
    }

    public bool Remove(T item)
    {
        ThrowIfReadOnly();
        var index = IndexOf(item);
        if (index < 0)
            return false;
        RemoveAt(index);
        return true;
    }

    /// <summary>After the current element is removed, the next one is current.</summary>
    public void RemoveAt(int index)
    {
        ThrowIfReadOnly();
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Count);
        var slot = SlotOf(index);
        m_array.RemoveAt(slot);
        if (slot < m_index)
            m_index--;
        if (m_index == Count)
            m_index = 0;
    }

    public void Clear()
    {
        ThrowIfReadOnly();
        m_array.Clear();
        m_index = 0;
    }

    /// <summary>Swaps two elements; allowed at any time.</summary>
    public void Exchange(int indexA, int indexB)
    {
        if (Count == 0)
            return;
        var (a, b) = (SlotOf(indexA), SlotOf(indexB));
        (m_array[a], m_array[b]) = (m_array[b], m_array[a]);
    }

    /// <inheritdoc cref="Exchange(int, int)"/>
    public void Exchange(T item, int index)
    {
        if (IndexOf(item) is >= 0 and var found)
            Exchange(found, index);
    }

    /// <inheritdoc cref="Exchange(int, int)"/>
    public void Exchange(T itemA, T itemB)
    {
        if (IndexOf(itemB) is >= 0 and var found)
            Exchange(itemA, found);
    }

    public bool Contains(T item) => IndexOf(item) >= 0;

    /// <summary>How many steps an element lies ahead of the current one, or −1.</summary>
    public int IndexOf(T item)
    {
        var slot = m_array.IndexOf(item, m_index);
        if (slot < 0)
            slot = m_array.IndexOf(item, 0, m_index);
        return slot < 0 ? -1 : (slot - m_index + Count) % Count;
    }

    /// <summary>The elements from the current one on; of an empty ring, one default value.</summary>
    public T[] ToArray(int loopCount = 1) => Count == 0 ? [default!] : ToArray_Length(checked(loopCount * Count));

    /// <summary>So many elements from the current one on, going round as often as it takes.</summary>
    public T[] ToArray_Length(int length)
    {
        var array = new T[length];
        for (var i = 0; i < length && Count > 0; i++)
            array[i] = this[i];
        return array;
    }

    public void CopyTo(T[] array, int arrayIndex) => CopyTo((Array)array, arrayIndex);

    public IEnumerator<T> GetEnumerator() => GetEnumerator(isLoop: false);

    public Enumerator GetEnumerator(bool isLoop) => new(this, isLoop);

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static int CapasyHelper(int capacy) => (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(capacy, 1));

    private int SlotOf(int index)
    {
        if (Count == 0)
            throw new InvalidOperationException("The ring is empty.");
        return ((index + m_index) % Count + Count) % Count;
    }

    private void ThrowIfReadOnly()
    {
        if (IsReadOnly)
            throw new InvalidOperationException("The ring cannot be changed while somebody enumerates it.");
    }
}
