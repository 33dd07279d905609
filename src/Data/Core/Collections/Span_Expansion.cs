using System.Buffers;
using System.Runtime.CompilerServices;

namespace Orvel.Linq;

/// <summary>
/// Queries over spans that work in place and leave nothing to the garbage collector. They have a namespace of their own
/// because some share their names with the queries over sequences.
/// </summary>
public static partial class Span_Expansion
{
    public static void Clear<T>(this T[]? values) => values.AsSpan().Clear();

    public static bool Contain<T>(this ReadOnlySpan<T> values, T target) =>
        values.IndexOf(element => EqualityComparer<T>.Default.Equals(element, target)) >= 0;

    public static int Count<T>(this ReadOnlySpan<T> span, Func<T, bool> function)
    {
        var count = 0;
        foreach (var element in span)
            count += function(element) ? 1 : 0;
        return count;
    }

    public static int IndexOf<T>(this ReadOnlySpan<T> values, Func<T, bool> function)
    {
        for (var i = 0; i < values.Length; i++)
        {
            if (function(values[i]))
                return i;
        }
        return -1;
    }

    public static int IndexOfComparable<T>(this ReadOnlySpan<T> values, T target) where T : IComparable<T> =>
        values.IndexOf(element => target.CompareTo(element) == 0);

    /// <summary>Makes room by moving the elements behind the place one on; the last is lost.</summary>
    public static void Insert<T>(this Span<T> targets, in T value, in int index)
    {
        if (targets.IsEmpty)
            throw new InvalidOperationException("An empty span has no room.");
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, targets.Length);
        targets[index..^1].CopyTo(targets[(index + 1)..]);
        targets[index] = value;
    }

    public static void InsertAll<T>(this Span<T> targets, in T value) => targets.Fill(value);

    public static void OrderBy<T>(this Span<T> targets, Comparison<T> comparer) => targets.Sort(comparer);

    public static void OrderByDescending<T>(this Span<T> targets) => targets.OrderByDescending(Comparer<T>.Default.Compare);

    public static void OrderByDescending<T>(this Span<T> targets, Comparison<T> comparer) => targets.Sort((a, b) => comparer(b, a));

    /// <summary>Sorts by a key, which is worked out once for each element.</summary>
    public static void OrderByDescending<T, TKey>(this Span<T> targets, Func<T, TKey> function) where TKey : unmanaged
    {
        var buffer = ArrayPool<TKey>.Shared.Rent(targets.Length);
        try
        {
            var keys = buffer.AsSpan(0, targets.Length);
            keys.Select(targets, function);
            keys.Sort(targets, static (a, b) => Comparer<TKey>.Default.Compare(b, a));
        }
        finally
        {
            ArrayPool<TKey>.Shared.Return(buffer);
        }
    }

    /// <summary>Fills a span with what a function makes of another.</summary>
    public static void Select<T, TResult>(this Span<TResult> results, ReadOnlySpan<T> sources, Func<T, TResult> function)
    {
        ThrowUnlessEqual(results.Length, sources.Length);
        for (var i = 0; i < results.Length; i++)
            results[i] = function(sources[i]);
    }

    /// <inheritdoc cref="Select{T, TResult}(Span{TResult}, ReadOnlySpan{T}, Func{T, TResult})"/>
    public static void Select<T1, T2, TResult>(
        this Span<TResult> results, ReadOnlySpan<T1> sources1, ReadOnlySpan<T2> sources2, Func<T1, T2, TResult> function)
    {
        ThrowUnlessEqual(results.Length, sources1.Length);
        ThrowUnlessEqual(results.Length, sources2.Length);
        for (var i = 0; i < results.Length; i++)
            results[i] = function(sources1[i], sources2[i]);
    }

    public static void ValueCopy<T>(this Span<T> results, ReadOnlySpan<T> sources)
    {
        ThrowUnlessEqual(results.Length, sources.Length);
        sources.CopyTo(results);
    }

    /// <summary>Narrows a span to the elements that pass, in their order. The others end up behind it, the last first.</summary>
    public static void Where<T>(this ref Span<T> targets, Func<T, bool> function)
    {
        var buffer = ArrayPool<T>.Shared.Rent(targets.Length);
        try
        {
            var (kept, rejected) = (0, targets.Length);
            foreach (var element in targets)
                buffer[function(element) ? kept++ : --rejected] = element;
            buffer.AsSpan(0, targets.Length).CopyTo(targets);
            targets = targets[..kept];
        }
        finally
        {
            ArrayPool<T>.Shared.Return(buffer, RuntimeHelpers.IsReferenceOrContainsReferences<T>());
        }
    }

    private static void ThrowUnlessEqual(int length, int other)
    {
        if (length != other)
            throw new ArgumentException("Length is not equals");
    }
}
