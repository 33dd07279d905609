using System.Numerics;

namespace Orvel.Engine;

/// <summary>Position, angle in degrees counter-clockwise and scale within a parent.</summary>
public readonly record struct Placement(Vector2 Position, float Angle, Vector2 Scale)
{
    public Matrix3x2 Matrix
    {
        get
        {
            var (sin, cos) = Angle == 0 ? (0f, 1f) : MathF.SinCos(Angle * (MathF.PI / 180));
            return new Matrix3x2(cos * Scale.X, sin * Scale.X, -sin * Scale.Y, cos * Scale.Y, Position.X, Position.Y);
        }
    }

    /// <summary>A placement between two others; angles take the short way.</summary>
    public static Placement Blend(in Placement from, in Placement to, float share) => new(
        Vector2.Lerp(from.Position, to.Position, share),
        from.Angle + MathF.IEEERemainder(to.Angle - from.Angle, 360) * share,
        Vector2.Lerp(from.Scale, to.Scale, share));
}
