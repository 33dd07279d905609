namespace Orvel.Engine;

/// <summary>How many logic frames run in the time of one. The game notices nothing: each of them counts as always.</summary>
public static class Pace
{
    private static float _due;

    public static float Speed { get; set; } = 1;

    /// <summary>Others play along: frames go on in a minimised window, and without a window they keep the pace of the wall.</summary>
    public static bool IsShared { get; set; }

    /// <summary>The number of frames to run now, instead of one.</summary>
    internal static int TakeFrames()
    {
        _due += Speed;
        var frames = (int)_due;
        _due -= frames;
        return frames;
    }

    internal static void Reset() => (Speed, IsShared, _due) = (1, false, 0);
}
