/*
 * Mixes one even colour into what the canvas holds, over the whole size of the picture. Draw sets
 * the blend and the colour anew on the paint that the base class owns and disposes of.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Lays a colour over the picture, as tinted glass does.</summary>
public sealed partial class ScreenOverlayForPipeline : StoryImageEffect
{
    public OverlayBlendMode BlendMode { get; set; } = OverlayBlendMode.Overlay;

    public Color Color { get; set; } = new(0.45f, 0.35f, 0.75f);

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        Paint.BlendMode = BlendMode switch
        {
            OverlayBlendMode.Additive => SKBlendMode.Plus,
            OverlayBlendMode.ScreenBlend => SKBlendMode.Screen,
            OverlayBlendMode.Multiply => SKBlendMode.Multiply,
            OverlayBlendMode.Overlay => SKBlendMode.Overlay,
            _ => SKBlendMode.SrcOver,
        };
        // With a Strength of 0 the colour is transparent, and each of these blends leaves the
        // canvas as it was.
        Paint.ColorF = Color.WithAlpha(Strength);
        canvas.DrawRect(0, 0, picture.Width, picture.Height, Paint);
    }
}
