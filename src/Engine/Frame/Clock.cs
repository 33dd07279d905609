namespace Orvel.Engine;

/// <summary>The one clock of the game. A logic frame counts as exactly 1/30 s, a late one as two or three of them.</summary>
public static class Clock
{
    public const int FramesPerSecond = 30;
    public const int MostTicksInOneFrame = 3;
    public const float FixedStep = 0.02f;

    private static readonly List<TimeFactor> Factors = [];
    private static double _fixedTimeLeft;

    /// <summary>Number of the running logic frame, counted from 1.</summary>
    public static long Frame { get; private set; }

    /// <summary>Length of this frame under the time scale.</summary>
    public static float FrameTime { get; private set; }

    /// <summary>Length of this frame without the time scale.</summary>
    public static float RealFrameTime { get; private set; }

    /// <summary>This frame is so late that nobody knows how much time has passed.</summary>
    public static bool IsFarBehind { get; private set; }

    /// <summary>Seconds since the start, under the time scale.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds since the start, without the time scale.</summary>
    public static double RealTime { get; private set; }

    /// <summary>Product of all factors that are held at the moment.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>Wall clock; a headless run puts one of its own here.</summary>
    public static TimeProvider Wall { get; set; } = TimeProvider.System;

    /// <summary>A named share in the time scale. Each owner writes only its own, so no slow motion gets stuck in another's.</summary>
    public static TimeFactor Factor(string name)
    {
        foreach (var factor in Factors)
            if (factor.Name == name)
                return factor;
        var made = new TimeFactor(name);
        Factors.Add(made);
        return made;
    }

    internal static void Rescale()
    {
        float scale = 1;
        foreach (var factor in Factors)
            scale *= factor.Value;
        Scale = scale;
    }

    /// <summary>Begins a frame that counts as so many thirtieths of a second.</summary>
    internal static void Advance(int ticks)
    {
        Frame++;
        RealFrameTime = (float)Math.Clamp(ticks, 1, MostTicksInOneFrame) / FramesPerSecond;
        FrameTime = RealFrameTime * Scale;
        IsFarBehind = ticks >= MostTicksInOneFrame;
        RealTime += RealFrameTime;
        Time += FrameTime;
        _fixedTimeLeft += FrameTime;
    }

    /// <summary>The next fixed step begins now.</summary>
    public static void RestartFixedStep() => _fixedTimeLeft = 0;

    /// <summary>Takes one fixed step of scaled time, if one has passed.</summary>
    internal static bool TakeFixedStep()
    {
        if (_fixedTimeLeft < FixedStep - 1e-6)
            return false;
        _fixedTimeLeft -= FixedStep;
        return true;
    }

    internal static void Reset()
    {
        Factors.Clear();
        Scale = 1;
        Frame = 0;
        Time = RealTime = _fixedTimeLeft = 0;
        FrameTime = RealFrameTime = 0;
        IsFarBehind = false;
        Wall = TimeProvider.System;
    }
}
