using System.Runtime.CompilerServices;

namespace Orvel.Engine;

/// <summary>
/// Counts what is under way outside the frame loop: requests, files, jobs of the thread pool. While there is any, a
/// headless run holds its clock, so that waiting for the machine costs no game time.
/// </summary>
public static class OutsideWork
{
    private static StrongBox<int> _count = new();

    public static bool IsUnderWay => Volatile.Read(ref _count.Value) > 0;

    /// <summary>Begins a piece of work; disposing the answer ends it.</summary>
    public static IDisposable Begin()
    {
        Interlocked.Increment(ref _count.Value);
        return new Piece(_count);
    }

    /// <summary>What is still under way no longer counts.</summary>
    internal static void Reset() => _count = new StrongBox<int>();

    private sealed class Piece(StrongBox<int> count) : IDisposable
    {
        private int _isOver;

        public void Dispose()
        {
            if (Interlocked.Exchange(ref _isOver, 1) == 0)
                Interlocked.Decrement(ref count.Value);
        }
    }
}
