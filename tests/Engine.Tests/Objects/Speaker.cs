/*
 * Logs the callbacks of its object as name:callback through Say and then hands the bare name to
 * Does, with which a test can step in.
 */
namespace Orvel.Engine.Tests;

/// <summary>Says every callback that reaches it.</summary>
public class Speaker : Component
{
    public Action<string> Say { get; set; } = static _ => { };

    public Action<string> Does { get; set; } = static _ => { };

    protected override void OnCreated() => Tell("created");

    protected override void OnEnabled() => Tell("enabled");

    protected override void OnDisabled() => Tell("disabled");

    protected override void OnFirstFrame() => Tell("first");

    protected override void OnFrame() => Tell("frame");

    protected override void OnLateFrame() => Tell("late");

    protected override void OnDestroyed() => Tell("destroyed");

    protected override void OnChildrenChanged() => Tell("children");

    private void Tell(string what)
    {
        // Logged before Does runs, so a callback stands in the log even if Does throws, and ahead
        // of those it causes.
        Say($"{Object.Name}:{what}");
        Does(what);
    }
}
