using System.Numerics;

namespace Orvel.Engine;

/// <summary>How a text looks. Sizes are canvas units.</summary>
public sealed record TextStyle
{
    public static readonly TextStyle Default = new();

    public float Size { get; init; } = 32;

    public Color Color { get; init; } = Color.White;

    public TextAlignment Alignment { get; init; } = TextAlignment.MiddleCenter;

    /// <summary>Width of the line that shows outside of the letters; 0 for none.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; } = Color.Black;

    /// <summary>Where the shadow falls, y up; none without an offset.</summary>
    public Vector2 Shadow { get; init; }

    public Color ShadowColor { get; init; } = Color.Black.WithAlpha(0.28f);

    /// <summary>Lines break at the width of the box; otherwise they run over it.</summary>
    public bool Wraps { get; init; } = true;

    /// <summary>Lines that don't fit the height of the box are left out.</summary>
    public bool CutsBelow { get; init; }

    /// <summary>The text gets smaller, down to this size, until it fits its box; 0 keeps its size.</summary>
    public float SmallestSize { get; init; }

    /// <summary>Distance of two baselines as a multiple of the font's own.</summary>
    public float LineSpacing { get; init; } = 1;
}
