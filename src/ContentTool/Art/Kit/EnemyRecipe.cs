using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>The parts of an enemy's drawing and how they hang together.</summary>
public sealed record EnemyRecipe
{
    public static readonly string[] Faces = ["normal", "attack", "hurt"];

    public required string Name { get; init; }

    /// <summary>Body, accent and shade, for effects that match the enemy.</summary>
    public required IReadOnlyDictionary<string, string> Colours { get; init; }

    /// <summary>The window of its icon.</summary>
    public required float[] Icon { get; init; }

    public required IReadOnlyDictionary<string, FigurePlan.Bone> Parts { get; init; }

    /// <summary>Folders with its motions, the first one wins: how it is built, and before that what it alone does.</summary>
    public required IReadOnlyList<string> Motions { get; init; }

    public SKRect IconWindow => SKRect.Create(Icon[0], Icon[1], Icon[2], Icon[3]);

    /// <summary>The face that a part is drawn for: "eyes_hurt" takes the place of "eyes". None for parts that are there as a rule.</summary>
    public static string? FaceOf(string part) => Faces.FirstOrDefault(face => part.EndsWith($"_{face}", StringComparison.Ordinal));

    /// <summary>What an enemy with this face shows in place of a part.</summary>
    public string PartFor(string part, string? face) => Parts.ContainsKey($"{part}_{face}") ? $"{part}_{face}" : part;
}
