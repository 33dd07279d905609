namespace Orvel.Engine;

/// <summary>
/// Events that rules hang on come exactly once for each start of their clip. Those that a clip could not tell any more,
/// because it was cut short, come here at the beginning of the next phase of clips, also to an object that is gone.
/// Only the end of the scene cancels them.
/// </summary>
internal static class SureEvents
{
    private static readonly List<(SceneObject Target, ClipEvent Event, string Component)> Missing = [];
    private static readonly List<ClipRun> Running = [];

    public static void Add(SceneObject target, ClipEvent missing, string component) => Missing.Add((target, missing, component));

    /// <summary>A run that carries such events, so that the end of the scene finds it.</summary>
    public static void Watch(ClipRun run) => Running.Add(run);

    /// <summary>What is added meanwhile waits for the next phase.</summary>
    public static void Deliver()
    {
        Running.RemoveAll(static x => x.IsOver);
        if (Missing.Count == 0)
            return;
        var due = Missing.ToArray();
        Missing.Clear();
        foreach (var (target, happened, component) in due)
            EventCaller.CallSurely(target, happened, component);
    }

    /// <summary>Forgets the events of a scene; without a name, those of all scenes.</summary>
    public static void EndScene(string? name)
    {
        Missing.RemoveAll(x => Ends(x.Target));
        foreach (var run in Running)
            if (Ends(run.Target))
                run.Cancel();

        bool Ends(SceneObject x) => name == null ? x.Scene != "" : x.Scene == name;
    }

    public static void Reset()
    {
        Missing.Clear();
        Running.Clear();
    }
}
