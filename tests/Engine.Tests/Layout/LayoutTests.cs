/*
 * Checks where rows and columns put their children, and how large a layout becomes that fits its
 * content. A test builds a small tree on the screen canvas of InterfaceTest, lets frames pass or
 * calls Layouts.Update, and then compares edges or sizes. Left and Top give edges in the
 * coordinates of the parent, which begin at its middle with y up, so a row 400 wide starts at
 * -200.
 */
using System.Numerics;

namespace Orvel.Engine.Tests;

public sealed class LayoutTests : InterfaceTest
{
    /// <summary>
    /// The padding leaves -190 to 190 across and -90 to 80 upwards. The visible children and their
    /// gap are 40 + 10 + 40 = 90 wide, so the first begins at -190, at -45 when centred, or at 190
    /// - 90 = 100.
    /// </summary>
    [Theory]
    [InlineData(TextAlignment.UpperLeft, -190, 80)]
    [InlineData(TextAlignment.MiddleCenter, -45, 5)]
    [InlineData(TextAlignment.LowerRight, 100, -70)]
    public void A_row_stands_where_its_alignment_wants_it(TextAlignment alignment, float firstLeft, float top)
    {
        var row = Make("Row", 400, 200).Add<RowLayout>();
        row.Padding = new Edges(10, 20, 10, 10);
        row.Spacing = 10;
        row.Alignment = alignment;
        var first = Make("First", 40, 20, parent: row.Object);
        // If it counted although it is off, its 500 pixels would shift the centred and the
        // right-hand row.
        var hidden = Make("Hidden", 500, 500, parent: row.Object);
        hidden.IsOn = false;
        var second = Make("Second", 40, 10, parent: row.Object);

        Frames(1);

        Assert.Equal((firstLeft, top), (Left(first), Top(first)));
        Assert.Equal(firstLeft + 50, Left(second));
    }

    /// <summary>
    /// The column has no height, so its upper edge is at 0. The folded child takes its full 100
    /// from there, or 100 * 0.5 = 50 where scale counts.
    /// </summary>
    [Theory]
    [InlineData(false, -100)]
    [InlineData(true, -50)]
    public void Scale_takes_room_only_where_told(bool countsScale, float topOfSecond)
    {
        var column = Make("Column", 100, 0).Add<ColumnLayout>();
        column.CountsScale = countsScale;
        var folded = Make("Folded", 100, 100, parent: column.Object);
        folded.Scale = new Vector2(1, 0.5f);
        var second = Make("Second", 100, 50, parent: column.Object);

        Frames(1);

        Assert.Equal(topOfSecond, Top(second));
    }

    [Fact]
    public void A_change_deep_inside_reaches_all_layouts_around_it_before_the_frame_is_drawn()
    {
        var (outer, outerColumn) = Fitting("Outer", Root);
        outerColumn.Padding = new Edges(5, 5, 5, 5);
        var (inner, _) = Fitting("Inner", outer);
        var row = Make("Row", 30, 30, parent: inner);
        Frames(1);
        Assert.Equal(new Vector2(40, 40), outer.Rectangle!.Size);

        // Inner becomes 80 wide and 10 + 60 = 70 high, and the padding of 5 on both sides makes
        // outer 90 by 80. One frame has to carry this through both levels.
        Make("Added", 80, 60, parent: inner);
        row.Rectangle!.Size = new Vector2(30, 10);
        Frames(1);

        Assert.Equal(new Vector2(90, 80), outer.Rectangle!.Size);
    }

    [Fact]
    public void Code_can_ask_for_the_final_places_at_once()
    {
        var (list, _) = Fitting("List", Root);
        Make("Cell", 30, 70, parent: list);

        // No frame passes in this test, so the height can come from this call alone.
        Layouts.Update(list);

        Assert.Equal(70, list.Rectangle!.Size.Y);
    }

    [Fact]
    public void What_moves_a_child_by_itself_is_left_alone_until_something_changes()
    {
        var row = Make("Row", 400, 100).Add<RowLayout>();
        var cell = Make("Cell", 100, 100, parent: row.Object);
        Frames(1);

        cell.Position += new Vector2(30, 0);
        Frames(1);
        Assert.Equal(-170, Left(cell));

        // A lone child has no gap beside it, so the value itself moves nothing; the change makes
        // the row place its cell again at -200.
        row.Spacing = 1;
        Frames(1);
        Assert.Equal(-200, Left(cell));
    }

    [Fact]
    public void Switched_off_a_layout_does_nothing()
    {
        var row = Make("Row", 400, 100).Add<RowLayout>();
        row.IsOn = false;
        // With its middle at 50 its left edge is at 0, while a working row would pull it to -200.
        var cell = Make("Cell", 100, 100, x: 50, parent: row.Object);

        Frames(2);

        Assert.Equal(0, Left(cell));
    }

    /// <summary>Its own picture has another size.</summary>
    private (SceneObject, ColumnLayout) Fitting(string name, SceneObject parent)
    {
        var made = Make(name, 0, 0, parent: parent);
        made.Add<Image>();
        made.Add<FitToContent>();
        return (made, made.Add<ColumnLayout>());
    }

    private static float Left(SceneObject x) => x.Position.X + x.Rectangle!.Area.Min.X;

    private static float Top(SceneObject x) => x.Position.Y + x.Rectangle!.Area.Max.Y;
}
