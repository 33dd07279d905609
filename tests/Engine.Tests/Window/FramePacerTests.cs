/*
 * Checks how FramePacer turns the time it is given into logic ticks of a thirtieth of a second and
 * decides on pictures between them. The tests pass their own times in seconds, so no real clock is
 * involved, and call Restart before anything else.
 */
namespace Orvel.Engine.Tests;

public class FramePacerTests
{
    private const double Logic = 1.0 / 30;

    private readonly FramePacer _pacer = new() { DisplayPeriod = 1.0 / 60 };

    [Fact]
    public void Ticks_add_up_to_thirty_a_second_however_late_a_frame_comes()
    {
        _pacer.Restart(0);
        var ticks = 0;
        // A display that shows 59 pictures a second.
        for (var now = 0.0; now < 10; now += 1.0 / 59)
            ticks += _pacer.TakeTicks(now);
        Assert.InRange(ticks, 300, 301);
    }

    [Fact]
    public void A_long_standstill_counts_three_ticks()
    {
        _pacer.Restart(0);
        _pacer.TakeTicks(0);
        // Five seconds would be 150 ticks. Three are given and the rest is dropped, and counting
        // goes on from 5, so the next one is due at 5 + Logic.
        Assert.Equal(3, _pacer.TakeTicks(5));
        Assert.Equal(0, _pacer.TakeTicks(5 + Logic / 2));
        Assert.Equal(1, _pacer.TakeTicks(5 + Logic));
    }

    [Fact]
    public void A_faster_display_gets_a_picture_halfway_and_a_slow_machine_only_logic_frames()
    {
        _pacer.Restart(0);
        _pacer.TakeTicks(0);
        Assert.Equal(0.5f, _pacer.ShareAt(0), 0.01f);
        Assert.Equal(1f, _pacer.ShareAt(Logic / 2), 0.01f);
        Assert.True(_pacer.IsPictureDue(Logic / 2));
        // Pictures that take 25 ms don't fit the display's 16.7 ms, so the one halfway is given
        // up.
        for (var i = 0; i < 100; i++)
            _pacer.PictureDrawn(0, 0.025);
        Assert.Equal(1f, _pacer.ShareAt(0));
        Assert.False(_pacer.IsPictureDue(Logic / 2));
    }
}
