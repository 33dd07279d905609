using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>How all characters are built: one drawing space, one skeleton, one order of parts.</summary>
public sealed record FigurePlan
{
    public required float[] View { get; init; }

    /// <summary>The colours that a recipe may replace, by their names.</summary>
    public required IReadOnlyDictionary<string, string> KeyColours { get; init; }

    public required IReadOnlyDictionary<string, Bone> Bones { get; init; }

    /// <summary>The slots from back to front.</summary>
    public required IReadOnlyList<string> Order { get; init; }

    public required IReadOnlyDictionary<string, Pose> Poses { get; init; }

    public required IReadOnlyList<string> Expressions { get; init; }

    /// <param name="Share">How much of its motions the part follows.</param>
    public sealed record Bone(float[] Pivot, string? Parent = null, float Share = 1)
    {
        public SKPoint Point => new(Pivot[0], Pivot[1]);
    }

    /// <summary>Angles of a pose; arms: upper and lower.</summary>
    public sealed record Pose(float[] ArmLeft, float[] ArmRight, float WeaponOnScreen, float LegLeft, float LegRight);
}
