/*
 * Lays a blurred glow of the bright parts over the canvas. Draw shrinks the picture to a quarter
 * of its width and height, keeps only what lies above the threshold, and adds the result enlarged
 * and blurred.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Bright places glow.</summary>
public sealed class BloomForPipeline : StoryImageEffect
{
    private const int Reduction = 4;

    public float Threshold { get; set; } = 0.6f;

    public float Intensity { get; set; } = 0.6f;

    public float BlurSize { get; set; } = 32;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        // A channel c becomes (c - Threshold) / (1 - Threshold): at 0.6, a value of 0.8 turns into
        // 0.5, 1 stays 1, and 0.6 or less turns black. Threshold must stay below 1.
        var (scale, area) = (1 / (1 - Threshold), new SKRect(0, 0, picture.Width / Reduction, picture.Height / Reduction));
        var cut = -Threshold * scale;
        using var small = MakeSurface(picture.Width / Reduction, picture.Height / Reduction);
        using var bright = SKColorFilter.CreateColorMatrix([scale, 0, 0, 0, cut, 0, scale, 0, 0, cut, 0, 0, scale, 0, cut, 0, 0, 0, 1, 0]);
        using var only = new SKPaint { ColorFilter = bright };
        small.Canvas.DrawImage(picture, area, Smooth, only);
        using var light = small.Snapshot();
        var radius = BlurSize * picture.Height / Screen.Height / Reduction;
        using var blur = SKImageFilter.CreateBlur(radius, radius, SKShaderTileMode.Clamp);
        (Paint.ImageFilter, Paint.BlendMode, Paint.ColorF) = (blur, SKBlendMode.Plus, Color.White.WithAlpha(Intensity * Strength));
        canvas.Save();
        // The blur grows with the canvas, which is why its radius was divided by Reduction.
        canvas.Scale(Reduction);
        canvas.DrawImage(light, 0, 0, Smooth, Paint);
        canvas.Restore();
    }
}
