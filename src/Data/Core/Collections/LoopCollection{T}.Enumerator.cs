using System.Collections;

namespace Orvel.Game;

public partial class LoopCollection<T>
{
    /// <summary>Goes through the ring in both directions, round and round if it is told to.</summary>
    public sealed class Enumerator : IEnumerator<T>
    {
        private readonly bool m_isCountZero;
        private LoopCollection<T>? m_values;
        private int m_index = -1;

        internal Enumerator(LoopCollection<T> values, bool isLoop)
        {
            m_values = values;
            IsLoop = isLoop;
            m_isCountZero = values.Count == 0;
            Interlocked.Increment(ref values.m_enuCount);
        }

        /// <summary>Frees a ring whose reader was forgotten.</summary>
        ~Enumerator() => Release();

        public bool IsLoop { get; }

        /// <summary>How often the end was passed; each pass of the start counts one less.</summary>
        public int LoopCount { get; private set; }

        public T Current => m_isCountZero || m_index < 0
            ? throw new InvalidOperationException("There is no current element.")
            : Values[m_index];

        object? IEnumerator.Current => Current;

        private LoopCollection<T> Values => m_values ?? throw new InvalidOperationException("The enumerator has been disposed.");

        public bool MoveNext() => Move(1, turn: 0, stop: Values.Count - 1);

        public bool MoveBack() => Move(-1, turn: Values.Count - 1, stop: -1);

        public void Reset()
        {
            _ = Values;
            m_index = -1;
            LoopCount = 0;
        }

        public void Dispose()
        {
            Release();
            GC.SuppressFinalize(this);
        }

        /// <param name="turn">Where a looping enumerator goes on behind the end.</param>
        /// <param name="stop">Where any other stays.</param>
        private bool Move(int step, int turn, int stop)
        {
            if (m_isCountZero)
                return false;
            m_index += step;
            if (m_index >= 0 && m_index < Values.Count)
                return true;
            m_index = IsLoop ? turn : stop;
            LoopCount += IsLoop ? step : 0;
            return IsLoop;
        }

        private void Release()
        {
            if (Interlocked.Exchange(ref m_values, null) is { } values)
                Interlocked.Decrement(ref values.m_enuCount);
            m_index = -1;
        }
    }
}
