using Orvel.Engine;

namespace Orvel.Game;

public static partial class MathfOrvel
{
    public static bool IsBetween(DateTimeOffset min, DateTimeOffset max, DateTimeOffset value) => min <= value && value <= max;

    public static DateTimeOffset Clamp(DateTimeOffset min, DateTimeOffset max, DateTimeOffset value) =>
        value < min ? min : value > max ? max : value;

    public static DateTimeOffset Lerp(DateTimeOffset a, DateTimeOffset b, float t) => LerpUnclamped(a, b, Math.Clamp(t, 0, 1));

    public static DateTimeOffset LerpUnclamped(DateTimeOffset a, DateTimeOffset b, float t) => a + (b - a) * (double)t;

    /// <summary>How far a time lies on the way from one to another; 0 when there is no way.</summary>
    public static float InverseLerp(DateTimeOffset a, DateTimeOffset b, DateTimeOffset value) =>
        a == b ? 0 : (float)((value - a) / (b - a));

    /// <summary>The share of a time that has passed, at each step; it ends with 1.</summary>
    public static IEnumerator<float> GetLerpTimeNowEnumerator(DateTimeOffset startTime, DateTimeOffset endTime)
    {
        while (Clock.Wall.GetUtcNow() is var now && now < endTime)
            yield return InverseLerp(startTime, endTime, now);
        yield return 1;
    }

    /// <inheritdoc cref="GetLerpTimeNowEnumerator"/>
    public static IEnumerator<float> GetInverseLerpTimeNowEnumerator(float addSeconds)
    {
        var now = Clock.Wall.GetUtcNow();
        return GetLerpTimeNowEnumerator(now, now.AddSeconds(addSeconds));
    }
}
