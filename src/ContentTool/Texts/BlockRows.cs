using System.Globalization;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// The shapes of blocks and grounds, from which prefabs are made as from a table: cells, the convex pieces that they are,
/// and the outline around them.
/// </summary>
internal static class BlockRows
{
    public const string Blocks = "blocks", Grounds = "grounds", Nuts = "nuts";

    /// <summary>So the art calls the blocks that enemies put in the place of others.</summary>
    private const string Nut = "block_nut";

    /// <summary>
    /// The battle hangs a new block up by this share of its longer side. Long blocks need less to turn freely, and would hang
    /// before the enemies: they come down by the rest.
    /// </summary>
    private const float HangingShare = 0.75f;

    /// <summary>The least that a block hangs over the line.</summary>
    private const float LeastHanging = 130;

    /// <summary>What a round corner takes of each side.</summary>
    private const float RoundedSide = 13;

    /// <summary>In the order of their codes.</summary>
    private static readonly string[] Attributes = ["wind", "thunder", "water", "fire", "wood", "soil"];

    /// <summary>Of each row a function from column to text; none for another table.</summary>
    public static IEnumerable<Func<string, string?>>? Of(string table, string content)
    {
        if (table is not (Blocks or Grounds or Nuts))
            return null;
        var file = Path.Combine(content, "art", "blocks.json");
        var shapes = ArtJson.Parse<BlockShapes>(file, File.ReadAllText(file));
        return table switch
        {
            Blocks => Enumerable.Range(0, Attributes.Length).SelectMany(attribute => BlocksOf(shapes, attribute)),
            Grounds => shapes.Grounds.Select(x => Row(shapes, Lower(x.Value, shapes.CellSide), isUpright: false, ("id", x.Key), ("top", Describe(shapes.CellSide)))),
            _ => shapes.Bodies.Where(static x => x.Key.StartsWith(Nut, StringComparison.Ordinal)).Select(static x => NutRow(x.Key, x.Value.Outline)),
        };
    }

    private static Func<string, string?> NutRow(string picture, Vector2[] outline) => column => column switch
    {
        "name" => picture["block_".Length..],
        "outline" => List(outline),
        "hanging" => Describe(HangingOffset([outline])),
        _ => null,
    };

    private static IEnumerable<Func<string, string?>> BlocksOf(BlockShapes shapes, int attribute)
    {
        var name = Attributes[attribute];
        foreach (var (shape, cells) in shapes.Cells)
            yield return Row(shapes, cells, shapes.Upright.Contains($"{shape}_{name}"),
                ("shape", shape), ("name", name), ("attribute", Describe(attribute + 1)));
    }

    /// <summary>The art hangs a ground up by its highest cells; in the game their upper edge is the zero of all heights.</summary>
    private static float[][] Lower(float[][] cells, float by) => [.. cells.Select(x => new[] { x[0], x[1] + by })];

    private static string Describe(float number) => number.ToString(CultureInfo.InvariantCulture);

    private static Func<string, string?> Row(BlockShapes shapes, float[][] cells, bool isUpright, params (string Column, string Value)[] others)
    {
        var turn = Matrix3x2.CreateRotation(isUpright ? MathF.PI / 2 : 0);
        var places = cells.Select(static x => new Vector2(x[0], x[1])).ToArray();
        var middles = places.Select(x => Vector2.Transform(x, turn));
        var pieces = places.Select(x => shapes.CornersOf(x).Select(corner => Vector2.Transform(corner, turn)).ToArray()).ToArray();
        return column => column switch
        {
            "cells" => List(middles),
            "pieces" => $"[{string.Join(' ', pieces.Select(static x => List(Blunt(x))))}]",
            "outline" => List(CellOutline.Around(pieces)),
            "hanging" => Describe(HangingOffset(pieces)),
            _ => others.FirstOrDefault(x => x.Column == column).Value,
        };
    }

    /// <summary>Cuts the corners that the art rounds, so that stones nestle where they seem to.</summary>
    private static IEnumerable<Vector2> Blunt(Vector2[] corners)
    {
        for (var i = 0; i < corners.Length; i++)
            foreach (var neighbour in (int[])[i + corners.Length - 1, i + 1])
                yield return corners[i] + Vector2.Normalize(corners[neighbour % corners.Length] - corners[i]) * RoundedSide;
    }

    /// <summary>In units of the world.</summary>
    private static float HangingOffset(Vector2[][] pieces)
    {
        var corners = pieces.SelectMany(static x => x).ToArray();
        var longest = MathF.Max(corners.Max(static x => x.X) - corners.Min(static x => x.X), corners.Max(static x => x.Y) - corners.Min(static x => x.Y));
        var radius = corners.Max(static x => x.Length());
        return (MathF.Max(radius, LeastHanging) - longest * HangingShare) / Screen.UnitsInWorld;
    }

    private static string List(IEnumerable<Vector2> points) =>
        $"[{string.Join("  ", points.Select(static x => string.Create(CultureInfo.InvariantCulture, $"{x.X:0.##} {x.Y:0.##}")))}]";
}
