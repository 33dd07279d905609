namespace Orvel.ContentTool;

/// <summary>A large picture of the folder content/art/pictures, without its texts.</summary>
public sealed record PictureSpec
{
    public required float[] Size { get; init; }

    /// <summary>The calm place for texts.</summary>
    public float[]? Text { get; init; }

    public required IReadOnlyList<LayerSpec> Layers { get; init; }
}
