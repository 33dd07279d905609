namespace Orvel.Engine;

/// <summary>Runs the game without a window, as fast as the machine can. Waiting for requests, files and other threads costs no game time.</summary>
public static class HeadlessLoop
{
    private static readonly TimeSpan LongestStandstill = TimeSpan.FromMinutes(2);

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
        FrameLoop.Advance();
    }
}
