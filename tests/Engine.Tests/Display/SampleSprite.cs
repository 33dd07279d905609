/*
 * Paints a bitmap through the callback, writes its pixels to a temporary file and builds a Sprite
 * on that path. Dispose deletes the file, so a test keeps the instance for as long as it uses the
 * sprite.
 */
using SkiaSharp;

namespace Orvel.Engine.Tests;

/// <summary>A sprite of 16 × 16 pixels that a test paints itself.</summary>
internal sealed class SampleSprite : IDisposable
{
    private const int Size = 16;

    private readonly string _path = Path.GetTempFileName();

    public SampleSprite(Func<int, int, uint> paint, Edges corners = default)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Each number is read as 0xAARRGGBB, so 0xFFFF0000 paints opaque red.
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
                bitmap.SetPixel(x, y, (SKColor)paint(x, y));
        PixelFile.Write(_path, bitmap.PeekPixels());
        Sprite = new Sprite { Name = "sample", Page = new SpritePage(_path), Source = new SKRectI(0, 0, Size, Size), Size = new SKSize(Size, Size), Corners = corners };
    }

    public Sprite Sprite { get; }

    public void Dispose() => File.Delete(_path);
}
