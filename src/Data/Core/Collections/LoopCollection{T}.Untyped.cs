/*
 * Adapts the typed ring to IList by passing calls on to the typed members. Where the ring would
 * change, a value of the wrong type throws; in Contains and IndexOf it is merely not found.
 */
using System.Collections;

namespace Orvel.Game;

/// <summary>The ring for callers that do not know the type of its elements.</summary>
public partial class LoopCollection<T> : IList
{
    /// <summary>Whether the next element makes the storage grow.</summary>
    public bool IsFixedSize => Count == m_array.Capacity;

    public bool IsSynchronized => true;

    public object SyncRoot => this;

    object? IList.this[int index]
    {
        get => this[index];
        set => this[index] = Cast(value);
    }

    public void CopyTo(Array array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, array.Length);
        // The enumerator keeps the ring read-only until the loop ends and disposes it.
        foreach (var element in this)
            array.SetValue(element, index++);
    }

    int IList.Add(object? value)
    {
        Add(Cast(value));
        // Add inserts just before the current element, which is the last index going round.
        return Count - 1;
    }

    void IList.Insert(int index, object? value) => Insert(index, Cast(value));

    void IList.Remove(object? value) => Remove(Cast(value));

    bool IList.Contains(object? value) => value is T item && Contains(item);

    int IList.IndexOf(object? value) => value is T item ? IndexOf(item) : -1;

    /// <summary>
    /// A null fails the type test too, even where T is a reference type.
    /// </summary>
    private T Cast(object? value)
    {
        ThrowIfReadOnly();
        return value is T item ? item : throw new InvalidCastException($"The ring holds only {typeof(T).Name}.");
    }
}
