namespace Orvel.Engine;

/// <summary>How a finished picture is touched up. The defaults change nothing.</summary>
public sealed class PostProcessingProfile
{
    /// <summary>Share of the light of bright places that glows around them.</summary>
    public float Bloom { get; set; }

    /// <summary>The brightness from which on places glow.</summary>
    public float BloomThreshold { get; set; } = 0.8f;

    /// <summary>How far the glow reaches, in pixels of the <see cref="Screen"/>.</summary>
    public float BloomRadius { get; set; } = 24;

    /// <summary>How dark the corners get.</summary>
    public float Vignette { get; set; }

    /// <summary>1 keeps the colours, 0 leaves greys.</summary>
    public float Saturation { get; set; } = 1;

    /// <summary>1 keeps the distance of light and dark.</summary>
    public float Contrast { get; set; } = 1;

    /// <summary>Multiplied with the whole picture.</summary>
    public Color Tint { get; set; } = Color.White;
}
