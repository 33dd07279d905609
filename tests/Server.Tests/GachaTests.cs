/*
 * Tests both ways of drawing: gachas, which draw cards by odds, and event boxes, which hold a
 * fixed stock of prizes. The odds and the lot are checked directly, without a server; the other
 * tests join a test server, have Arrange put tickets or characters into the account and then draw,
 * mostly through the endpoints. Expected values come from the same content tables, loaded once
 * into World, so a change of content can move them. Some tests depend on chance and are built so
 * that a correct draw fails them hardly ever or not at all.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Content;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class GachaTests
{
    private const int Ticket = 10070010;
    private const int SingleDraw = 101, TenDraws = 102;
    private const int FestivalBox = 1;
    private const int FestivalBall = 10090010;

    private static readonly World World = World.Load(TestServer.ContentFolder);

    /// <param name="featured">The chance of the featured characters of all rarities together.</param>
    [Theory]
    [InlineData(1, 0, 0.80, 0.17, 0.03, 0)]
    [InlineData(1, 2, 0, 0.97, 0.03, 0)]
    [InlineData(2, 0, 0.80, 0.17, 0.03, 0.1)]
    [InlineData(3, 0, 0, 0, 1, 0)]
    [InlineData(3, 3, 0, 0, 1, 0)]
    public void The_odds_are_as_promised(int gacha, int promised, double one, double two, double three, double featured)
    {
        // A promised rarity takes away the chances below it and adds them to its own. For gacha 1
        // with a promise of 2, rarity 1 falls from 0.80 to 0 and rarity 2 rises from 0.17 to 0.97,
        // while rarity 3 keeps its 0.03.
        var odds = GachaOdds.Of(World, gacha, promised);

        double[] expected = [one, two, three];
        for (var rarity = 1; rarity <= 3; rarity++)
            Assert.Equal(expected[rarity - 1], odds.Where(chance => chance.Rarity == rarity).Sum(chance => chance.Chance), 9);
        // The chances are sums of floating-point numbers, so they are compared to nine decimal
        // places.
        Assert.Equal(featured, odds.Where(chance => chance.IsPickup).Sum(chance => chance.Chance), 9);
    }

    [Fact]
    public void Cards_come_by_their_odds()
    {
        // The weights serve as the things drawn, too, so each key in the result names its own
        // weight. A weight of 0 must never be drawn.
        int[] weights = [1, 0, 3];
        var dice = new Random(1);
        var drawn = Enumerable.Range(0, 40_000).CountBy(_ => Lot.Draw(dice, weights, place => weights[place])).ToDictionary();

        Assert.Equal([1, 3], drawn.Keys.Order());
        // Weight 3 of 4 in all makes 30,000 of 40,000 draws. The range leaves 400 on either side,
        // more than four standard deviations of about 87, and the fixed seed keeps the result the
        // same from run to run.
        Assert.InRange(drawn[3], 29_600, 30_400);
    }

    [Fact]
    public async Task A_ticket_pays_for_a_card_and_ten_cards_bring_their_bonus()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(Ticket, 10));

        for (var card = 1; card <= 10; card++)
        {
            var drawn = await player.Send(Endpoints.RollGachaApi, new(SingleDraw, 1, true, null));
            // Each single card brings one mileage entry, but only the tenth brings a roll reward,
            // so the count goes on from one request to the next.
            Assert.Equal((1, card == 10 ? 1 : 0), (drawn.option.mileages.Count, drawn.option.roll_reward.Count));
        }

        // Ten tickets have paid for ten cards, so the eleventh finds none left.
        var refusal = await Assert.ThrowsAsync<RefusedException>(() =>
            player.Send(Endpoints.RollGachaApi, new(SingleDraw, 1, true, null)));
        Assert.Equal(20, refusal.Code);
    }

    [Fact]
    public async Task A_gacha_rewards_the_way_to_a_hundred_cards_and_each_featured_friend_once()
    {
        const int Featuring = 2, TenFeaturing = 202;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account => account.Store(Ticket, 120));
        var met = new HashSet<int>();
        // Twelve presses of ten go past the hundredth card, so the last two also show what happens
        // after the way has ended. Rewards are matched by equality, which needs their required
        // counts to be multiples of ten.
        for (var cards = 10; cards <= 120; cards += 10)
        {
            var drawn = await player.Send(Endpoints.RollGachaApi, new(TenFeaturing, 1, true, null));
            Assert.Equal(
                World.Masters.GetGachaRollRewards(Featuring).Where(x => x.required_roll_count == cards).Select(static x => x.master_id), drawn.option.roll_reward.Select(static x => x.master_id));
            // The filter also records: met.Add is reached only for a character in this draw and
            // returns false once he has been met, so drawing him again in a later press must bring
            // no second bonus.
            Assert.Equal(
                World.Masters.GetGachaPickupRewards(Featuring).Where(x => drawn.character_ids.Contains(x.chara_master_id) && met.Add(x.chara_master_id)).Select(static x => x.master_id),
                drawn.option.pickup_bonus.Select(static x => x.master_id));
        }
        // Without a featured character among the 120 cards, the bonus check above would have
        // compared nothing but empty lists.
        Assert.NotEmpty(met);
    }

    /// <summary>Where somebody joins in a story, the story would fall flat if he were there already.</summary>
    [Fact]
    public async Task Whom_the_story_brings_comes_by_a_gacha_only_later()
    {
        const int StoryFriend = 10100300;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Two rounds of forty presses with ten cards each use up exactly 800 tickets.
        server.Arrange(player, account => account.Store(Ticket, 800));

        Assert.DoesNotContain(StoryFriend, await DrawMany());
        server.Arrange(player, account => account.Grant(RewardCategory.CHAR, StoryFriend, 1));
        // Only the grant lies between the two rounds, so owning him is what lets him come. This
        // check needs 400 cards to be enough to bring him.
        Assert.Contains(StoryFriend, await DrawMany());

        async Task<HashSet<int>> DrawMany()
        {
            var drawn = new HashSet<int>();
            for (var press = 0; press < 40; press++)
                drawn.UnionWith((await player.Send(Endpoints.RollGachaApi, new(TenDraws, 1, true, null))).character_ids);
            return drawn;
        }
    }

    /// <summary>One of each rarity is left to be met: the promised card is that of its rarity, and none of the others stays away.</summary>
    [Fact]
    public async Task The_first_ten_cards_bring_who_is_new()
    {
        int[] strangers = [10600200, 10600300, 10600400];
        var drawable = GachaOdds.Of(World, 1).ToDictionary(chance => chance.CharacterId, chance => chance.Rarity);
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            account.Store(Ticket, 10);
            // Everybody in the odds but the three strangers is owned already, so whoever is new
            // must be one of them.
            account.Grant(drawable.Keys.Except(strangers).Select(id => new Item(RewardCategory.CHAR, id, 1)));
        });

        var result = await player.Send(Endpoints.RollGachaApi, new(TenDraws, 1, true, null));

        var drawn = result.character_ids;
        // The last of the ten is the promised card. It must be a stranger, and a newcomer is not
        // turned into souls.
        Assert.Contains(drawn[^1], strangers);
        Assert.Equal(0, result.to_soul[^1]);
        // Each rarity that was drawn must have brought its stranger. If rarities 1 and 2 came up
        // but only the stranger of rarity 2 did, [1, 2] would be compared with [2] and fail.
        Assert.Equal(drawn.Select(id => drawable[id]).Distinct().Order(), drawn.Intersect(strangers).Select(id => drawable[id]).Order());
    }

    [Fact]
    public async Task The_first_ten_cards_repeat_nobody_as_long_as_somebody_else_can_come()
    {
        var rarities = GachaOdds.Of(World, 1).ToDictionary(static x => x.CharacterId, static x => x.Rarity);
        await using var server = await TestServer.Start();
        for (var time = 0; time < 20; time++)
        {
            // The rule covers only the first ten cards, so each of the twenty rounds needs a
            // player who has drawn nothing.
            using var player = await server.Join();
            server.Arrange(player, static account => account.Store(Ticket, 10));
            var drawn = (await player.Send(Endpoints.RollGachaApi, new(TenDraws, 1, true, null))).character_ids;
            // Repeats are allowed only when a rarity has run out of people. Eight cards of a
            // rarity with five who can come must show five different ones; three cards must show
            // three.
            Assert.All(drawn.GroupBy(x => rarities[x]), x => Assert.Equal(Math.Min(x.Count(), WhoCanCome(x.Key)), x.Distinct().Count()));
        }

        // Characters that some quest gives for its first clear are left out, because a new player
        // cannot draw them yet.
        int WhoCanCome(int rarity) => rarities.Count(x => x.Value == rarity && World.Masters.Table<_SD_QuestMaster>().First(quest => quest.first_clear_item.Any(item => item.item_id == x.Key)) == null);
    }

    [Fact]
    public async Task Whoever_is_new_comes_no_more_often_than_his_rarity()
    {
        var best = GachaOdds.Of(World, 1).Last(static x => x.Rarity == 3).CharacterId;
        await using var server = await TestServer.Start();
        var met = 0;
        for (var time = 0; time < 20; time++)
        {
            using var player = await server.Join();
            server.Arrange(player, account =>
            {
                account.Store(Ticket, 10);
                // The best one is the only stranger left, so a draw that favours new characters
                // regardless of rarity would bring him in all twenty rounds.
                account.Grant(account.Strangers().Where(x => x.master_id != best));
            });
            met += (await player.Send(Endpoints.RollGachaApi, new(TenDraws, 1, true, null))).character_ids.Contains(best) ? 1 : 0;
        }
        // Ten cards hold one of rarity 3 with a chance of about 1 - 0.97^10, or 0.26, so twenty
        // hits in twenty rounds are next to impossible while the odds are kept.
        Assert.True(met < 20);
    }

    [Fact]
    public async Task A_box_gives_exactly_what_is_in_it_and_then_comes_the_next()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(FestivalBall, 70));

        // The 70 balls would pay for 61 draws, so it is the box with its 60 prizes that refuses.
        // Nothing is taken for it: 10 balls are left at the end.
        Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => Roll(1, 61))).Code);
        var drawn = await Roll(1, 60);

        var inBox = World.Masters.GetEventBoxGachaLotteries(FestivalBox, 1);
        Assert.Equal(
            inBox.ToDictionary(prize => prize.ID, prize => prize.set_counts).OrderBy(prize => prize.Key),
            drawn.get_lottery_master_ids.CountBy(id => id).OrderBy(prize => prize.Key));
        // Emptying box 1 has moved the player on to box 2, so the old number is no longer
        // accepted.
        Assert.Equal(1, (await Assert.ThrowsAsync<RefusedException>(() => Roll(1, 1))).Code);
        var state = await player.State();
        Assert.Equal((2, 80), (state.player_event_box_gacha_states![0].current_box_num, state.player_event_box_gacha_states[0].remain_items.Sum(line => line.set_count)));
        Assert.Equal(10, state.CountOf(FestivalBall));

        Task<RollEventBoxGachaResult> Roll(int box, int count) =>
            player.Send(Endpoints.RollEventBoxGachaApi, new(FestivalBox, box, count));
    }

    /// <summary>Not before the special prize is out. After the last box the same one comes again.</summary>
    [Fact]
    public async Task The_rest_of_a_box_can_be_given_up()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, static account =>
        {
            var boxes = account.Masters.Require<_SD_EventBoxGachaMaster>(FestivalBox).total_box_num;
            // One round more than there are boxes: the box number goes on counting, while Math.Min
            // takes the prizes from the last box again. With three boxes the rounds use the prizes
            // of 1, 2, 3 and 3.
            for (var box = 1; box <= boxes + 1; box++)
            {
                var prizes = account.Masters.GetEventBoxGachaLotteries(FestivalBox, Math.Min(box, boxes));
                var special = prizes.ToLookup(static x => x.prize_rarity == event_box_gacha_prize_rarity_DEF.SPECIAL);
                // First only the special prizes remain, and the reset must be refused; then only
                // the others remain, and it must succeed.
                Fill(box, special[true]);
                Assert.Throws<Refusal>(() => BoxGacha.Reset(account, new(FestivalBox, box)));
                Fill(box, special[false]);
                Assert.Equal(box + 1, BoxGacha.Reset(account, new(FestivalBox, box)).box_num);
                Assert.Equal(box + 1, account.Events.player_event_box_gacha_states[FestivalBox].current_box_num);
            }

            // Replaces the whole state of the box gacha, so each call leaves nothing of the
            // previous one. The rules are called directly on the account, which is why they throw
            // Refusal here and not RefusedException.
            void Fill(int box, IEnumerable<_SD_EventBoxGachaLotteryMaster> prizes) => account.Events.player_event_box_gacha_states.Set(
                new(FestivalBox, box, [.. prizes.Select(static x => new BoxGachaRemainItem(x.ID, x.set_counts))]));
        });
    }
}
