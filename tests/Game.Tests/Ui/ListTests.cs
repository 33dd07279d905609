/*
 * Tests a RowList that shows many records with few row objects. The constructor builds the list
 * from a prefab text, and Show fills it with the numbers from 0 up, so a record is equal to its
 * index. Seen reads back the records in the window, and _chosen collects those that taps report.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

/// <summary>Rows of 100 with 5 between them, seen through a window of 1000.</summary>
public class ListTests : TouchTest
{
    /// <summary>
    /// The row is the pattern for the cells and is switched off itself, as is the object for the
    /// empty list. Each row is covered by a button that calls OnChosen.
    /// </summary>
    private const string Text = """
        prefab Group  size 1080 1920
            scroll numbers  center  size 500 1000
                with ExtendsScrollView
                with NumberList  cellPrefab row  nothing nothing
                content rows
                box rows
            object nothing  off
            box row  size 500 100  off  with NumberRow
                button touch  stretch  clicked OnChosen
        """;

    private readonly NumberList _list;
    private readonly List<int> _chosen = [];

    public ListTests()
    {
        Resources.Texts = new TextArchive();
        Resources.Texts.Add("Numbers.prefab", "Numbers.prefab", Text);
        _list = Prefab.Load("Numbers").Make<NumberList>(Canvas);
    }

    /// <summary>What stands in the window, from the top down; a fraction is a row that has left it in part.</summary>
    private IEnumerable<int> Seen => _list.Rows
        .Where(x => MathF.Abs(_list.Object.FromWorld(x.Object.ToWorld(Vector2.Zero)).Y) < 590)
        .OrderByDescending(static x => x.Object.WorldPosition.Y).Select(static x => x.Record);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(57, 57)]
    [InlineData(1000, 190)]
    public void A_few_rows_show_every_part_of_a_long_list(int top, int first)
    {
        Show(200, top);
        // Rows repeat every 105. An index of 1000 is held at the end of the list: 200 rows are
        // 20995 long, less the window 19995, and that over 105 is 190.4, so row 190 is the first
        // in sight.
        Assert.Equal(Enumerable.Range(first, 10), Seen.Take(10));
        // The number of row objects must stay near what fits the window, however many records
        // there are.
        Assert.InRange(_list.Rows.Count(), 10, 15);
    }

    [Fact]
    public void Filled_anew_it_stays_where_it_stood()
    {
        // At 57.5 row 57 is half scrolled out but still counts as seen.
        Show(200, top: 57.5f);
        Show(200, _list.TopIndex);
        Assert.Equal(57.5f, _list.TopIndex, 0.01f);
        Assert.Equal(Enumerable.Range(57, 10), Seen.Take(10));
    }

    [Fact]
    public void A_list_that_has_become_short_shows_no_more_than_there_is()
    {
        Show(200, top: 150);
        // The rows that showed records from 150 on must be given new records or disappear.
        Show(3);
        Assert.Equal([0, 1, 2], Seen);
        Assert.False(_list.Nothing.IsOn);
        Show(0);
        Assert.Empty(Seen);
        Assert.True(_list.Nothing.IsOn);
    }

    /// <summary>The middle of the screen is between the fifth row in sight and the next one.</summary>
    [Fact]
    public void A_tap_chooses_the_record_that_the_row_shows_now_and_a_drag_none()
    {
        Show(200, top: 50);
        Press(frames: 1);
        Drag(new Vector2(0, 60));
        // With row 50 at the top, row 54 reaches from 420 to 520 below the upper edge, and the
        // middle is at 500. The drag adds nothing to the list.
        Assert.Equal([54], _chosen);
    }

    [Fact]
    public void A_tap_counts_while_the_list_still_springs_back()
    {
        Show(200);
        // This pulls the list beyond its beginning, so the press comes while it is on its way
        // back.
        Drag(new Vector2(0, -300));
        Press(frames: 2);
        Assert.Single(_chosen);
    }

    private void Show(int count, float top = 0)
    {
        // The two frames after filling let the rows take their places before a test looks at them.
        Run(_list.SetData(Enumerable.Range(0, count), _chosen.Add, top));
        Frames(2);
    }
}

public sealed class NumberRow : Row<int>
{
    /// <summary>
    /// Nothing is drawn, since the tests read the Record of a row and not its looks.
    /// </summary>
    protected override void Show(int record)
    {
    }
}

public sealed class NumberList : RowList<NumberRow, int>
{
    /// <summary>
    /// The object is a sibling of the list, so the search starts at the parent.
    /// </summary>
    public SceneObject Nothing => Object.Parent!.Descendant("nothing")!;
}
