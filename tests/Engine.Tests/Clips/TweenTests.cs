/*
 * Moves an object with tweens and checks its place frame by frame, and whether the action given to
 * Then has run. A tween of 0.1 seconds takes three frames after the first, which still shows the
 * start, so a way of 3 goes by 1 a frame.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class TweenTests : EngineTest
{
    private readonly SceneObject _x = new("x");

    [Fact]
    public void A_tween_arrives_and_tells_so_once()
    {
        Tween.Move(_x, new Vector2(3, 0), 0.1f).Then(() => Say("there"));
        Frames(1);
        Assert.Equal(0, _x.Position.X);
        Frames(1);
        Assert.Equal(1, _x.Position.X, 3);
        Frames(5);
        Assert.Equal((3, "there"), (_x.Position.X, Said()));
    }

    /// <summary>
    /// Two rounds are one way there and one back, three frames each: at 3 after four frames and
    /// home again after seven.
    /// </summary>
    [Fact]
    public void To_and_fro_it_ends_where_the_last_way_leads()
    {
        Tween.Move(_x, new Vector2(3, 0), 0.1f).Loop(2, toAndFro: true);
        Frames(4);
        Assert.Equal(3, _x.Position.X, 2);
        Frames(6);
        Assert.Equal(0, _x.Position.X, 3);
    }

    /// <summary>
    /// Cancel sets the end value and runs Then within the call, before another frame. StopAll
    /// leaves the object at 2 and never runs Then.
    /// </summary>
    [Fact]
    public void Cancelled_it_jumps_to_its_end_but_stopped_it_stays()
    {
        var tween = Tween.Move(_x, new Vector2(3, 0), 0.1f).Then(() => Say("there"));
        Frames(2);
        tween.Cancel();
        Assert.Equal((3, "there"), (_x.Position.X, Said()));

        Tween.Move(_x, Vector2.Zero, 0.1f).Then(() => Say("there"));
        Frames(2);
        Tween.StopAll(_x);
        Frames(5);
        Assert.Equal(2, _x.Position.X, 3);
        Assert.Equal("", Said());
    }
}
