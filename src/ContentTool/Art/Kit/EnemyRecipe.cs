using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>The parts of an enemy's drawing and how they hang together.</summary>
public sealed record EnemyRecipe
{
    public required string Name { get; init; }

    /// <summary>Body, accent and shade, for effects that match the enemy.</summary>
    public required IReadOnlyDictionary<string, string> Colours { get; init; }

    /// <summary>The window of its icon.</summary>
    public required float[] Icon { get; init; }

    public required IReadOnlyDictionary<string, FigurePlan.Bone> Parts { get; init; }

    public SKRect IconWindow => SKRect.Create(Icon[0], Icon[1], Icon[2], Icon[3]);
}
