namespace Orvel.Engine;

/// <summary>
/// Counts what is under way outside the frame loop: requests, files, jobs of the thread pool. While there is any, a
/// headless run holds its clock, so that waiting for the machine costs no game time.
/// </summary>
public static class OutsideWork
{
    private static int _count;

    public static bool IsUnderWay => Volatile.Read(ref _count) > 0;

    /// <summary>Begins a piece of work; disposing the answer ends it.</summary>
    public static IDisposable Begin()
    {
        Interlocked.Increment(ref _count);
        return new Piece();
    }

    private sealed class Piece : IDisposable
    {
        private int _isOver;

        public void Dispose()
        {
            if (Interlocked.Exchange(ref _isOver, 1) == 0)
                Interlocked.Decrement(ref _count);
        }
    }
}
