/*
 * Shrinks the picture until a square is one pixel, then enlarges it with nearest sampling, which
 * keeps the edges hard.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.OutGame;

/// <summary>Shows only large squares.</summary>
public sealed class MosaicForPipeline : StoryImageEffect
{
    /// <summary>The side of a square on a screen of the usual size.</summary>
    public float Size { get; set; } = 24;

    protected override void Draw(SKCanvas canvas, SKImage picture)
    {
        // On a picture as wide as the screen, 24 at strength 0.1 gives 2.4 and is rounded up to 3.
        // Squares of one pixel would change nothing.
        var size = MathF.Ceiling(Size * Strength * picture.Width / Screen.Width);
        if (size <= 1)
            return;
        using var small = MakeSurface((int)(picture.Width / size), (int)(picture.Height / size));
        small.Canvas.DrawImage(picture, new SKRect(0, 0, picture.Width / size, picture.Height / size), Smooth);
        using var squares = small.Snapshot();
        canvas.DrawImage(squares, new SKRect(0, 0, squares.Width * size, squares.Height * size), new SKSamplingOptions(SKFilterMode.Nearest));
    }
}
