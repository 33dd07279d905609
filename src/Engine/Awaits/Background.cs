namespace Orvel.Engine;

/// <summary>Runs work on the thread pool; whoever awaits it goes on in the phase of awaits.</summary>
public static class Background
{
    public static Task Run(Action work) => Run(() =>
    {
        work();
        return true;
    });

    /// <summary>The work counts as under way until whoever awaits it goes on.</summary>
    public static async Task<T> Run<T>(Func<T> work)
    {
        using var piece = OutsideWork.Begin();
        return await Task.Run(work);
    }
}
