/*
 * Cuts a sprite into cells and feeds them as triangles to a TriangleBatch. Add finds the edges
 * across and down, each pairing a drawn place with a place on the page, then takes one way:
 * prepared tiles, a round gauge, or a grid whose edges a straight gauge may have shortened. Every
 * way reserves room in the batch before adding points, and uses the matrix and colour that Add has
 * stored for this call.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>Turns sprites into triangles: whole, with corners that keep their size, or the share of them that a gauge shows.</summary>
internal sealed class SpriteShaper(TriangleBatch batch)
{
    /// <summary>
    /// A cell has four corners, and each straight cut through a convex shape adds at most one: two
    /// cuts leave no more than six.
    /// </summary>
    private const int MostCorners = 8;

    private Matrix3x2 _toPixels;
    private uint _color;

    /// <param name="image">The pixels of the sprite's page.</param>
    /// <param name="place">The nominal rectangle, y down.</param>
    /// <param name="unit">Length of a canvas unit in the space of the place.</param>
    public void Add(Sprite sprite, SKImage image, Mixing mixing, SKRect place, float unit, Fill fill, in Matrix3x2 toPixels, uint color)
    {
        (_toPixels, _color) = (toPixels, color);
        batch.Use(image, mixing);
        // Room for three cells, which have four edges; Cuts returns the part in use.
        Span<Cut> across = stackalloc Cut[4], down = stackalloc Cut[4];
        across = Cuts(across, place.Left, place.Width, sprite.Size.Width, unit, sprite.Margin.Left, sprite.Margin.Right,
            sprite.Corners.Left, sprite.Corners.Right, sprite.Source.Left, sprite.Source.Right, sprite.Scale);
        down = Cuts(down, place.Top, place.Height, sprite.Size.Height, unit, sprite.Margin.Top, sprite.Margin.Bottom,
            sprite.Corners.Top, sprite.Corners.Bottom, sprite.Source.Top, sprite.Source.Bottom, sprite.Scale);
        // Tiles serve only a whole sprite drawn as one cell, because Between interpolates over
        // just two edges, and only if they were made for a source of this size.
        if (fill.Amount >= 1 && across.Length == 2 && down.Length == 2 && sprite.Page.Tiles is { } tiles && tiles.Size == sprite.Source.Size)
        {
            AddTiles(tiles.Mixed, across, down);
            // The opaque tiles may mix in another way; the batch then flushes the mixed ones
            // first.
            batch.Use(image, mixing.Over(color));
            AddTiles(tiles.Opaque, across, down);
            return;
        }
        // The "or" belongs to the pattern, so the test of the amount holds for both directions.
        if (fill.Amount < 1 && fill.Direction is FillDirection.Clockwise or FillDirection.CounterClockwise)
        {
            AddRound(across, down, place, fill);
            return;
        }
        // Since y points down, Down fills from the top edge, and Up, the remaining case, from the
        // bottom.
        if (fill.Amount < 1 && fill.Direction is FillDirection.Right or FillDirection.Left)
            across = Filled(across, place.Left, place.Width, fill.Amount, fromStart: fill.Direction == FillDirection.Right);
        else if (fill.Amount < 1)
            down = Filled(down, place.Top, place.Height, fill.Amount, fromStart: fill.Direction == FillDirection.Down);
        AddGrid(across, down);
    }

    /// <summary>
    /// The edges of the cells along one direction. Where corners keep their size there are three cells, otherwise one.
    /// </summary>
    private static Span<Cut> Cuts(Span<Cut> cuts, float start, float length, float nominal, float unit,
        float marginBefore, float marginAfter, float cornerBefore, float cornerAfter, int pageStart, int pageEnd, float scale)
    {
        // At its nominal size a sprite needs no separate corners: one cell gives the same picture.
        var keepsCorners = cornerBefore + cornerAfter > 0 && length != nominal * unit;
        var stretch = keepsCorners ? unit : length / nominal;
        cuts = cuts[..(keepsCorners ? 4 : 2)];
        // The margin lies outside the nominal place but belongs to the source on the page, so the
        // outer edges reach beyond the place.
        cuts[0] = new Cut(start - marginBefore * stretch, pageStart);
        cuts[^1] = new Cut(start + length + marginAfter * stretch, pageEnd);
        if (!keepsCorners)
            return cuts;
        // Corners shrink where they would overlap: with a length of 30, corners of 20 and 20 and a
        // unit of 1, the factor is 0.75 and both inner edges meet at 15.
        var squeeze = unit * MathF.Min(1, length / ((cornerBefore + cornerAfter) * unit));
        // Place and page part here: the drawn corner may shrink, while the page still gives the
        // whole corner, in sprite units times the scale.
        cuts[1] = new Cut(start + cornerBefore * squeeze, pageStart + (marginBefore + cornerBefore) * scale);
        cuts[2] = new Cut(start + length - cornerAfter * squeeze, pageEnd - (marginAfter + cornerAfter) * scale);
        return cuts;
    }

    /// <summary>The edges of what a gauge shows: those beyond its end are left out.</summary>
    private static Span<Cut> Filled(Span<Cut> cuts, float start, float length, float amount, bool fromStart)
    {
        // With edges at 0, 20, 180 and 200 and an amount of 0.25, the end is 50 from the start,
        // which leaves 0, 20, 50; from the other side it is 150, which leaves 150, 180, 200.
        var end = start + length * (fromStart ? amount : 1 - amount);
        for (var i = 0; i < cuts.Length - 1; i++)
        {
            var (before, after) = (cuts[i], cuts[i + 1]);
            if (end < before.Place || end > after.Place)
                continue;
            var share = (end - before.Place) / (after.Place - before.Place);
            // Overwrites the edge in the caller's buffer. The page place moves by the same share,
            // so the picture is cut off, not squeezed.
            cuts[fromStart ? i + 1 : i] = new Cut(end, before.Page + (after.Page - before.Page) * share);
            return fromStart ? cuts[..(i + 2)] : cuts[i..];
        }
        return cuts;
    }

    private void AddTiles(List<SKRectI> tiles, ReadOnlySpan<Cut> across, ReadOnlySpan<Cut> down)
    {
        Span<Cut> columns = stackalloc Cut[2], rows = stackalloc Cut[2];
        foreach (var tile in tiles)
        {
            (columns[0], columns[1]) = (Between(across, tile.Left), Between(across, tile.Right));
            (rows[0], rows[1]) = (Between(down, tile.Top), Between(down, tile.Bottom));
            AddGrid(columns, rows);
        }
    }

    private static Cut Between(ReadOnlySpan<Cut> cuts, float page) =>
        new(cuts[0].Place + (page - cuts[0].Page) / (cuts[1].Page - cuts[0].Page) * (cuts[1].Place - cuts[0].Place), page);

    private void AddGrid(ReadOnlySpan<Cut> across, ReadOnlySpan<Cut> down)
    {
        // Reserve may flush and start counting from 0 again, so it must come before the points,
        // and for the whole grid at once. Four edges each way make 16 points and 54 indices.
        var first = batch.Reserve(across.Length * down.Length, (across.Length - 1) * (down.Length - 1) * 6);
        foreach (var y in down)
            foreach (var x in across)
                batch.AddPoint(Vector2.Transform(new Vector2(x.Place, y.Place), _toPixels), new Vector2(x.Page, y.Page), _color);
        for (var row = 0; row < down.Length - 1; row++)
        {
            for (var column = 0; column < across.Length - 1; column++)
            {
                // Points were added row by row, so the one below lies across.Length further on.
                var corner = first + row * across.Length + column;
                batch.AddTriangle(corner, corner + 1, corner + across.Length);
                batch.AddTriangle(corner + 1, corner + across.Length + 1, corner + across.Length);
            }
        }
    }

    /// <summary>The share of a turn round the middle, from the top on.</summary>
    private void AddRound(ReadOnlySpan<Cut> across, ReadOnlySpan<Cut> down, SKRect place, Fill fill)
    {
        var middle = new Vector2(place.MidX, place.MidY);
        var side = fill.Direction == FillDirection.Clockwise ? 1 : -1;
        var (sin, cos) = MathF.SinCos(Math.Clamp(fill.Amount, 0, 1) * MathF.Tau);
        // Points from the end line back into the part shown. Clockwise at 0.25 it is (0, -1),
        // upwards: together with the right half, the upper right quarter remains.
        var untilEnd = new Vector2(-cos * side, -sin);
        Span<Corner> half = stackalloc Corner[MostCorners], part = stackalloc Corner[MostCorners];
        for (var row = 0; row < down.Length - 1; row++)
        {
            for (var column = 0; column < across.Length - 1; column++)
            {
                var (left, right, top, bottom) = (across[column], across[column + 1], down[row], down[row + 1]);
                ReadOnlySpan<Corner> cell = [new(left, top), new(right, top), new(right, bottom), new(left, bottom)];
                // The first half turn is the side where the gauge starts. Cutting by halves keeps
                // each piece convex, which a share above 0.5 as a whole would not be.
                var first = CutOff(cell, half, middle, new Vector2(side, 0));
                AddFan(fill.Amount >= 0.5f ? first : CutOff(first, part, middle, untilEnd));
                // The buffer for the half is used again here, which works because the fan before
                // has already gone into the batch.
                if (fill.Amount > 0.5f)
                    AddFan(CutOff(CutOff(cell, half, middle, new Vector2(-side, 0)), part, middle, untilEnd));
            }
        }
    }

    /// <summary>What remains of a shape on the side of the middle that a direction points to.</summary>
    private static Span<Corner> CutOff(ReadOnlySpan<Corner> shape, Span<Corner> rest, Vector2 middle, Vector2 direction)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % shape.Length]);
            // Distances from the cutting line, positive on the side that stays. With 3 and -1 the
            // crossing lies at 3 / 4 of the way.
            var (inside, next) = (Vector2.Dot(from.Place - middle, direction), Vector2.Dot(to.Place - middle, direction));
            if (inside >= 0)
                rest[count++] = from;
            // A corner exactly on the line gives a product of 0: it is kept above and not added a
            // second time.
            if (inside * next < 0)
                rest[count++] = Corner.Between(from, to, inside / (inside - next));
        }
        return rest[..count];
    }

    private void AddFan(ReadOnlySpan<Corner> shape)
    {
        // Cells that the cut leaves empty or only touches have fewer than three corners and no
        // surface.
        if (shape.Length < 3)
            return;
        // All triangles start from the first corner, which covers a convex shape exactly: five
        // corners give three triangles and nine indices.
        var first = batch.Reserve(shape.Length, (shape.Length - 2) * 3);
        foreach (var corner in shape)
            batch.AddPoint(Vector2.Transform(corner.Place, _toPixels), corner.Page, _color);
        for (var i = 2; i < shape.Length; i++)
            batch.AddTriangle(first, first + i - 1, first + i);
    }

    /// <summary>An edge between two cells: where it is drawn, and where it lies on the page.</summary>
    private readonly record struct Cut(float Place, float Page);

    private readonly record struct Corner(Vector2 Place, Vector2 Page)
    {
        public Corner(Cut x, Cut y) : this(new Vector2(x.Place, y.Place), new Vector2(x.Page, y.Page)) { }

        /// <summary>
        /// Place and page move by the same share, so the picture stays where it was along a cut
        /// edge.
        /// </summary>
        public static Corner Between(in Corner a, in Corner b, float share) =>
            new(Vector2.Lerp(a.Place, b.Place, share), Vector2.Lerp(a.Page, b.Page, share));
    }
}
