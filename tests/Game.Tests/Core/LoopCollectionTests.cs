/*
 * Holds LoopCollection against simple models of what a ring should do. One test drives a ring and
 * a plain List through the same random steps and compares them after each step. The others take
 * fixed cases: a looping reader that blocks changes until it is disposed, and a source with more
 * values than fit.
 */
namespace Orvel.Game.Tests.Core;

public class LoopCollectionTests
{
    [Fact]
    public void A_ring_does_what_a_turned_list_does()
    {
        var random = new Random(5);
        var ring = new LoopCollection<string>(capacy: 1);
        var list = new List<string>();

        for (var step = 0; step < 2000; step++)
        {
            var at = random.Next(list.Count + 1);
            if (random.Next(3) == 0 && list.Count > 0)
            {
                var steps = random.Next(-9, 9);
                Assert.True(ring.MoveNext(steps));
                // In C# the remainder keeps the sign of steps, so Count is added before the second
                // one: with 5 items and -7 steps, -2 becomes 3.
                var turn = (steps % list.Count + list.Count) % list.Count;
                list = [.. list[turn..], .. list[..turn]];
            }
            else if (random.Next(2) == 0 && at < list.Count)
            {
                ring.RemoveAt(at);
                list.RemoveAt(at);
            }
            else
            {
                ring.Insert(at, $"{step}");
                list.Insert(at, $"{step}");
            }

            Assert.Equal(list, ring);
            // Step numbers make the values unique, so the last one is found at the end; on an
            // empty list the expected index is -1.
            Assert.Equal(list.Count - 1, ring.IndexOf(list.LastOrDefault("")));
        }
    }

    [Fact]
    public void A_ring_is_left_alone_while_somebody_reads_it()
    {
        var ring = new LoopCollection<string>(["a", "b"]);

        using (var reader = ring.GetEnumerator(isLoop: true))
        {
            Assert.Throws<InvalidOperationException>(() => ring.Add("c"));
            Assert.False(ring.MoveNext());
            Assert.Equal("aba", string.Concat(Enumerable.Range(0, 3).Select(_ => reader.MoveNext() ? reader.Current : "")));
            Assert.Equal(1, reader.LoopCount);
            Assert.True(reader.MoveBack() && reader.Current == "b" && reader.LoopCount == 0);
        }

        ring.Add("c");
        Assert.Equal("c", ring[-1]);
    }

    [Fact]
    public void A_full_ring_refuses_more_and_stays_as_it_was()
    {
        // Where hides the length of the source, so the ring meets its limit while reading.
        var ring = new LoopCollection<int>(Enumerable.Range(0, 5000).Where(_ => true));

        Assert.Equal(LoopCollection<int>.MaxCapacy, ring.Count);
        Assert.Equal("overflow max capacy", Assert.Throws<OverflowException>(() => ring.InsertFirst(-1)).Message);
        Assert.Equal(0, ring.Current);
    }
}
