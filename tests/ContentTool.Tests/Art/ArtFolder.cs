/*
 * Gives each packer test a temporary content folder of its own, so that tests do not meet in the
 * same files. The constructor writes a few drawings and bare tables; a test adds or replaces files
 * with Write, calls Pack and examines the store, using Colour for single pixels. Dispose deletes
 * the folder with the packed output in it, so look at pages before then.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool.Tests;

/// <summary>A small content folder: a square that is red on its left and blue on its right, a green dot, and what a test adds.</summary>
internal sealed class ArtFolder : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("orvel-art-").FullName;

    public ArtFolder()
    {
        Write("art/drawings/shapes/square.svg", """
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40">
            <path d="M0 0H20V40H0Z" fill="#FF0000"/><path d="M20 0H40V40H20Z" fill="#0000FF"/></svg>
            """);
        Write("art/drawings/dots/dot.svg", Dot("#00FF00"));
        Write("art/figure.json", """{"view": [0, 0, 1, 1], "key_colours": {}, "bones": {}, "order": [], "poses": {}, "expressions": []}""");
        foreach (var table in new[] { "cast", "enemies", "icons", "palettes", "forms", "sprites", "pictures/banners" })
            Write($"art/{table}.json", "{}");
        Write("masters/items.csv", "id,kind,name\n");
    }

    /// <summary>
    /// Stays the same for every Pack of one folder, so a second run meets the output of the first.
    /// </summary>
    public string Target => Path.Combine(_root, "packed");

    /// <summary>
    /// The circle touches all four sides of a 10 by 10 view, so its middle, pixel (5, 5) at scale
    /// 1, has the plain colour while the corners stay empty.
    /// </summary>
    public static string Dot(string colour) =>
        $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="-5 -5 10 10"><circle r="5" fill="{colour}"/></svg>""";

    public void Write(string file, string text)
    {
        var path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public SpriteStore Pack()
    {
        ArtPacker.Pack(_root, Target);
        return SpriteStore.Open(Target);
    }

    /// <summary>The colour of a sprite at a point of its nominal rectangle, as #RRGGBBAA.</summary>
    public static string Colour(Sprite sprite, int x, int y)
    {
        // Blocks until the page's pixels are there, since the drawing below needs them.
        sprite.Page.Load().Wait();
        // The surface has the nominal size, so x and y mean the same even for a sprite stored with
        // fewer pixels.
        using var surface = SKSurface.Create(new SKImageInfo((int)sprite.Size.Width, (int)sprite.Size.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        surface.Canvas.DrawSprite(sprite, SKRect.Create(sprite.Size));
        using var pixels = surface.PeekPixels();
        var colour = pixels.GetPixelColor(x, y);
        return $"#{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}{colour.Alpha:X2}";
    }

    public void Dispose() => Directory.Delete(_root, recursive: true);
}
