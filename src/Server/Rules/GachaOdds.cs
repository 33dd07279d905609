using Orvel.Masters;
using Orvel.Server.Content;

namespace Orvel.Server.Rules;

/// <summary>The odds of a gacha: the cards are drawn by them, and the odds page prints them.</summary>
static class GachaOdds
{
    /// <param name="lowestRarity">For a card that is promised to be at least this good.</param>
    public static List<GachaChance> Of(World world, int gachaId, int lowestRarity = 0)
    {
        var groups = world.Masters.Table<_SD_GachaLotteryGroupMaster>().Where(group => group.gacha_core_master_id == gachaId);
        var odds = new List<GachaChance>();
        foreach (var (rarity, chance) in ByRarity(world.Content, groups, lowestRarity))
        {
            var ofRarity = groups.Where(group => group.rarity == rarity).ToLookup(group => group.pickup == 1, group => group.ID);
            var share = ofRarity.Count == 2 ? chance / 2 : chance;
            foreach (var kind in ofRarity)
            {
                var characters = kind.SelectMany(world.Masters.GetGachaLotteries).Select(lottery => lottery.chara_master_id).ToArray();
                odds.AddRange(characters.Select(id => new GachaChance(id, rarity, kind.Key, share / characters.Length)));
            }
        }
        return odds;
    }

    /// <summary>
    /// The chances of the rarities that the gacha has, together 1. What is below the promised rarity goes to the lowest that
    /// keeps the promise.
    /// </summary>
    private static Dictionary<int, double> ByRarity(ServerContent content, _SD_GachaLotteryGroupMaster[] groups, int lowestRarity)
    {
        var rarities = groups.Select(group => group.rarity).Distinct().Order().ToArray();
        var all = rarities.Sum(rarity => (double)content.GachaOdds[rarity - 1]);
        var lowest = rarities.FirstOrDefault(rarity => rarity >= lowestRarity, rarities[^1]);
        return rarities
            .GroupBy(rarity => Math.Max(rarity, lowest), rarity => content.GachaOdds[rarity - 1] / all)
            .ToDictionary(rarity => rarity.Key, rarity => rarity.Sum());
    }
}
