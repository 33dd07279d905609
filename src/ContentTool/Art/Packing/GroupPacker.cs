/*
 * Pack looks up the fingerprint of each recipe in the log of last time and returns the old places
 * if the old pages hold exactly these sprites. Otherwise it gathers a raster for each one, cut
 * from an old page or painted, lets PageLayout arrange them and writes the pages. The log is only
 * read here; new places reach the caller through the result.
 */
using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Brings the sprites of a group onto pages, painting only those that it doesn't find on the pages of last time.</summary>
public sealed class GroupPacker(string folder, PackLog last)
{
    /// <summary>
    /// Sprites taken in parallel may ask for the same page at once. GetOrAdd can then make two Lazy
    /// objects, but only the stored one is evaluated, so the page is read once.
    /// </summary>
    private readonly ConcurrentDictionary<string, Lazy<SKImage>> _lastPages = [];

    public IEnumerable<(string Fingerprint, PackedPixels Pixels)> Pack(string group, IReadOnlyCollection<SpriteRecipe> recipes)
    {
        var kept = recipes.Select(recipe => (recipe.Fingerprint, Pixels: last.Find(recipe.Fingerprint))).ToArray();
        // The counts must match too: if 3 wanted sprites lie on a page that holds 5, then 5 is not
        // 3, and the group is packed again without the 2 that nobody wants.
        if (kept.All(sprite => sprite.Pixels != null) && kept.Select(sprite => sprite.Pixels!.Page).Distinct().Sum(last.CountOn) == kept.Length)
            return kept!;

        // Keeps the order of the recipes, since sprites of equal height are laid out in it and the
        // page name depends on it.
        var rasters = recipes.AsParallel().AsOrdered().Select(recipe => (recipe.Fingerprint, Raster: Take(recipe))).ToArray();
        return PageLayout.Arrange(rasters, sprite => sprite.Raster.Source.Size).SelectMany(page => Write(group, page.Items)).ToArray();
    }

    private Raster Take(SpriteRecipe recipe) => last.Find(recipe.Fingerprint) is { } pixels
        ? new Raster(LastPage(pixels.Page), pixels.Source, pixels.Offset)
        : Raster.Paint(recipe.Work, recipe.Scale);

    private SKImage LastPage(string page) =>
        _lastPages.GetOrAdd(page, name => new Lazy<SKImage>(() => PixelFile.Read(Path.Combine(folder, name)))).Value;

    private IEnumerable<(string, PackedPixels)> Write(string group, IReadOnlyList<((string Fingerprint, Raster Raster) Sprite, SKPointI Place)> sprites)
    {
        // The page is only as large as the furthest right and bottom edges need.
        var size = new SKSizeI(
            sprites.Max(sprite => sprite.Place.X + sprite.Sprite.Raster.Source.Width),
            sprites.Max(sprite => sprite.Place.Y + sprite.Sprite.Raster.Source.Height));
        using var surface = SKSurface.Create(Raster.Info(size.Width, size.Height));
        foreach (var ((_, raster), place) in sprites)
            surface.Canvas.DrawImage(raster.Image, raster.Source, SKRect.Create(place, raster.Source.Size), SKSamplingOptions.Default);

        // A page is named after what lies on it and never written over, so a pack that is broken off leaves the last one whole.
        var content = SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(sprites.Select(sprite => sprite.Sprite.Fingerprint))));
        var page = $"{group}-{Convert.ToHexString(content, 0, 4)}.pixels";
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, page))!);
        using var pixels = surface.PeekPixels();
        PixelFile.Write(Path.Combine(folder, page), pixels);
        return sprites.Select(sprite => (sprite.Sprite.Fingerprint, new PackedPixels(page, SKRectI.Create(sprite.Place, sprite.Sprite.Raster.Source.Size), sprite.Sprite.Raster.Offset)));
    }
}
