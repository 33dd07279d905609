using System.Text.Json;

namespace Orvel.ContentTool;

/// <summary>What a line of content/art/sprites.json says of its picture. README.md in that folder explains the words.</summary>
public sealed record PictureRule
{
    public string? File { get; init; }

    public string? Icon { get; init; }

    public string? Banner { get; init; }

    public float[]? View { get; init; }

    public IReadOnlyList<LayerSpec>? Layers { get; init; }

    /// <summary>A text on a banner.</summary>
    public LayerSpec? Write { get; init; }

    public string? Without { get; init; }

    public string? Only { get; init; }

    public JsonElement? Colours { get; init; }

    public JsonElement? Wash { get; init; }

    public float Scale { get; init; } = 1;

    /// <summary>The part that is shown, and how round its corners are.</summary>
    public float[]? Cut { get; init; }

    /// <inheritdoc cref="Cut"/>
    public float Round { get; init; }

    /// <summary>Which band from the top, and of how many, is shown; none for the whole.</summary>
    public int[]? Band { get; init; }
}
