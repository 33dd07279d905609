namespace Orvel.Engine;

/// <summary>Where errors surface that nobody else can catch: with the name of their owner, never in silence.</summary>
public static class Errors
{
    static Errors() => TaskScheduler.UnobservedTaskException += static (_, unobserved) =>
        MainThread.Post(() => Report("a task that nobody awaits", unobserved.Exception.GetBaseException()));

    /// <summary>Owner and error. Without a listener the error goes to the log only.</summary>
    public static event Action<string, Exception>? Raised;

    public static void Report(string owner, Exception error)
    {
        if (error is OperationCanceledException)
            return;
        Log.Error($"{owner}: {error}");
        try { Raised?.Invoke(owner, error); }
        catch (Exception another) { Log.Error($"telling of it: {another}"); }
    }

    /// <summary>Runs something whose error must not stop its caller.</summary>
    public static void Guard(Action? action)
    {
        try { action?.Invoke(); }
        catch (Exception error) { Report(action!.Method.DeclaringType?.Name ?? "an action", error); }
    }

    internal static void Reset() => Raised = null;
}
