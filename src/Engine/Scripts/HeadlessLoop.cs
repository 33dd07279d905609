namespace Orvel.Engine;

/// <summary>Runs the game without a window, as fast as the machine can. Waiting for requests, files and other threads costs no game time.</summary>
public static class HeadlessLoop
{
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
        var pause = new SpinWait();
        while (OutsideWork.IsUnderWay && !MainThread.HasPosted)
            pause.SpinOnce(sleep1Threshold: 200);
        FrameLoop.Advance();
    }
}
