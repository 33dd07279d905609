using System.Numerics;

namespace Orvel.ContentTool;

/// <summary>The line around cells that lie side by side.</summary>
internal static class CellOutline
{
    /// <summary>Places in the art are rounded; corners that lie closer are the same.</summary>
    private const float Same = 2;

    public static List<Vector2> Around(IReadOnlyList<Vector2[]> cells)
    {
        var sides = cells.SelectMany(static cell => cell.Select((corner, i) => (From: corner, To: cell[(i + 1) % cell.Length]))).ToList();
        var outer = sides.FindAll(side => !sides.Exists(x => IsSame(x.From, side.To) && IsSame(x.To, side.From)));
        var outline = new List<Vector2>();
        for (var side = outer[0]; outline.Count < outer.Count; side = outer.Find(x => IsSame(x.From, side.To)))
            outline.Add(side.From);
        return outline;
    }

    private static bool IsSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Same * Same;
}
