namespace Orvel.Game;

/// <summary>A span whose ends meet, with a cursor that goes round.</summary>
public ref struct LoopSpan<T>(Span<T> span, int firstIndex = 0)
{
    private readonly Span<T> m_span = span;
    private int m_currentIndex = firstIndex;

    public readonly ref T Current => ref NotEmpty()[m_currentIndex];

    /// <summary>Any whole number leads to an element; the cursor plays no part.</summary>
    public readonly ref T this[int index] => ref NotEmpty()[Wrap(index)];

    public static implicit operator LoopSpan<T>(Span<T> span) => new(span);

    public static implicit operator LoopSpan<T>(T[] array) => new(array);

    public bool MoveNext() => Move(1);

    public bool MoveBack() => Move(-1);

    private bool Move(int step)
    {
        if (m_span.IsEmpty)
            return false;
        m_currentIndex = Wrap(m_currentIndex + step);
        return true;
    }

    private readonly int Wrap(int index) => (index % m_span.Length + m_span.Length) % m_span.Length;

    private readonly Span<T> NotEmpty() => m_span.IsEmpty ? throw new InvalidOperationException("The span is empty.") : m_span;
}
