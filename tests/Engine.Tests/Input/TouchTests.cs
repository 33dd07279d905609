/*
 * Feeds raw touches and wheel turns to the input and reads what a frame shows of them in
 * Input.Touches. TouchSource takes events between frames under ids of the caller's choice; the
 * frame shows them under the numbers 0 and 1. Shown advances one frame itself, so each call looks
 * at the next one.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class TouchTests : EngineTest
{
    [Fact]
    public void A_quick_flick_shows_its_begin_and_its_end_in_two_frames()
    {
        TouchSource.Begin(7, new Vector2(100, 900));
        TouchSource.Move(7, new Vector2(100, 700));
        TouchSource.End(7, new Vector2(100, 600));

        // The begin keeps its own place, though the finger is already at 600. The end waits for
        // the next frame, and the move between is not shown.
        Assert.Equal("0 Began 100,900", Shown());
        Assert.Equal("0 Ended 100,600", Shown());
        Assert.Equal("", Shown());
    }

    [Fact]
    public void Two_fingers_keep_their_numbers_and_a_third_is_ignored()
    {
        TouchSource.Begin(5, new Vector2(1, 1));
        TouchSource.Begin(6, new Vector2(2, 2));
        TouchSource.Begin(7, new Vector2(3, 3));
        Assert.Equal("0 Began 1,1; 1 Began 2,2", Shown());

        TouchSource.End(5, new Vector2(1, 1));
        TouchSource.Move(6, new Vector2(4, 4));
        Assert.Equal("0 Ended 1,1; 1 Moved 4,4", Shown());

        // Number 0 is free again after its end was shown, so the new finger takes it; the other
        // keeps 1.
        TouchSource.Begin(8, new Vector2(9, 9));
        Assert.Equal("0 Began 9,9; 1 Still 4,4", Shown());
    }

    [Fact]
    public void The_second_finger_can_be_switched_off()
    {
        Input.AllowsSecondTouch = false;
        TouchSource.Begin(5, new Vector2(1, 1));
        TouchSource.Begin(6, new Vector2(2, 2));

        Assert.Equal("0 Began 1,1", Shown());
    }

    [Fact]
    public void A_touch_that_begins_beside_the_picture_is_ignored_to_its_end()
    {
        TouchSource.Begin(5, new Vector2(-10, 500));
        // Coming into the picture later does not make it count.
        TouchSource.Move(5, new Vector2(300, 500));
        TouchSource.End(5, new Vector2(300, 500));

        Assert.Equal("", Shown());
    }

    [Fact]
    public void Between_two_frames_the_first_touch_is_known_to_be_ahead()
    {
        TouchSource.Begin(5, new Vector2(100, 100));
        Frames(1);
        TouchSource.Move(5, new Vector2(130, 90));
        TouchSource.Move(5, new Vector2(150, 80));

        // The last place less the one of the frame: 150 - 100 and 80 - 100. The step between is
        // not added up.
        Assert.Equal(new Vector2(50, -20), TouchSource.AheadOfFrame);
        Frames(1);
        Assert.Equal(Vector2.Zero, TouchSource.AheadOfFrame);
    }

    [Fact]
    public void The_wheel_makes_a_pinch_only_where_a_view_asks_for_one()
    {
        PointerRouter.Turn(new Vector2(500, 900), new Vector2(0, 1));
        Frames(2);
        Assert.True(Input.Touches.IsEmpty);

        Input.ImitatesPinch = true;
        PointerRouter.Turn(new Vector2(500, 900), new Vector2(0, 1));
        Frames(2);
        var before = Distance();
        // The imitated fingers spread for some frames after the turn and then go away by
        // themselves.
        Frames(3);
        Assert.True(Distance() > before);
        Frames(10);
        Assert.True(Input.Touches.IsEmpty);
    }

    /// <summary>
    /// Needs two touches in the list.
    /// </summary>
    private static float Distance() => Vector2.Distance(Input.Touches[0].Position, Input.Touches[1].Position);

    private static string Shown()
    {
        Frames(1);
        return string.Join("; ", Input.Touches.ToArray().Select(x => $"{x.Number} {x.Phase} {x.Position.X},{x.Position.Y}"));
    }
}
