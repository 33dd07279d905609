using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

public sealed class InGameTimerTests : GameTest
{
    [Fact]
    public void TimeStandsStillWhilePaused()
    {
        var timer = new InGameTimer();
        timer.Start();
        Pass(2);
        timer.Pause();
        Pass(3);
        timer.Pause();
        Assert.Equal((2, 3), (MathF.Round(timer.ElapsedTime), MathF.Round(timer.CurrentPausedDuration)));
        timer.Start();
        Pass(1);
        Assert.Equal((3, 3), (MathF.Round(timer.ElapsedTime), MathF.Round(timer.pausedTotalTime)));
    }

    private static void Pass(int seconds)
    {
        for (var frame = 0; frame < seconds * Clock.FramesPerSecond; frame++)
            FrameLoop.Advance();
    }
}
