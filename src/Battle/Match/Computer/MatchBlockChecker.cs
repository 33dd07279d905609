using System.Numerics;

namespace Orvel.InGame;

/// <summary>
/// Reads how the surface of a tower runs: a digit for each column, half a cell wide. 1 stands where it is highest, each further one a
/// row deeper, 0 where nothing is found.
/// </summary>
/// <param name="isHit">Whether a block covers this point.</param>
/// <param name="origin">The lowest row of the first column.</param>
public sealed class MatchBlockChecker(Func<Vector2, bool> isHit, Vector2 origin)
{
    public const float BLOCK_INTERVAL_X = 0.2291665f, BLOCK_INTERVAL_Y = 0.19f;
    public const int numOfBlockX = 24;

    private const int Deepest = 16;

    /// <summary>The surface between two places, read downwards from the first row that lies below a height.</summary>
    public string ScanBlockPattern(float minX, float maxX, float minY) =>
        Write(ReadDepths([.. Enumerable.Range(0, numOfBlockX).Where(x => PlaceOf(x) >= minX && PlaceOf(x) <= maxX)], minY, Deepest));

    /// <summary>The first place whose surface has one of these shapes, and where to let a block fall there.</summary>
    public (string Pattern, float DropX)? SearchPattern(IEnumerable<string> patternList, float minY)
    {
        var depths = ReadDepths([.. Enumerable.Range(0, numOfBlockX)], minY, int.MaxValue);
        foreach (var patterns in patternList.GroupBy(static x => x.Length))
            for (var from = 0; from + patterns.Key < numOfBlockX; from++)
                if (Write(Normalise(depths.AsSpan(from, patterns.Key))) is var shape && patterns.Contains(shape))
                    return (shape, (PlaceOf(from) + PlaceOf(from + patterns.Key)) / 2);
        return null;
    }

    private float PlaceOf(int column) => origin.X + column * BLOCK_INTERVAL_X;

    private int[] ReadDepths(int[] columns, float minY, int deepest)
    {
        var depths = new int[columns.Length];
        var depth = 1;
        for (var row = (int)MathF.Floor((minY - origin.Y) / BLOCK_INTERVAL_Y) - 1; row >= 0 && depth <= deepest && depths.Contains(0); row--)
        {
            for (var i = 0; i < columns.Length; i++)
                if (depths[i] == 0 && isHit(new Vector2(PlaceOf(columns[i]), origin.Y + row * BLOCK_INTERVAL_Y)))
                    depths[i] = depth;
            if (depths.AsSpan().ContainsAnyExcept(0))
                depth++;
        }
        return depths;
    }

    private static int[] Normalise(ReadOnlySpan<int> depths)
    {
        var shape = depths.ToArray();
        var highest = shape.Where(static x => x > 0).DefaultIfEmpty(1).Min();
        return [.. shape.Select(x => x == 0 || x - highest + 1 >= Deepest ? 0 : x - highest + 1)];
    }

    private static string Write(int[] depths) => string.Concat(depths.Select(static x => $"{x:x}"));
}
