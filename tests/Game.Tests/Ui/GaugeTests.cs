/*
 * Tests the share a UIGauge shows, its timed runs and the passing on of what is too much for it.
 * The constructor links two gauges and gives the first a maximum of 100.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class GaugeTests : GameTest
{
    private readonly Gauge _gauge, _overflow;

    public GaugeTests()
    {
        (_gauge, _overflow) = (Make(), Make());
        _gauge.Follow(_overflow);
        _gauge.SetMAX(100);
    }

    [Fact]
    public void What_does_not_fit_goes_to_the_next_gauge()
    {
        _gauge.SetValue(250);
        // The second share is not simply the remaining 150 over 100: the follower is expected to
        // stand at half. At zero the fills are switched off, not just shrunk.
        Assert.Equal((1f, 0.5f, true), (_gauge.Share, _overflow.Share, _overflow.Fill!.IsOn));
        _gauge.SetValue(0);
        Assert.Equal((0f, false, false), (_gauge.Share, _gauge.Fill!.IsOn, _overflow.Fill!.IsOn));
    }

    /// <summary>The whole gauge takes two seconds, half of it one.</summary>
    [Fact]
    public void It_runs_at_its_own_pace_and_tells_its_arrival_once()
    {
        var arrivals = 0;
        _gauge.SetValue(50);
        // From 50 to 100 is half the gauge and takes one second, or 30 frames, so 29 are too few
        // and 32 enough.
        _gauge.SetValue(100, 2, () => arrivals++);
        Frames(29);
        Assert.Equal((0, true), (arrivals, _gauge.isPlaying));
        Frames(3);
        Assert.Equal((1, 1f), (arrivals, _gauge.Share));

        // Ten frames are a third of a second and move a sixth of the gauge, which leaves about
        // 0.83. Stopping keeps that share and still reports the arrival, once.
        _gauge.SetValue(0, 2, () => arrivals++);
        Frames(10);
        _gauge.Stop();
        Frames(2);
        Assert.Equal(2, arrivals);
        Assert.InRange(_gauge.Share, 0.8f, 0.9f);
    }

    private static Gauge Make()
    {
        var made = new SceneObject("gauge", withRectangle: true).Add<Gauge>();
        made.Fill = new SceneObject("fill", made.Object, withRectangle: true);
        return made;
    }

    private sealed class Gauge : UIGauge
    {
        public void Follow(Gauge next) => extends = next;
    }
}
