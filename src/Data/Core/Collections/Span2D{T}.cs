namespace Orvel.Game;

/// <summary>A span seen as a table of rows, stored one after another. Nothing is copied.</summary>
public readonly ref struct Span2D<T>
{
    private readonly Span<T> m_span;

    /// <param name="splitValue">The width of a row.</param>
    public Span2D(Span<T> values, int splitValue)
    {
        if (splitValue <= 0 || values.IsEmpty || values.Length % splitValue != 0)
            throw new ArgumentException("The cells do not make whole rows.", nameof(splitValue));
        m_span = values;
        SplitIndex = splitValue;
    }

    public Span2D(Span<T> values, int splitValue, T firstValue) : this(values, splitValue) => values.Fill(firstValue);

    /// <summary>The width of a row.</summary>
    public int SplitIndex { get; }

    /// <summary>The number of rows.</summary>
    public int Length
    {
        get
        {
            TryInvalidThrow();
            return m_span.Length / SplitIndex;
        }
    }

    public Span<T> this[int index]
    {
        get
        {
            TryInvalidThrow();
            var start = index * SplitIndex;
            if (index < 0 || start + SplitIndex > m_span.Length)
                throw new ArgumentOutOfRangeException($"SpanLen:{m_span.Length},Start:{start},Len:{SplitIndex}");
            return m_span.Slice(start, SplitIndex);
        }
    }

    /// <summary>A cell by row and column; a column beyond the row reaches into the next.</summary>
    public ref T this[int index1, int index2]
    {
        get
        {
            TryInvalidThrow();
            var cell = index1 * SplitIndex + index2;
            ArgumentOutOfRangeException.ThrowIfNegative(cell);
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(cell, m_span.Length);
            return ref m_span[cell];
        }
    }

    /// <summary>Every cell, row after row.</summary>
    public Span<T>.Enumerator GetEnumerator() => m_span.GetEnumerator();

    public void TryInvalidThrow()
    {
        if (SplitIndex < 1)
            throw new InvalidOperationException("The table was made without its cells.");
    }
}
