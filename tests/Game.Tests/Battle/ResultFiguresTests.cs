/*
 * Checks the figures behind the result screen without playing a battle: coins, rewards, experience
 * bars and the event reward that is announced. The cases start from an empty log or from small
 * made-up rewards and change only what matters to them. Only the choice of the best reward needs
 * items in the master data, which its test puts there first.
 */
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.InGame.GameResultManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>What the result of a battle counts.</summary>
public sealed class ResultFiguresTests : GameTest
{
    /// <summary>1,500 coins were there before. Whoever has spent some meanwhile sees no loss.</summary>
    [Theory]
    [InlineData(1500, 200, 1500, 200)]
    [InlineData(1400, 300, 1500, 200)]
    [InlineData(1400, 50, 1450, 0)]
    public void Coins_are_counted_from_what_the_player_had(long now, int brought, long from, long counted) =>
        Assert.Equal((from, counted), CResultData.CountCoins(1500, Log() with { current_coin = now, clear_get_coin = brought }));

    /// <summary>
    /// A listed reward is its id, with ! for a first clear and +15 for a raised rate.
    /// </summary>
    [Theory]
    [InlineData(true, "10! 20+15 30")]
    [InlineData(false, "20+15 30")]
    public void Rewards_of_a_first_clear_come_first(bool isFirstClear, string listed)
    {
        // Id 0 and the reward with a count of 0 are missing from the expected lists.
        var log = Log() with
        {
            first_flg = isFirstClear,
            first_clear_rewards = [new Item(1, 10, 1), new Item(1, 0, 1)],
            clear_rewards = [new Item(1, 20, 3, affected_ratio: 15), new Item(1, 25, 0), new Item(2, 30, 1)],
        };
        Assert.Equal(listed, string.Join(' ', CResultData.ListRewards(log)
            .Select(static x => $"{x.Item.master_id}{(x.IsFirstReward ? "!" : "")}{(x.RateUp > 0 ? $"+{x.RateUp}" : "")}")));
    }

    /// <summary>
    /// The bar goes from 50 to 300 points. Half way is 175: level 2, three quarters full. At the
    /// end 300 would be level 4, but 3 is the highest, so it stays there with a full bar.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0.5)]
    [InlineData(0.5, 2, 0.75)]
    [InlineData(1, 3, 1)]
    public void Bars_roll_over_at_each_level_up_to_the_highest(float share, int level, float fill) =>
        Assert.Equal((level, fill), new ExpCourse(50, 300, highestLevel: 3, static exp => exp / 100 + 1, static level => (level - 1) * 100).At(share));

    /// <summary>Each letter is a reward, in the order of the points that it takes.</summary>
    [Theory]
    [InlineData("coins wood", "wood")]
    [InlineData("ticket wood", "ticket")]
    [InlineData("pearl ticket", "pearl")]
    [InlineData("sword coins", "coins")]
    [InlineData("hero soul sword", "hero")]
    [InlineData("soul ticket", "soul")]
    [InlineData("nothing", null)]
    public void The_notice_shows_the_best_reward(string reached, string? best)
    {
        // Category 1 points to the items put below. There is no item 5, so "nothing" alone leads
        // to no choice.
        var rewards = new Dictionary<string, _SD_EventCumulativeRewardMaster>
        {
            ["coins"] = Reward(1, 1), ["wood"] = Reward(1, 2), ["ticket"] = Reward(1, 3), ["pearl"] = Reward(1, 4), ["nothing"] = Reward(1, 5),
            ["sword"] = Reward(2, 1), ["hero"] = Reward(3, 1), ["soul"] = Reward(4, 1),
        };
        // Wood and pearl differ only in rarity, and that lifts the pearl above the ticket while
        // wood stays below it.
        MasterDataStore.Instance.Put(
            Thing(1, 0, rarity: 1), Thing(2, itemmaster_item_type_DEF.MATERIAL_C, rarity: 1),
            Thing(3, itemmaster_item_type_DEF.TICKET, rarity: 1), Thing(4, itemmaster_item_type_DEF.MATERIAL_C, rarity: 5));

        // The best stands first in some cases and last in others, so the order given cannot
        // decide.
        var chosen = EventQuestNotificationHelper.ChooseBest(reached.Split(' ').Select(x => rewards[x]));

        Assert.Equal(best == null ? null : rewards[best], chosen);
    }

    private static _SD_EventCumulativeRewardMaster Reward(int category, int id) => new() { item_category = category, item_id = id, item_num = 1 };

    private static _SD_ItemMaster Thing(int id, int type, int rarity) => new() { ID = id, item_type = type, rarity = rarity };

    /// <summary>
    /// The reward lists are null until a test fills them.
    /// </summary>
    private static PlayerQuestLog Log() => new(1, 1, 0, false, 0, 0, null, null, null, null, null, null, null, null);
}
