/*
 * Adds helpers for cutting, joining and testing sequences; SplitArray and Combine copy elements,
 * while the SegmentSlice views write through to the array.
 */
namespace Orvel.Game;

public static class ArrayExtension
{
    /// <summary>New arrays of one length; the last holds what is left.</summary>
    public static T[][] SplitArray<T>(this IReadOnlyList<T> source, int maxLength) => [.. source.Chunk(maxLength)];

    public static T[] Combine<T>(this T[][] source) => [.. source.SelectMany(part => part)];

    public static ArraySegment<T> SegmentSlice<T>(this T[] values, int offset) => values.SegmentSlice(offset, values.Length - offset);

    public static ArraySegment<T> SegmentSlice<T>(this T[] values, int offset, int length) => new(values, offset, length);

    /// <summary>
    /// Any may start enumerating, so a lazy one-time source can lose its first element.
    /// </summary>
    public static bool IsNullOrEmpty<T>(this IEnumerable<T>? source) => source is null || !source.Any();
}
