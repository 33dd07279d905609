using Orvel.Engine;

namespace Orvel.Game.Tests.Battle;

/// <summary>When a structure counts as resting. A frame is a thirtieth of a second.</summary>
public sealed class SettlingTests : BattleTest
{
    /// <summary>One that rocks for ever is stopped at the fourth try, after 15, 17, 19 and 21 seconds; one that only creeps at the first.</summary>
    [Theory]
    [InlineData(0.2f, 21)]
    [InlineData(0.05f, 15)]
    [InlineData(0.005f, 2.1f)]
    public void Nothing_moves_for_ever(float speed, float seconds)
    {
        Begin();
        var block = Blocks.GeneOrvelObject!;
        Blocks.SetFallStartFall();
        var frames = 0;
        do
        {
            block.Body.IsLive = true;
            block.Body.Velocity = new(speed, 0);
            frames++;
        }
        while (Blocks.CheckMove());
        Assert.Equal(seconds, frames * Clock.FrameTime, 0.3f);
    }
}
