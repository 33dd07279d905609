using System.Numerics;

namespace Orvel.Engine;

/// <summary>Knows which taps follow each other at one place without a pause: whoever taps so has not read what came up there meanwhile.</summary>
internal static class TapSeries
{
    /// <summary>A little less than half a second, so that two taps a second are two deeds.</summary>
    private const float Pause = 0.48f;

    /// <summary>How far a finger strays that means the same place.</summary>
    private const float Reach = 200;

    private static readonly List<(Vector2 Place, double Time, double Since)> Latest = [];

    /// <summary>A tap begins here now. The answer is when those began from which it goes on.</summary>
    public static double Begin(Vector2 place)
    {
        var since = Since(place);
        Latest.Add((place, Clock.RealTime, since));
        return since;
    }

    /// <summary>What <see cref="Begin"/> would answer.</summary>
    public static double Since(Vector2 place)
    {
        Latest.RemoveAll(static x => Clock.RealTime >= x.Time + Pause);
        var since = Clock.RealTime;
        foreach (var tap in Latest)
            if (Vector2.Distance(tap.Place, place) < Reach)
                since = Math.Min(since, tap.Since);
        return since;
    }

    public static void Reset() => Latest.Clear();
}
