using System.Numerics;

namespace Orvel.Engine;

/// <summary>A joint of a figure: all that hangs on it turns and grows round its pivot.</summary>
/// <param name="Parent">Number of the bone that carries this one; −1 for the first.</param>
/// <param name="Pivot">From the figure's origin, whatever the bones above do.</param>
public sealed record Bone(string Name, int Parent, Vector2 Pivot)
{
    public float Angle { get; init; }

    public Vector2 Scale { get; init; } = Vector2.One;

    /// <summary>Shown on the other side of the figure, with its motions: a left arm is a right one in the mirror.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>How much of its motions the bone follows: folded arms have little room.</summary>
    public float Share { get; init; } = 1;

    /// <summary>The share by which the bone follows what motions say of all "loose" ones: scarves, veils, capes.</summary>
    public float Looseness { get; init; }

    /// <summary>Leads from the drawing of what hangs on the bone to that of its parent.</summary>
    internal Matrix3x2 Space(in BonePose pose)
    {
        var scale = Scale * pose.Scale;
        var (sin, cos) = MathF.SinCos((Angle + pose.Angle) * (MathF.PI / 180));
        var space = new Matrix3x2(cos * scale.X, sin * scale.X, -sin * scale.Y, cos * scale.Y, 0, 0);
        space.Translation = Pivot + pose.Move - Vector2.Transform(Pivot, space);
        return IsMirrored ? space * Matrix3x2.CreateScale(-1, 1) : space;
    }
}
