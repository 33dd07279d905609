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

    public void Apply(SKPaint paint)
    {
        paint.BlendMode = Blend switch
        {
            BlendMode.Adding => SKBlendMode.Plus,
            BlendMode.Multiplying => SKBlendMode.Modulate,
            _ => SKBlendMode.SrcOver,
        };
        paint.ColorFilter = Blend == BlendMode.Multiplying ? OnWhite : Whiteness == 0 ? null : Whitener;
    }

    private SKColorFilter Whitener =>
        Whitening[Whiteness] ??= SKColorFilter.CreateBlendMode(SKColors.White.WithAlpha((byte)(255 * Whiteness / WhiteSteps)), SKBlendMode.SrcATop);
}
