/*
 * Checks the helpers that work on borrowed memory: a list of fixed capacity, in-place filtering
 * and sorting, flags as bits, rows over an array segment, a ring and a table. Most tests look at
 * the underlying array or at indexes just past an edge, because these types must write through to
 * their storage and stay inside it.
 */
using System.Numerics;
using Orvel.Linq;

namespace Orvel.Game.Tests.Core;

public class SpanTests
{
    [Fact]
    public void A_borrowed_list_keeps_to_its_storage()
    {
        string[] storage = ["old", "old", "old"];
        var list = new CapacityLockList<string>(storage);
        list.Add("a");
        list.Insert(0, "x");
        list.Add("b");
        Assert.Equal(["x", "a", "b"], list.ToArray());

        // The list is full at three items, so "b" gives way to "y" and the count stays the same,
        // where Add would throw.
        list.AggressiveInsert(2, "y");
        Assert.Equal(["x", "a", "y"], list.ToArray());
        Assert.Equal(1, list.IndexOf("a"));
        Assert.True(list.Remove("x"));
        Assert.Equal(["a", "y"], list.ToList());

        Assert.Throws<InvalidOperationException>(() =>
        {
            var full = new CapacityLockList<string>(storage, firstCount: 3);
            full.Add("z");
        });
        // The storage has a third slot, but firstCount sets the count to 2, so index 2 is already
        // outside.
        Assert.Throws<ArgumentException>(() => new CapacityLockList<string>(storage, firstCount: 2)[2]);
    }

    [Fact]
    public void A_filter_keeps_the_order_and_asks_once()
    {
        char[] letters = ['A', 'B', 'C', 'D', 'E'];
        var asked = "";
        var span = letters.AsSpan();

        // Where shortens the span variable itself and reorders the array below it. The result
        // matches swapping kept letters forward: C changes places with B, giving ACBDE, then E
        // with B, giving ACEDB.
        span.Where(letter =>
        {
            asked += letter;
            return letter is not ('B' or 'D');
        });

        Assert.Equal("ACE", span.ToString());
        Assert.Equal("ACEDB", new string(letters));
        Assert.Equal("ABCDE", asked);
    }

    [Fact]
    public void A_long_span_is_sorted_by_its_keys()
    {
        var numbers = Enumerable.Range(0, 300_000).ToArray();

        numbers.AsSpan().OrderByDescending(number => number % 1000);

        Assert.Equal(999, numbers[0] % 1000);
        Assert.Equal(0, numbers[^1] % 1000);
    }

    [Fact]
    public void Flags_and_numbers_turn_into_each_other()
    {
        Span<bool> flags = stackalloc bool[40];
        // The sign of -1 carries on past bit 31, so all 40 flags are set. ToInt reads the lower 32
        // as -1, while ToLong has 24 upper bits left at zero and gives 2^40 - 1.
        flags.SetBits(-1);
        Assert.Equal((40, -1, (1L << 40) - 1), (flags.TrueCount(), flags.ToInt(), flags.ToLong()));
        Assert.Equal(BigInteger.Pow(2, 40) - 1, flags.ToBigInteger());

        flags = flags[..4];
        // The lowest bit comes first: 5 is 0101 in binary, and flags 1 and 3, true until now, must
        // be cleared.
        flags.SetBits(5);
        Assert.Equal([true, false, true, false], flags.ToArray());
    }

    [Theory]
    [InlineData(4, "3456|789a|bc")]
    [InlineData(5, "34567|89abc")]
    [InlineData(99, "3456789abc")]
    public void A_stretch_is_laid_out_in_rows(int length, string rows)
    {
        // The segment starts at '3' and ends at 'c'. With rows of 4, 'c' is the tenth item, so its
        // place is row 9 / 4 = 2, column 9 % 4 = 1.
        var slicer = new SegmentSlicer<char>(new ArraySegment<char>("0123456789abcdef".ToCharArray(), 3, 10), length);

        Assert.Equal(rows, string.Join('|', slicer.Select(row => string.Concat(row))));
        Assert.Equal((9 / length, 9 % length), slicer.IndexOf('c'));
        // 'd' lies in the array directly behind the segment, so finding it would mean reading too
        // far.
        Assert.Equal(-1, slicer.SliceIndexOf('d'));
        // A column may run past its row: it is bounded by the ten items of the segment, not by the
        // row length.
        Assert.Equal('c', slicer[0, 9]);
        Assert.Throws<ArgumentOutOfRangeException>(() => slicer[0, 10]);
    }

    [Fact]
    public void A_span_can_be_a_ring()
    {
        LoopSpan<char> ring = "abcd".ToCharArray();
        // Indexes wrap both ways: -7 goes round to 1 in a ring of 4, which is 'b'.
        Assert.Equal("dab", $"{ring[-1]}{ring[4]}{ring[-7]}");
        Assert.True(ring.MoveBack());
        Assert.Equal('d', ring.Current);
        Assert.True(ring.MoveNext());
        Assert.Equal('a', ring.Current);

        Assert.False(new LoopSpan<char>([]).MoveNext());
        Assert.Throws<InvalidOperationException>(() => new LoopSpan<char>([])[0]);
    }

    [Fact]
    public void A_span_can_be_a_table()
    {
        var cells = new int[12];
        var table = new Span2D<int>(cells, 4, firstValue: 7);
        table[1, 3] = 1;
        table[2][0] = 2;

        Assert.Equal([7, 7, 7, 7, 7, 7, 7, 1, 2, 7, 7, 7], cells);
        // Row 3 would start at 3 * 4 = 12, the very end of the cells. The text is found in
        // ParamName because the exception's one-string constructor takes a parameter name.
        var fault = Assert.Throws<ArgumentOutOfRangeException>(() => new Span2D<int>(cells, 4)[3].Length);
        Assert.Equal("SpanLen:12,Start:12,Len:4", fault.ParamName);
        Assert.Throws<ArgumentException>(() => new Span2D<int>(cells, 5).Length);
    }
}
