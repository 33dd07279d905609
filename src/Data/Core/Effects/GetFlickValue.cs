using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Ways to flicker: each gives the value of the n-th frame.</summary>
public static class GetFlickValue
{
    /// <summary>As calm as a pulse: what flashes more than three times a second can make people ill.</summary>
    private const float OnceASecond = MathF.Tau / Clock.FramesPerSecond;

    /// <summary>A wave that begins in its middle.</summary>
    public static Func<long, float> Sine(float speed = OnceASecond) => frame => (MathF.Sin(speed * frame) + 1) * 0.5f;

    /// <summary>A wave that begins at its top.</summary>
    public static Func<long, float> Cosine(float speed = OnceASecond) => frame => (MathF.Cos(speed * frame) + 1) * 0.5f;

    public static Func<long, float> Along(Curve curve, float speed = 1) => frame => curve.At(speed * frame);
}
