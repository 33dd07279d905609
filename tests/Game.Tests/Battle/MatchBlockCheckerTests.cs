using System.Numerics;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>Towers are written as the heights of their columns, in rows.</summary>
public sealed class MatchBlockCheckerTests
{
    [Theory]
    [InlineData("0000", "0000")]
    [InlineData("3312", "1132")]
    [InlineData("5105", "1501")]
    public void The_surface_is_read_from_its_highest_row(string heights, string surface) =>
        Assert.Equal(surface, Read(heights).ScanBlockPattern(0, 3 * MatchBlockChecker.BLOCK_INTERVAL_X, 5));

    [Fact]
    public void The_deepest_that_is_told_is_sixteen() =>
        Assert.Equal("1100", new MatchBlockChecker(At([20, 5, 4]), default).ScanBlockPattern(0, 2.5f * MatchBlockChecker.BLOCK_INTERVAL_X, 9));

    [Theory]
    [InlineData("443344", 2.5f)] // reached from the left, and the hollow's own height does not matter
    [InlineData("55552225", null)]
    public void A_hollow_is_found_wherever_it_lies(string heights, float? place)
    {
        var found = Read(heights).SearchPattern(["1221"], 5);
        Assert.Equal(place, found is { DropX: var x } ? MathF.Round(x / MatchBlockChecker.BLOCK_INTERVAL_X - 0.5f, 3) : null);
    }

    [Fact]
    public void A_place_between_the_columns_has_no_surface() => Assert.Equal("", Read("3333").ScanBlockPattern(0.01f, 0.02f, 5));

    private static MatchBlockChecker Read(string heights) => new(At([.. heights.Select(static x => x - '0')]), default);

    private static Func<Vector2, bool> At(int[] heights) => point =>
        (int)MathF.Round(point.X / MatchBlockChecker.BLOCK_INTERVAL_X) is var column && column < heights.Length
        && (int)MathF.Round(point.Y / MatchBlockChecker.BLOCK_INTERVAL_Y) < heights[column];
}
