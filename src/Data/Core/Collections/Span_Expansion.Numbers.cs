using System.Numerics;

namespace Orvel.Linq;

public static partial class Span_Expansion
{
    private const string Empty = "Span is empty";

    public static int TrueCount(this ReadOnlySpan<bool> span) => span.Count(true);

    public static int FalseCount(this ReadOnlySpan<bool> span) => span.Count(false);

    /// <summary>Wraps around where it leaves the range of its type.</summary>
    public static int Sum(this ReadOnlySpan<int> span)
    {
        var sum = 0;
        foreach (var value in span)
            sum += value;
        return sum;
    }

    public static float Sum(this ReadOnlySpan<float> span)
    {
        var sum = 0f;
        foreach (var value in span)
            sum += value;
        return sum;
    }

    /// <summary>Cut off towards zero.</summary>
    public static int Average_Int(this ReadOnlySpan<int> span) => span.Sum() / LengthOf(span);

    public static float Average(this ReadOnlySpan<int> span) => (float)span.Sum() / LengthOf(span);

    public static float Average(this ReadOnlySpan<float> span) => span.Sum() / LengthOf(span);

    /// <summary>Spreads the bits of a number over flags, the lowest first; flags beyond its width repeat its sign.</summary>
    public static void SetBits(this Span<bool> result, BigInteger value)
    {
        _ = LengthOf<bool>(result);
        foreach (ref var bit in result)
        {
            bit = !value.IsEven;
            value >>= 1;
        }
    }

    /// <summary>Gathers flags into the bits of a number; those beyond its width are passed over.</summary>
    public static int ToInt(this ReadOnlySpan<bool> source) => (int)source[..Math.Min(source.Length, 32)].ToLong();

    /// <inheritdoc cref="ToInt"/>
    public static long ToLong(this ReadOnlySpan<bool> source)
    {
        var value = 0L;
        for (var i = 0; i < source.Length && i < 64; i++)
            value |= source[i] ? 1L << i : 0;
        return value;
    }

    /// <inheritdoc cref="ToInt"/>
    public static BigInteger ToBigInteger(this ReadOnlySpan<bool> source)
    {
        var value = BigInteger.Zero;
        for (var i = 0; i < source.Length; i++)
            value |= source[i] ? BigInteger.One << i : 0;
        return value;
    }

    private static int LengthOf<T>(ReadOnlySpan<T> span) => span.IsEmpty ? throw new ArgumentException(Empty) : span.Length;
}
