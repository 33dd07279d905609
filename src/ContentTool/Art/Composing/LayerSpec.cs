using System.Text.Json;

namespace Orvel.ContentTool;

/// <summary>One layer of a picture, as the files under content/art write it. README.md there explains the words.</summary>
public sealed record LayerSpec
{
    public string? File { get; init; }

    public int? Land { get; init; }

    public int? Chara { get; init; }

    public int? Enemy { get; init; }

    public string? Icon { get; init; }

    public string? Banner { get; init; }

    public IReadOnlyList<LayerSpec>? Layers { get; init; }

    public string? Path { get; init; }

    /// <summary>A colour, or a gradient: colours, evenly spread or with their places.</summary>
    public JsonElement? Fill { get; init; }

    public string? To { get; init; }

    public string? Line { get; init; }

    public float Width { get; init; }

    public string? Write { get; init; }

    /// <summary>The box of a text; none for the picture's calm place.</summary>
    public float[]? In { get; init; }

    public float Size { get; init; }

    public string? Align { get; init; }

    public string Colour { get; init; } = "#FFFFFF";

    public string Outline { get; init; } = "#1B1453";

    public IReadOnlyList<int>? Only { get; init; }

    public string Pose { get; init; } = "idle";

    public string? Face { get; init; }

    public float Look { get; init; }

    public bool Weapon { get; init; } = true;

    public string? Crop { get; init; }

    /// <summary>The name of a palette, or colours with what replaces them.</summary>
    public JsonElement? Colours { get; init; }

    /// <summary>A colour that every colour is mixed with, and its share.</summary>
    public JsonElement? Wash { get; init; }

    public float Alpha { get; init; } = 1;

    public float[]? Cut { get; init; }

    public float[] At { get; init; } = [0, 0];

    public float Turn { get; init; }

    public float Scale { get; init; } = 1;

    public bool Flip { get; init; }

    public float[]? Into { get; init; }

    public float? Corners { get; init; }

    public float Round { get; init; }

    /// <summary>A name for layers that some forms of the picture leave out.</summary>
    public string? Part { get; init; }
}
