/*
 * Tests how ExtendsButton tells a tap from a long tap by the time a finger rests on it. The
 * listeners add to a string or a counter, which shows both what was called and how often. Time
 * passes only as the tests advance frames, through Press or through the frame loop itself.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class ButtonTests : TouchTest
{
    /// <summary>A disabled button still tells what it is for.</summary>
    [Theory]
    [InlineData(2, true, false, "tap")]
    [InlineData(20, true, false, "long tap")]
    [InlineData(2, false, false, "")]
    [InlineData(20, false, false, "long tap")]
    [InlineData(2, true, true, "")]
    [InlineData(20, true, true, "")]
    public void A_press_is_either_a_tap_or_a_long_one(int frames, bool isInteractable, bool isLocked, string expected)
    {
        new SceneObject("touches").Add<TouchGuardManager>();
        var button = Make<ExtendsButton>(300, 100);
        button.IsInteractable = isInteractable;
        var heard = "";
        // A second call has to replace the first listener, not join it.
        button.SetTapEvent(() => Assert.Fail("This listener was replaced."));
        button.SetTapEvent(() => heard += "tap", () => heard += "long tap");

        // A using statement accepts null, so the unlocked cases run without any guard.
        using (isLocked ? new TouchGuardScope(touchCover: false, buttonFlag: true) : null)
            Press(frames);

        Assert.Equal(expected, heard);
    }

    /// <summary>Within the last frame it gets too long for a short one.</summary>
    [Fact]
    public void A_calm_tap_on_a_weak_computer_is_not_lost()
    {
        var button = Make<ExtendsButton>(300, 100);
        var heard = "";
        button.SetTapEvent(() => heard += "tap", () => heard += "long tap");

        TouchSource.Begin(0, Middle);
        // The finger rests for 13 ticks, and the frame that notices its lifting adds 3 for a total
        // of 16. The limit is passed only within that last frame, so the press must still count as
        // a tap.
        foreach (var ticks in (int[])[3, 3, 3, 2, 2])
            FrameLoop.Advance(ticks);
        TouchSource.End(0, Middle);
        FrameLoop.Advance(3);

        Assert.Equal("tap", heard);
    }

    [Fact]
    public void Where_a_long_tap_means_nothing_the_finger_may_stay()
    {
        var button = Make<ExtendsButton>(300, 100);
        var taps = 0;
        // With no long action given, even 40 frames make a tap, though 20 are a long tap where
        // there is one.
        button.SetTapEvent(() => taps++);

        Press(40);

        Assert.Equal(1, taps);
    }
}
