using System.Runtime.InteropServices;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// The parts of a large picture that hold anything. Backgrounds are mostly holes, and filling them costs more than all the
/// rest of a screen.
/// </summary>
internal sealed class PageTiles
{
    /// <summary>Smaller pictures are drawn as a whole.</summary>
    private const int SmallestArea = 256 * 256;

    /// <summary>Tiles along the longer side. A picture out of focus has few pixels, but fills as much of the screen.</summary>
    private const int MostInRow = 60;

    private PageTiles(SKSizeI size, List<SKRectI> opaque, List<SKRectI> mixed) => (Size, Opaque, Mixed) = (size, opaque, mixed);

    /// <summary>Size of the whole page.</summary>
    public SKSizeI Size { get; }

    /// <summary>Pixels that hide whatever lies behind them.</summary>
    public List<SKRectI> Opaque { get; }

    public List<SKRectI> Mixed { get; }

    /// <summary>None for a picture that isn't large.</summary>
    public static PageTiles? Of(SKImage image)
    {
        if (image.Width * image.Height < SmallestArea || image.PeekPixels() is not { } pixmap)
            return null;
        using (pixmap)
        {
            var pixels = MemoryMarshal.Cast<byte, uint>(pixmap.GetPixelSpan());
            var (opaque, mixed) = (new List<SKRectI>(), new List<SKRectI>());
            var tileSize = Math.Max(image.Width, image.Height) / MostInRow + 1;
            for (var top = 0; top < image.Height; top += tileSize)
            {
                var bottom = Math.Min(top + tileSize, image.Height);
                for (var left = 0; left < image.Width; left += tileSize)
                {
                    var tile = new SKRectI(left, top, Math.Min(left + tileSize, image.Width), bottom);
                    if (KindOf(pixels, image.Width, tile) is { } isOpaque)
                        AddToRow(isOpaque ? opaque : mixed, tile);
                }
                JoinRows(opaque, top);
                JoinRows(mixed, top);
            }
            return new PageTiles(image.Info.Size, opaque, mixed);
        }
    }

    /// <summary>Whether a tile is opaque; none where it is empty.</summary>
    private static bool? KindOf(ReadOnlySpan<uint> pixels, int width, SKRectI tile)
    {
        var (isEmpty, isOpaque) = (true, true);
        for (var y = tile.Top; y < tile.Bottom && (isEmpty || isOpaque); y++)
        {
            var row = pixels.Slice(y * width + tile.Left, tile.Width);
            isEmpty = isEmpty && !row.ContainsAnyExcept(0u);
            isOpaque = isOpaque && !row.ContainsAnyInRange(0u, 0xFEFFFFFFu);
        }
        return isEmpty ? null : isOpaque;
    }

    private static void AddToRow(List<SKRectI> tiles, SKRectI tile)
    {
        if (tiles.Count > 0 && tiles[^1] is var last && last.Top == tile.Top && last.Right == tile.Left)
            tiles[^1] = last with { Right = tile.Right };
        else
            tiles.Add(tile);
    }

    /// <summary>Lengthens what ends where the newest row begins and is just as wide as a part of it.</summary>
    private static void JoinRows(List<SKRectI> tiles, int top)
    {
        for (var i = tiles.Count - 1; i >= 0 && tiles[i].Top == top; i--)
        {
            var added = tiles[i];
            var above = tiles.FindIndex(x => x.Bottom == top && x.Left == added.Left && x.Right == added.Right);
            if (above < 0)
                continue;
            tiles[above] = tiles[above] with { Bottom = added.Bottom };
            tiles.RemoveAt(i);
        }
    }
}
