namespace Orvel.Engine;

/// <summary>
/// What a routine may yield besides a nested routine and a task. Any other value, or none, waits for the next frame.
/// </summary>
public abstract class Wait
{
    /// <summary>Goes on at the end of this frame, when everything has moved.</summary>
    public static readonly Wait EndOfFrame = new FrameEnd();

    public static Wait Seconds(double seconds) => new Timed(Clock.Time + seconds, scaled: true);

    public static Wait RealSeconds(double seconds) => new Timed(Clock.RealTime + seconds, scaled: false);

    public static Wait Until(Func<bool> condition) => new Condition(condition);

    public static Wait While(Func<bool> condition) => new Condition(() => !condition());

    internal abstract bool IsOver { get; }

    private sealed class Timed(double end, bool scaled) : Wait
    {
        internal override bool IsOver => (scaled ? Clock.Time : Clock.RealTime) >= end - 1e-6;
    }

    private sealed class Condition(Func<bool> condition) : Wait
    {
        internal override bool IsOver => condition();
    }

    private sealed class FrameEnd : Wait
    {
        internal override bool IsOver => true;
    }
}
