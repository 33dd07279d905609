/*
 * Feeds a meter one angle after another and checks the largest turn it has summed up in either
 * direction.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

public sealed class RollMeterTests
{
    /// <summary>
    /// In the first row the step from 300 to 40 counts as +100, so 90 stands for 450; going on to
    /// 350 turns back by 100 and adds nothing.
    /// </summary>
    [Theory]
    [InlineData(new float[] { 100, 200, 300, 40, 90, 350 }, 450)]
    [InlineData(new float[] { 80, 0, 80, 0 }, 80)]
    [InlineData(new float[] { 359, 1, 359 }, 1)]
    [InlineData(new float[] { -90, -180 }, 180)]
    public void Measures_the_furthest_turn_in_one_direction(float[] angles, float most)
    {
        var meter = new RollMeter();
        meter.Begin(0);
        foreach (var angle in angles)
            meter.Follow(angle);
        Assert.Equal(most, meter.Most, 0.01);
    }
}
