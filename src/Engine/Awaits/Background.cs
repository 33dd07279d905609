namespace Orvel.Engine;

/// <summary>Runs work on the thread pool; whoever awaits it goes on in the phase of awaits.</summary>
public static class Background
{
    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>The work counts as under way until its continuation has been handed to the main thread.</summary>
    public static Task<T> Run<T>(Func<T> work)
    {
        var piece = OutsideWork.Begin();
        var result = Task.Run(work);
        result.ContinueWith(_ => MainThread.Post(piece.Dispose), TaskScheduler.Default);
        return result;
    }
}
