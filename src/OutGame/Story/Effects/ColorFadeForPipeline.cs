/*
 * Covers the picture with a rectangle whose alpha is Strength, so that 0 leaves it visible and 1
 * hides it.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Lets the picture vanish in a colour.</summary>
public sealed class ColorFadeForPipeline : StoryImageEffect
{
    public Color Color { get; set; } = Color.Black;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        Paint.ColorF = Color.WithAlpha(Strength);
        canvas.DrawRect(0, 0, picture.Width, picture.Height, Paint);
    }
}
