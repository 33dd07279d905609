using System.Diagnostics;

namespace Orvel.Engine;

/// <summary>Runs the game without a window, as fast as the machine can. Waiting for requests, files and other threads costs no game time.</summary>
public static class HeadlessLoop
{
    private static readonly TimeSpan LongestStandstill = TimeSpan.FromMinutes(2);

    private static double _due;

    /// <summary>Runs frames until the work has ended, and answers what it has brought.</summary>
    public static T Run<T>(Func<Task<T>> work)
    {
        MainThread.Enter();
        Clock.Wall = new FrameWallClock(Clock.Wall.GetUtcNow());
        var run = work();
        while (!run.IsCompleted)
            Advance();
        return run.GetAwaiter().GetResult();
    }

    /// <summary>Runs one frame as soon as nothing is under way outside that its logic would wait for.</summary>
    public static void Advance()
    {
        if (!SpinWait.SpinUntil(static () => !FreshPages.TakeNext() && (!OutsideWork.IsUnderWay || MainThread.HasPosted), LongestStandstill))
            throw new TimeoutException($"A request, a file or a job of another thread has not ended within {LongestStandstill.TotalSeconds} s.");
        if (Pace.IsShared)
            KeepPace();
        FrameLoop.Advance();
    }

    /// <summary>Sleeps off what this frame is early; what is late is not caught up with.</summary>
    private static void KeepPace()
    {
        var now = Stopwatch.GetElapsedTime(0).TotalSeconds;
        if (_due > now)
            Thread.Sleep(TimeSpan.FromSeconds(_due - now));
        _due = Math.Max(_due, now) + 1 / (Clock.FramesPerSecond * Pace.Speed);
    }
}
