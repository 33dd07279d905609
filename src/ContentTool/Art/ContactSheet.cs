/*
 * Paints one sheet with all sprites of an atlas in a grid, sorted by name, each with its name
 * below it. The public Draw opens the store, waits until the atlas is loaded, works out the grid
 * and saves the encoded image. The private one paints a single sprite as if its cell began at the
 * origin.
 */
using Orvel.Engine;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Draws all sprites of an atlas with their names, for people who want to see what was packed.</summary>
public static class ContactSheet
{
    private const int Width = 1600;
    private const int Cell = 200;
    private const int Gap = 12;
    private const int LabelHeight = 26;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public static void Draw(string folder, string name, string file)
    {
        var store = SpriteStore.Open(folder);
        var atlas = store.FindAtlas(name) ?? throw new ContentException(folder, 1, $"There is no atlas {name}.{Nearest.Advice(name, store.Atlases.Select(known => known.Name))}");
        atlas.Load().Wait();
        var columns = Width / Cell;
        // Rounds up, so that a row that is only partly filled counts: with 8 columns, 9 sprites
        // give (9 + 7) / 8 = 2 rows.
        var rows = (atlas.Sprites.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(Width, rows * (Cell + LabelHeight)));
        surface.Canvas.Clear(new SKColor(0xFFB4E4FF));
        foreach (var (i, sprite) in atlas.Sprites.OrderBy(sprite => sprite.Name).Index())
        {
            surface.Canvas.Save();
            // Index 9 is column 1 of row 1, so its cell begins at (200, 226). Restore undoes the
            // shift before the next sprite.
            surface.Canvas.Translate(i % columns * Cell, i / columns * (Cell + LabelHeight));
            Draw(surface.Canvas, sprite);
            surface.Canvas.Restore();
        }

        using var image = surface.Snapshot();
        using var data = image.Encode();
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    private static void Draw(SKCanvas canvas, Sprite sprite)
    {
        var place = SKRect.Create(Gap / 2f, Gap / 2f, Cell - Gap, Cell - Gap).AspectFit(sprite.Source.Size);
        canvas.DrawImage(sprite.Image, sprite.Source, place, Smooth);
        Lettering.Write(sprite.Name, SKRect.Create(0, Cell, Cell, LabelHeight), 15, isCentred: true, new SKColor(0xFF2B2350), null).Paint(canvas);
    }
}
