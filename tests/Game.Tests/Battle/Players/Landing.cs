using System.Numerics;

namespace Orvel.Game.Tests.Battle;

/// <summary>Where a block comes to rest when it falls straight down, as somebody sees it who looks at the cells.</summary>
/// <param name="Top">How high the block then reaches.</param>
/// <param name="Hold">How far its weight may shift before it tips over; negative when it tips at once.</param>
internal readonly record struct Landing(float Top, float Hold)
{
    private const float Cell = 0.448f, HalfSide = 0.13f, Near = 0.03f;

    /// <param name="block">The middles of its cells round its own.</param>
    public static Landing Of(Vector2[] block, float x, Vector2[] below)
    {
        var touches = new List<(float Height, float Place)>();
        foreach (var cell in block)
            foreach (var other in below)
                if (cell.X + x - other.X is > -Cell and < Cell and var aside)
                    touches.Add((other.Y + MathF.Sqrt(Cell * Cell - aside * aside) - cell.Y, other.X + aside / 2));
        if (touches.Count == 0)
            return new Landing(0, -1);
        var height = touches.Max(static x => x.Height);
        var places = touches.Where(x => x.Height > height - Near).Select(static x => x.Place).ToArray();
        var weight = x + block.Average(static x => x.X);
        return new Landing(height + block.Max(static x => x.Y), HalfSide + MathF.Min(weight - places.Min(), places.Max() - weight));
    }
}
