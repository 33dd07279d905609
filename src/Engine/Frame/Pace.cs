namespace Orvel.Engine;

/// <summary>How many logic frames run in the time of one. The game notices nothing: each of them counts as always.</summary>
public static class Pace
{
    private static float _due;

    public static float Speed { get; set; } = 1;

    /// <summary>The number of frames to run now, instead of one.</summary>
    internal static int TakeFrames()
    {
        _due += Speed;
        var frames = (int)_due;
        _due -= frames;
        return frames;
    }

    internal static void Reset() => (Speed, _due) = (1, 0);
}
