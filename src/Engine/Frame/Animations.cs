namespace Orvel.Engine;

/// <summary>Something that moves by itself with time: a clip, a tween, a skeleton, particles.</summary>
public interface IAnimated
{
    /// <summary>Moves on by a frame. False when it has ended and wants to leave the list.</summary>
    bool Advance(float scaledTime, float realTime);
}

/// <summary>
/// All that moves by itself, in the order in which it was started. Until the next picture is drawn, no time passes for what
/// has just started: the first frame shows its beginning.
/// </summary>
public static class Animations
{
    /// <summary>What starts during this phase has its first step in it too, unless animations keep starting each other.</summary>
    private const int MostStartsInOneFrame = 1000;

    private static readonly List<Entry> Running = [];

    /// <summary>How many pictures have been drawn: what has started since the last one has not been seen yet.</summary>
    internal static long Pictures { get; private set; }

    public static void Add(IAnimated animated) => Running.Add(new Entry(animated, Pictures));

    public static void Remove(IAnimated animated)
    {
        var index = Running.FindIndex(x => x.Animated == animated);
        if (index >= 0)
            Running[index] = default;
    }

    internal static void Advance()
    {
        SureEvents.Deliver();
        for (int i = 0, most = Running.Count + MostStartsInOneFrame; i < Running.Count && i < most; i++)
        {
            var entry = Running[i];
            if (entry.Animated is { } animated && !Advance(animated, isNew: entry.StartedAt == Pictures) && Running[i] == entry)
                Running[i] = default;
        }
        Running.RemoveAll(static x => x.Animated == null);
    }

    /// <summary>A picture has been drawn: from now on time passes for all that runs.</summary>
    internal static void MarkDrawn() => Pictures++;

    internal static void Reset() => Running.Clear();

    private static bool Advance(IAnimated animated, bool isNew)
    {
        try { return animated.Advance(isNew ? 0 : Clock.FrameTime, isNew ? 0 : Clock.RealFrameTime); }
        catch (Exception error)
        {
            Errors.Report(animated.ToString()!, error);
            return false;
        }
    }

    private readonly record struct Entry(IAnimated? Animated, long StartedAt);
}
