using System.Numerics;
using System.Text.Json.Serialization;

namespace Orvel.ContentTool;

/// <summary>The body of something that is no block of cells: a polygon, or a round one.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Skip)]
internal sealed record BodyShape(float[][]? Polygon, float Radius)
{
    private const int CornersOfRound = 12;

    public Vector2[] Outline => Polygon != null
        ? [.. Polygon.Select(static x => new Vector2(x[0], x[1]))]
        : [.. Enumerable.Range(0, CornersOfRound).Select(i => Radius * new Vector2(MathF.Cos(i * MathF.Tau / CornersOfRound), MathF.Sin(i * MathF.Tau / CornersOfRound)))];
}
