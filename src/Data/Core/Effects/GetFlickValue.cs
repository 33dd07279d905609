using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Ways to flicker: each gives the value of the n-th frame.</summary>
public static class GetFlickValue
{
    /// <summary>A wave that begins in its middle.</summary>
    public static Func<long, float> Sine(float speed = 1) => frame => (MathF.Sin(speed * frame) + 1) * 0.5f;

    /// <summary>A wave that begins at its top.</summary>
    public static Func<long, float> Cosine(float speed = 1) => frame => (MathF.Cos(speed * frame) + 1) * 0.5f;

    public static Func<long, float> Along(Curve curve, float speed = 1) => frame => curve.At(speed * frame);
}
