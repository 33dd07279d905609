using SkiaSharp;

namespace Orvel.Engine;

/// <summary>How colours reach the picture: the way of blending, and the share of white that is mixed into them.</summary>
internal readonly record struct Mixing(BlendMode Blend, int Whiteness)
{
    private const int WhiteSteps = 32;

    /// <summary>White below the holes: what is multiplied there stays as it is.</summary>
    private static readonly SKColorFilter OnWhite = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.DstOver);

    private static readonly SKColorFilter?[] Whitening = new SKColorFilter?[WhiteSteps + 1];

    public Mixing(BlendMode blend, float whiteness) : this(blend, (int)(Math.Clamp(whiteness, 0, 1) * WhiteSteps + 0.5f)) { }

    /// <summary>Opaque pixels need no mixing, which saves reading what lies behind them.</summary>
    private bool Replaces { get; init; }

    /// <summary>The same for opaque pixels that are tinted with a colour.</summary>
    public Mixing Over(uint color) => this with { Replaces = Blend == BlendMode.Normal && color >> 24 == 255 };

    public void Apply(SKPaint paint)
    {
        paint.BlendMode = Blend switch
        {
            BlendMode.Adding => SKBlendMode.Plus,
            BlendMode.Multiplying => SKBlendMode.Modulate,
            _ => Replaces ? SKBlendMode.Src : SKBlendMode.SrcOver,
        };
        paint.ColorFilter = Blend == BlendMode.Multiplying ? OnWhite : Whiteness == 0 ? null : Whitener;
    }

    private SKColorFilter Whitener =>
        Whitening[Whiteness] ??= SKColorFilter.CreateBlendMode(SKColors.White.WithAlpha((byte)(255 * Whiteness / WhiteSteps)), SKBlendMode.SrcATop);
}
