/*
 * Writes a group for each row of gacha_groups and an entry for each character that the group can
 * draw. A row that names featured characters draws just those; for a row without them, Others
 * gathers the characters of its rarity.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>A group without featured characters holds everybody else of its rarity whom a gacha can bring.</summary>
internal static class GachaRules
{
    public static void Make(MasterContent content)
    {
        // The mark in the column gacha counts for the general groups; a featured character is
        // drawn without it.
        var characters = content.Rows("characters").Where(row => row.Int("gacha") > 0).ToArray();
        var groups = content.Rows("gacha_groups");
        content.ForEach(groups, row =>
        {
            var (gacha, rarity) = (row.Int("gacha"), row.Int("rarity"));
            var featured = content.Names.Characters.FindAll(row, "featured");
            var pickup = featured.Length > 0;
            // Gacha 12 with rarity 3 gives 1230, or 1231 with featured characters, and the entries
            // append their place: 123101 is the first.
            var id = gacha * 100 + rarity * 10 + (pickup ? 1 : 0);
            content.Add(row, new _SD_GachaLotteryGroupMaster
            {
                ID = id,
                gacha_core_master_id = gacha,
                rarity = rarity,
                pickup = pickup ? 1 : 0,
            });
            var drawn = pickup ? featured : Others(gacha, rarity);
            for (var i = 0; i < drawn.Length; i++)
            {
                content.Add(row, new _SD_GachaLotteryMaster
                {
                    ID = id * 100 + i + 1,
                    gacha_lottery_group_master_id = id,
                    chara_master_id = drawn[i],
                });
            }
        });

        int[] Others(int gacha, int rarity)
        {
            // The featured of all groups of this gacha are left out, whatever the rarity of their
            // group, so that nobody stands in both a featured and a general group.
            var featured = groups.Where(row => row.Int("gacha") == gacha)
                .SelectMany(row => content.Names.Characters.FindAll(row, "featured")).ToArray();
            return [.. characters.Where(row => row.Int("rarity") == rarity).Select(row => row.Int("id")).Except(featured)];
        }
    }
}
