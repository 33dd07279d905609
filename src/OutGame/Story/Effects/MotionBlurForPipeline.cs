/*
 * Keeps a surface from frame to frame and blends each new picture into it, so that older ones fade
 * step by step. A change of size starts it afresh with the whole picture, and OnDisabled drops it,
 * so no old trace returns later.
 */
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Whatever moves leaves a trace.</summary>
public sealed class MotionBlurForPipeline : StoryImageEffect
{
    private const float MostBlur = 0.92f;

    private SKSurface? _trace;
    private SKSizeI _size;

    public float BlurAmount { get; set; } = 0.8f;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        var size = new SKSizeI(picture.Width, picture.Height);
        if (_trace == null || _size != size)
        {
            _trace?.Dispose();
            (_trace, _size) = (MakeSurface(size.Width, size.Height), size);
            _trace.Canvas.DrawImage(picture, 0, 0, Smooth);
        }
        // At 0.8 and full strength the new picture gets about 0.2 alpha; the cap keeps that from
        // falling to zero, which would freeze the trace.
        Paint.ColorF = SKColors.White.WithAlpha((byte)(255 * (1 - Math.Clamp(BlurAmount * Strength, 0, MostBlur))));
        _trace.Canvas.DrawImage(picture, 0, 0, Smooth, Paint);
        using var trace = _trace.Snapshot();
        canvas.DrawImage(trace, 0, 0, Smooth);
    }

    protected override void OnDisabled()
    {
        _trace?.Dispose();
        _trace = null;
    }
}
