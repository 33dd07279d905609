using System.Numerics;

namespace Orvel.Engine;

/// <summary>How a bone differs from where its skeleton has it.</summary>
internal struct BonePose
{
    public static readonly BonePose Rest = new() { Scale = Vector2.One, Alpha = 1 };

    public Vector2 Move, Scale;
    public float Angle, Alpha;

    /// <summary>What hangs on the bone lies over the whole figure.</summary>
    public bool IsInFront;

    /// <summary>A pose between two others; angles take the short way, and what turns round does so at once.</summary>
    public static BonePose Blend(in BonePose from, in BonePose to, float share) => new()
    {
        Move = Vector2.Lerp(from.Move, to.Move, share),
        Scale = from.Scale.X * to.Scale.X < 0 ? to.Scale : Vector2.Lerp(from.Scale, to.Scale, share),
        Angle = from.Angle + MathF.IEEERemainder(to.Angle - from.Angle, 360) * share,
        Alpha = float.Lerp(from.Alpha, to.Alpha, share),
        IsInFront = to.IsInFront,
    };
}
