using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>The pixels of an artwork without its empty border.</summary>
/// <param name="Source">Which pixels of the image belong to it.</param>
/// <param name="Offset">Where their upper left corner stands in the coordinates of the work, in pixels.</param>
public sealed record Raster(SKImage Image, SKRectI Source, SKPointI Offset)
{
    private const int SketchScale = 8;

    public static SKImageInfo Info(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    public static Raster Paint(Artwork work, float scale)
    {
        var window = SKRectI.Ceiling(SKMatrix.CreateScale(scale, scale).MapRect(work.Window), outwards: true);
        return Paint(work, scale, SKRectI.Intersect(window, Sketch(work, scale, window)));
    }

    /// <summary>Most works fill a small part of their window. A tiny picture tells which, and saves painting the rest.</summary>
    private static SKRectI Sketch(Artwork work, float scale, SKRectI window)
    {
        var small = new SKRectI(window.Left / SketchScale - 1, window.Top / SketchScale - 1, window.Right / SketchScale + 1, window.Bottom / SketchScale + 1);
        var sketch = Paint(work, scale / SketchScale, small);
        sketch.Image.Dispose();
        var seen = SKRectI.Inflate(SKRectI.Create(sketch.Offset, sketch.Source.Size), 1, 1);
        return new SKRectI(seen.Left * SketchScale, seen.Top * SketchScale, seen.Right * SketchScale, seen.Bottom * SketchScale);
    }

    private static Raster Paint(Artwork work, float scale, SKRectI window)
    {
        using var surface = SKSurface.Create(Info(window.Width, window.Height));
        surface.Canvas.Translate(-window.Left, -window.Top);
        surface.Canvas.Scale(scale);
        work.Paint(surface.Canvas);

        var image = surface.Snapshot();
        var seen = Seen(image);
        return new Raster(image, seen, new SKPointI(window.Left + seen.Left, window.Top + seen.Top));
    }

    /// <summary>The smallest rectangle with all pixels that show anything; one pixel where none does.</summary>
    private static SKRectI Seen(SKImage image)
    {
        using var pixels = image.PeekPixels();
        var colours = MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan());
        var start = colours.IndexOfAnyExcept(0u);
        if (start < 0)
            return SKRectI.Create(1, 1);

        var width = image.Width;
        var (top, bottom) = (start / width, colours.LastIndexOfAnyExcept(0u) / width + 1);
        var (left, right) = (width, 0);
        for (var y = top; y < bottom; y++)
        {
            var row = colours.Slice(y * width, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
        }
        return new SKRectI(left, top, right, bottom);
    }
}
