using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>As seen by somebody who is just waking up. A blurred picture needs few pixels, so that it costs next to nothing.</summary>
public sealed class BlurForPipeline : StoryImageEffect
{
    private const int Reduction = 4;

    public float BlurSize { get; set; } = 14;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        var radius = BlurSize * Strength * picture.Height / Screen.Height / Reduction;
        if (radius < 0.1f)
            return;
        using var small = MakeSurface(picture.Width / Reduction, picture.Height / Reduction);
        using var blur = SKImageFilter.CreateBlur(radius, radius, SKShaderTileMode.Clamp);
        Paint.ImageFilter = blur;
        small.Canvas.DrawImage(picture, new SKRect(0, 0, picture.Width / Reduction, picture.Height / Reduction), Smooth, Paint);
        using var blurred = small.Snapshot();
        canvas.DrawImage(blurred, new SKRect(0, 0, picture.Width, picture.Height), Smooth);
    }
}
