namespace Orvel.Engine;

/// <summary>Something that moves by itself with time: a clip, a tween, a skeleton, particles.</summary>
public interface IAnimated
{
    /// <summary>Moves on by a frame. False when it has ended and wants to leave the list.</summary>
    bool Advance(float scaledTime, float realTime);
}

/// <summary>All that moves by itself, in the order in which it was started.</summary>
public static class Animations
{
    private static readonly List<IAnimated> Running = [];

    public static void Add(IAnimated animated) => Running.Add(animated);

    public static void Remove(IAnimated animated)
    {
        var index = Running.IndexOf(animated);
        if (index >= 0)
            Running[index] = Ended.Instance;
    }

    /// <summary>What starts during this phase begins in the next frame.</summary>
    internal static void Advance()
    {
        var count = Running.Count;
        for (var i = 0; i < count; i++)
        {
            var animated = Running[i];
            var goesOn = false;
            try { goesOn = animated.Advance(Clock.FrameTime, Clock.RealFrameTime); }
            catch (Exception error) { Errors.Report(animated.GetType().Name, error); }
            if (!goesOn && Running[i] == animated)
                Running[i] = Ended.Instance;
        }
        Running.RemoveAll(static x => x == Ended.Instance);
    }

    internal static void Reset() => Running.Clear();

    private sealed class Ended : IAnimated
    {
        public static readonly Ended Instance = new();

        public bool Advance(float scaledTime, float realTime) => false;
    }
}
