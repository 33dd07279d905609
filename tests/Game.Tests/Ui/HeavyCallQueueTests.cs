/*
 * Tests the queue that lets one costly card at a time be built. Cards are put in with an order,
 * and Built then plays the part of the screen: it advances a frame, asks the queue for each
 * waiting card and notes which one got its turn.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

public class HeavyCallQueueTests : GameTest
{
    private readonly HeavyCallQueueByFlame<Card> _queue = new();

    [Fact]
    public void Cards_are_built_one_a_frame_in_their_order()
    {
        var cards = Make(5, 3, 3, 7);
        foreach (var card in cards)
            _queue.TryInsertRenderTarget(card);
        // Adding a card twice must not give it two turns, and adding it with another order moves
        // it: the first card goes from 5 to 8 and so behind the 7.
        _queue.TryInsertRenderTarget(cards[1]);
        _queue.TryInsertRenderTarget(cards[0], order: 8);
        var late = Make(0)[0];

        // The two cards of order 3 keep the order in which they were added. The late one was never
        // put in, so it comes last despite its order of 0 and although it asks first in each
        // frame.
        Assert.Equal([cards[1], cards[2], cards[3], cards[0], late], Built([late, .. cards]));
    }

    [Fact]
    public void A_card_that_has_gone_holds_up_nobody()
    {
        var cards = Make(1, 2);
        _queue.AllInsertClear(cards);
        // The destroyed card has the lower order and would be next, so the queue has to pass over
        // it.
        cards[0].Object.Destroy();
        FrameLoop.Advance();

        Assert.Equal([cards[1]], Built([cards[1]]));
    }

    private static Card[] Make(params int[] orders) => Array.ConvertAll(orders, order =>
    {
        var card = new SceneObject("card").Add<Card>();
        card.Order = order;
        return card;
    });

    /// <summary>All ask in each frame until they have had their turn.</summary>
    private List<Card> Built(IEnumerable<Card> cards)
    {
        List<Card> waiting = [.. cards], built = [];
        // Ten frames are plenty for the cards used here; one that never gets its turn is missing
        // from the result instead of hanging the test.
        for (var frame = 0; frame < 10; frame++)
        {
            FrameLoop.Advance();
            var next = waiting.FindAll(_queue.IsNextRenderTarget);
            Assert.True(next.Count < 2);
            built.AddRange(next);
            waiting.RemoveAll(next.Contains);
        }
        return built;
    }

    private sealed class Card : Component, IHeavyContent<Card>
    {
        public bool IsWaitTarget => true;

        public int Order { get; set; }
    }
}
