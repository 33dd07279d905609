using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

/// <summary>Cells of 100 with 5 between them, seen through a window of 1000.</summary>
public class ListTests : TouchTest
{
    private readonly ExtendsScrollView _list;
    private readonly Numbers _numbers;

    public ListTests()
    {
        var area = Make<ScrollArea>(500, 1000);
        area.Content = new SceneObject("content", area.Object, withRectangle: true);
        _list = area.Object.Add<ExtendsScrollView>();
        _numbers = new Numbers { StaticScrollViewCellCount = 200 };
        _list.Setup(_numbers, 100);
        Frames(4);
    }

    /// <summary>What stands in the window, from the top down; a fraction is a cell that has left it in part.</summary>
    private IEnumerable<int> Seen => _list.Cells
        .Where(x => x.cell.Object.IsOn && MathF.Abs(_list.Object.FromWorld(x.cell.Object.ToWorld(Vector2.Zero)).Y) < 590)
        .OrderByDescending(x => x.cell.Object.WorldPosition.Y).Select(x => ((Numbers.Cell)x.cell).Number);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(57, 57)]
    [InlineData(1000, 190)]
    public void A_few_cells_show_every_part_of_a_long_list(int focus, int first)
    {
        _list.SetFocusIndexByTop(focus);
        Frames(2);
        Assert.Equal(Enumerable.Range(first, 10), Seen.Take(10));
        Assert.InRange(_list.Cells.Count, 10, 15);
    }

    [Fact]
    public void A_list_that_has_become_short_shows_no_more_than_there_is()
    {
        _list.SetFocusIndexByTop(150);
        Frames(2);
        _numbers.StaticScrollViewCellCount = 3;
        _list.Reload();
        Frames(2);
        Assert.Equal([0, 1, 2], Seen);
    }

    private sealed class Numbers : IStaticScrollViewController
    {
        public int StaticScrollViewCellCount { get; set; }

        public ScrollViewItemBase InitCell()
        {
            var cell = new SceneObject("cell", withRectangle: true);
            cell.Rectangle!.Size = new Vector2(500, 100);
            return cell.Add<Cell>();
        }

        public void UpdateCell(int index, ScrollViewItemBase cell) => ((Cell)cell).Number = index;

        public sealed class Cell : ScrollViewItemBase
        {
            public int Number { get; set; }
        }
    }
}
