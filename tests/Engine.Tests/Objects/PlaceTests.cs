/*
 * Checks places, rectangles and the placement that is drawn between two frames. Apart from the
 * last test no frame passes, so positions and sizes must be right as soon as a property is set.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public class PlaceTests : EngineTest
{
    [Fact]
    public void A_new_parent_keeps_the_layout_or_on_request_the_place_in_the_world()
    {
        // The child's (1, 0) is doubled to (2, 0), turned by 90 degrees to (0, 2) and moved by
        // (10, 0), which gives (10, 2). Without a parent it must carry the angle and the scale
        // itself to stay there.
        var parent = new SceneObject("parent") { Position = new(10, 0), Angle = 90, Scale = new(2) };
        var child = new SceneObject("child") { Position = new(1, 0) };
        child.SetParent(parent);
        AssertNear(new(10, 2), child.WorldPosition);
        child.SetParent(null, keepWorldPlace: true);
        AssertNear(new(10, 2), child.WorldPosition);
        Assert.Equal(90, child.WorldAngle, 3);
        AssertNear(new(2, 2), child.Scale);
    }

    [Fact]
    public void Rectangles_hang_on_their_anchors_and_know_their_size_at_once()
    {
        var canvas = new SceneObject("canvas", null, withRectangle: true);
        canvas.Rectangle!.ExtraSize = new(1000, 500);
        var bar = new SceneObject("bar", canvas, withRectangle: true);
        var place = bar.Rectangle!;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 1), new(1, 1), new(0, 1));
        (place.OffsetMin, place.OffsetMax) = (new(20, -120), new(-20, -20));

        // The width is 1000 - 20 - 20 and the height -20 + 120. The pivot is the upper left
        // corner, at -500 + 20 and 250 - 20.
        Assert.Equal(new Vector2(960, 100), place.Size);
        AssertNear(new(-480, 230), bar.WorldPosition);
        canvas.Rectangle.ExtraSize = new(600, 500);
        Assert.Equal(new Vector2(560, 100), place.Size);
        AssertNear(new(-280, 230), bar.WorldPosition);
        // The pivot stays at (-280, 230), so the rectangle now reaches from -280 to 20 and from
        // 180 to 230.
        place.Size = new(300, 50);
        Assert.Equal(new Vector2(300, 50), place.Size);
        Assert.True(place.Contains(new(-270, 220)));
        Assert.False(place.Contains(new(30, 220)));
    }

    [Fact]
    public void Pictures_between_frames_glide_but_jumps_stay_jumps()
    {
        var x = new SceneObject("x");
        Frames(1);
        x.Position = new(0.5f, 0);
        // Halfway between the place of the last frame, 0, and the new one, 0.5. After another
        // frame both are 0.5, and a leap of 4.5 is shown at once.
        Assert.Equal(0.25f, x.DrawnPlacement(0.5f).Position.X, 3);
        Frames(1);
        Assert.Equal(0.5f, x.DrawnPlacement(0.5f).Position.X, 3);
        x.Position = new(5, 0);
        Assert.Equal(5, x.DrawnPlacement(0.5f).Position.X, 3);
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.01f, $"expected {expected}, was {actual}");
}
