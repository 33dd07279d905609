/*
 * Scrolls content of 1600 units in a viewport of 600 by code, finger, wheel and bar. The 1000
 * units that stick out give the measure: y = 500 - 1000 × VerticalPosition, so 1 is the top at
 * -500 and 0 the bottom at 500. Glides and springs need frames to run before their end position
 * can be checked.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class ScrollAreaTests : InterfaceTest
{
    private readonly ScrollArea _area;
    private readonly SceneObject _content;

    public ScrollAreaTests()
    {
        var viewport = Make("Viewport", 400, 600);
        viewport.Add<RectangleMask>();
        viewport.IsOn = false;
        _area = viewport.Add<ScrollArea>();
        _content = Make("Content", 400, 1600, parent: viewport);
        _area.Content = _content;
        _area.Moved.Add(position => Say($"{position.Y:0.00}"));
        viewport.IsOn = true;
        // Start at the top, let the frame tell the move, and drop that line from what the tests
        // compare.
        _area.VerticalPosition = 1;
        Frames(1);
        Said();
    }

    [Theory]
    [InlineData(1, -500)]
    [InlineData(0.25f, 250)]
    [InlineData(0, 500)]
    public void Code_moves_the_content_by_its_share(float position, float y)
    {
        // Leave the start first, or setting 1 would change nothing.
        _area.VerticalPosition = 0.5f;
        _area.VerticalPosition = position;
        Frames(1);

        Assert.Equal(y, _content.Position.Y);
        Assert.Equal(position, _area.VerticalPosition);
    }

    [Theory]
    [InlineData(200, -200)]
    [InlineData(750, -500)]
    [InlineData(-800, 500)]
    public void It_glides_to_a_part_as_far_as_the_content_reaches(float part, float y)
    {
        var piece = Make("Piece", 10, 10, parent: _content);
        // A piece at 200 is centred when the content lies at -200; 750 would need -750 and stops
        // at the end, -500.
        piece.Position = new Vector2(0, part);
        _area.GlideTo(piece);
        Frames(60);
        Assert.Equal(y, _content.Position.Y, 1f);
    }

    [Fact]
    public void A_change_is_told_once_a_frame_however_the_content_moved()
    {
        // From -500 to -250 gives (500 + 250) / 1000 = 0.75, told in just one of the two frames.
        _content.Position += new Vector2(0, 250);
        Frames(2);
        Assert.Equal("0.75", Said());
    }

    [Fact]
    public void A_drag_pulls_the_content_along_and_lets_it_glide()
    {
        var from = Middle(_area);
        Press(from);
        Move(from + new Vector2(0, 100));
        Move(from + new Vector2(50, 200));
        var held = _content.Position;
        // The full pull of 200 would end at -300; up to 20 may be lost before the drag takes hold.
        Assert.InRange(held.Y, -320, -300);

        Lift(from + new Vector2(50, 200));
        Frames(10);
        Assert.True(_content.Position.Y > held.Y + 50);
        Assert.Equal(0, _content.Position.X);
    }

    [Fact]
    public void A_flick_within_a_single_frame_moves_it_too()
    {
        var from = Middle(_area);
        Press(from);
        // No Move comes between, so the lift itself must bring the distance.
        Lift(from + new Vector2(0, 200));
        var left = _content.Position.Y;
        Frames(10);
        Assert.InRange(left, -320, 500);
        Assert.True(_content.Position.Y > left);
    }

    [Fact]
    public void Pulled_beyond_its_end_the_content_resists_and_springs_back()
    {
        var from = Middle(_area);
        Press(from);
        Move(from + new Vector2(0, -100));
        Move(from + new Vector2(0, -300));
        // Following the finger fully would give -800, so a place nearer to -500 shows the
        // resistance.
        Assert.InRange(_content.Position.Y, -799, -501);

        Lift(from + new Vector2(0, -300));
        Frames(60);
        Assert.Equal(-500, _content.Position.Y, 0.01);
    }

    [Fact]
    public void Set_free_the_content_stays_wherever_code_puts_it()
    {
        _area.IsFree = true;
        // Beyond the end at -500, where the area would otherwise spring back.
        _content.Position = new Vector2(0, -900);
        Press(Middle(_area));
        Move(Middle(_area) + new Vector2(0, 300));
        Frames(30);

        Assert.Equal(-900, _content.Position.Y);
    }

    [Fact]
    public void Content_that_fits_lies_at_the_top()
    {
        _content.Rectangle!.Size = new Vector2(400, 200);
        Frames(60);

        // Half of the spare height: (600 - 200) / 2.
        Assert.Equal(200, _content.Position.Y, 0.01);
        Assert.Equal(1, _area.VerticalPosition);
    }

    [Fact]
    public void The_wheel_moves_the_innermost_area_that_has_something_to_scroll()
    {
        PointerRouter.Turn(Middle(_area), new Vector2(0, -1));
        Frames(30);
        Assert.InRange(_content.Position.Y, -340, -310);
    }

    [Fact]
    public void The_bar_shows_the_place_and_can_be_dragged()
    {
        _area.Object.IsOn = false;
        var bar = Make<ScrollBar>("Bar", 20, 600, x: 300);
        bar.Thumb = Make("Thumb", 20, 10, parent: bar.Object);
        _area.VerticalBar = bar;
        _area.Object.IsOn = true;
        Frames(1);
        // The thumb is 600 × 600 / 1600 = 225 long, which leaves 375 to travel. Half of that is
        // its place at the top, and dragging it to the middle gives 0.5.
        Assert.Equal((225, 187.5f), (bar.Thumb.Rectangle!.Size.Y, bar.Thumb.Position.Y));

        Press(Middle(bar) + new Vector2(0, 187.5f));
        Move(Middle(bar));
        Assert.Equal(0.5f, _area.VerticalPosition, 0.001);
    }

    [Fact]
    public void A_touch_that_stops_a_gliding_list_clicks_nothing()
    {
        // The button covers the whole content, so both touches land on it; the second press stops
        // the glide.
        var button = Make<Button>("Button", 400, 1600, parent: _content);
        button.Clicked.Add(() => Say("click"));
        var from = Middle(_area);
        Press(from);
        Move(from + new Vector2(0, 150));
        Move(from + new Vector2(0, 300));
        Lift(from + new Vector2(0, 300));
        Press(from);
        var place = _content.Position;
        Lift(from);
        Frames(5);

        Assert.DoesNotContain("click", Said());
        Assert.Equal(place, _content.Position);
    }
}
