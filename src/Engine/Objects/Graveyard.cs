/*
 * Keeps destroyed objects and components queued until they can be ended together. An entry for an
 * object stands for its whole tree, which is reached by recursion. Destroyed callbacks run before
 * End, so the object's end token is not yet cancelled by it while they run. Both ways of burying
 * then clear the queue and drop gone components from Callbacks.
 */
namespace Orvel.Engine;

/// <summary>Ends what was destroyed in a frame: its destroyed callbacks, then its routines and waits, then the notice to its parent.</summary>
internal static class Graveyard
{
    private static readonly List<(SceneObject? Object, SceneObject? Parent, Component? Component)> Waiting = [];

    public static void Add(SceneObject ended, SceneObject? parent) => Waiting.Add((ended, parent, null));

    public static void Add(Component ended) => Waiting.Add((null, null, ended));

    public static void Bury()
    {
        if (Waiting.Count == 0)
            return;
        // Count is read at every turn: what a destroyed callback destroys is appended and ended in
        // this same call.
        for (var i = 0; i < Waiting.Count; i++)
        {
            var (ended, parent, component) = Waiting[i];
            if (component != null)
            {
                TellDestroyed(component);
                End(component);
                continue;
            }
            TellDestroyed(ended!);
            End(ended!);
            parent?.TellChildrenChanged();
        }
        Waiting.Clear();
        Callbacks.ForgetGone();
    }

    /// <summary>Ends whole trees together: all are disabled, then all destroyed, then all routines and waits end.</summary>
    public static void BuryTogether(IReadOnlyList<SceneObject> roots)
    {
        // Destroy takes each root out of its siblings, so roots must not be that live list.
        foreach (var root in roots)
            root.Destroy();
        foreach (var (ended, _, component) in Waiting.ToArray())
        {
            if (ended != null) TellDestroyed(ended);
            if (component != null) TellDestroyed(component);
        }
        for (var i = 0; i < Waiting.Count; i++)
        {
            if (Waiting[i].Object is { } ended) End(ended);
            if (Waiting[i].Component is { } component) End(component);
        }
        Waiting.Clear();
        Callbacks.ForgetGone();
    }

    public static void Reset() => Waiting.Clear();

    private static void TellDestroyed(SceneObject ended)
    {
        foreach (var component in ended.Components.ToArray())
            TellDestroyed(component);
        foreach (var child in ended.Children.ToArray())
            TellDestroyed(child);
    }

    private static void TellDestroyed(Component component)
    {
        if (!component.IsCreated || component.IsGone)
            return;
        // Set before the callback, so that a second visit cannot repeat it.
        component.IsGone = true;
        component.TellDestroyed();
    }

    private static void End(SceneObject ended)
    {
        // Marked first, so code that runs on the cancelling below finds this object no longer
        // alive.
        ended.IsGone = true;
        foreach (var component in ended.Components.ToArray())
            End(component);
        ended.End.Cancel();
        foreach (var child in ended.Children.ToArray())
            End(child);
    }

    private static void End(Component component)
    {
        // Also marks components that were never created, which TellDestroyed passes over, so that
        // ForgetGone drops them.
        component.IsGone = true;
        component.StopRoutines();
    }
}
