/*
 * Checks how many levels of a rising line lie at or below a height, how high the last of them is,
 * and that counting ends on a line that stops rising.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

public sealed class RisingLineTests
{
    /// <summary>
    /// Each gap is 10 wider than the one before: 100, 150 (+50), 210 (+60), 280 (+70).
    /// </summary>
    private static readonly RisingLine Line = new(first: 100, step: 50, growth: 10);

    [Theory]
    [InlineData(99, 0, 100)]
    [InlineData(100, 1, 100)]
    [InlineData(149, 1, 100)]
    [InlineData(150, 2, 150)]
    [InlineData(279, 3, 210)]
    [InlineData(280, 4, 280)]
    public void Counts_the_levels_below_a_height(int meter, int reached, int highest)
    {
        // Below the first level the count is 0, yet the height answered is that of the first
        // level: 99 gives 0 and 100.
        Assert.Equal(reached, Line.CountReached(meter));
        Assert.Equal(highest, Line.HeightReached(meter));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, -5)]
    public void A_line_that_does_not_rise_is_no_endless_search(int step, int growth) =>
        Assert.True(new RisingLine(10, step, growth).CountReached(100000) < 10);
}
