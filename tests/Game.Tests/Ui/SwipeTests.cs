/*
 * Drives paging, dragging and zooming with simulated fingers. Make and Drag from the base class
 * put a component on the canvas and play a stroke over a few frames; the tests then read the page,
 * the events heard or the scale. Touches take effect as frames run, so an assertion has to follow
 * the frames that play its gesture.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class SwipeTests : TouchTest
{
    /// <summary>
    /// Of three pages, 0 is shown first: 150 to the right wraps round to 2 and 150 to the left
    /// gives 1, while 90 is too short and a vertical stroke turns nothing.
    /// </summary>
    [Theory]
    [InlineData(150, 0, 2)]
    [InlineData(-150, 0, 1)]
    [InlineData(90, 0, 0)]
    [InlineData(0, 300, 0)]
    public void A_stroke_leafs_in_a_circle(float x, float y, int page)
    {
        var pager = Make<SwipeScroll>(1000, 1600);
        pager.m_max_data = 3;
        Drag(new Vector2(x, y));
        Assert.Equal(page, pager.current);
    }

    [Fact]
    public void One_page_cannot_be_left()
    {
        var pager = Make<SwipeScroll>(1000, 1600);
        pager.m_max_data = 1;
        // Fails the test as soon as a page change is announced, be it by the call or by the
        // stroke.
        pager.OnChangeEvent.Add(page => Assert.Fail($"It leafs to {page}."));
        pager.ToLeft();
        Drag(new Vector2(200, 0));
    }

    /// <summary>A list has to follow the finger sooner.</summary>
    [Theory]
    [InlineData(40, false, "click")]
    [InlineData(60, false, "page")]
    [InlineData(20, true, "")]
    public void A_press_may_stray_as_long_as_no_page_turns(float way, bool isList, string expected)
    {
        var heard = "";
        var area = Make<DragEventArea>(1000, 1600);
        area.OnDrag.Add(_ => heard += "page");
        var button = new SceneObject("button", area.Object, withRectangle: true);
        button.Rectangle!.Size = new Vector2(400, 400);
        button.Add<Image>();
        button.Add<Button>().Clicked.Add(() => heard += "click");
        // Inside a ScrollArea a way of 20 already loses the click, while without one the button
        // still clicks at 40.
        if (isList)
            area.Object.Add<ScrollArea>().Content = button;
        Drag(new Vector2(-way, 0));
        Assert.Equal(expected, heard);
    }

    [Fact]
    public void Each_page_has_its_mark()
    {
        var marks = new SceneObject("marks", Canvas, withRectangle: true).Add<CarouselIndicator>();
        _ = new SceneObject("lit", new SceneObject("mark", marks.Object, withRectangle: true), withRectangle: true);
        string Shown() => string.Concat(marks.Object.Children.Where(x => x.IsOn).Select(x => x.Children[0].IsOn ? 'o' : '.'));

        marks.Setup(4, 1);
        Assert.Equal(".o..", Shown());
        // An index past the end lights the last mark: 3 of 2 marks gives the second.
        marks.Setup(2, 3);
        Assert.Equal(".o", Shown());
        marks.Setup(0, 0);
        Assert.Equal("", Shown());
    }

    [Fact]
    public void A_pinch_zooms_about_its_middle_and_goes_back_into_its_limits()
    {
        var area = Make<ScrollArea>(1000, 1600);
        (area.IsHorizontal, area.Content) = (true, new SceneObject("content", area.Object, withRectangle: true));
        area.Content.Rectangle!.Size = new Vector2(2000, 2000);
        var pinch = area.Object.Add<Pinch>();
        pinch.Zoom(area, limit: 1.5f);
        Frames(2);
        var middle = new Vector2(300, 1200);
        // The point of the content under the middle of the fingers, which must still lie there
        // after the zoom.
        var held = area.Content.FromScreen(middle);

        TouchSource.Begin(0, middle - new Vector2(100, 0));
        TouchSource.Begin(1, middle + new Vector2(100, 0));
        Frames(2);
        TouchSource.Move(0, middle - new Vector2(300, 0));
        TouchSource.Move(1, middle + new Vector2(300, 0));
        Frames(2);
        // The fingers went from 200 to 600 apart, threefold, yet the scale stands at 2; that is
        // above the limit of 1.5, to which it returns once they lift.
        Assert.Equal(2, pinch.Scale);
        Assert.InRange(Vector2.Distance(held, area.Content.FromScreen(middle)), 0, 0.1f);

        TouchSource.End(0, middle - new Vector2(300, 0));
        TouchSource.End(1, middle + new Vector2(300, 0));
        Frames(30);
        Assert.InRange(pinch.Scale, 1.6f, 1.9f);
        Frames(40);
        Assert.Equal(1.5f, pinch.Scale, 0.001f);
    }

    private sealed class Pinch : PinchUI
    {
        public void Zoom(ScrollArea area, float limit) => (scrollView, rangeLimitedScale) = (area, new Vector2(1, limit));
    }
}
