using System.Numerics;
using System.Text.Json.Serialization;

namespace Orvel.ContentTool;

/// <summary>What the art says of blocks: hexagonal cells that stand on a corner, and where they lie.</summary>
/// <param name="Upright">Blocks, by shape and attribute, that are drawn a quarter turn from their kind.</param>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Skip)]
internal sealed record BlockShapes(float CellWidth, float CellSide, Dictionary<string, float[][]> Cells, HashSet<string> Upright, Dictionary<string, float[][]> Grounds,
    Dictionary<string, BodyShape> Bodies)
{
    public Vector2[] CornersOf(Vector2 middle)
    {
        var (x, y) = (CellWidth / 2, CellSide / 2);
        return [.. new Vector2[] { new(0, -CellSide), new(x, -y), new(x, y), new(0, CellSide), new(-x, y), new(-x, -y) }.Select(corner => middle + corner)];
    }
}
