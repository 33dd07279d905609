/*
 * Draws the entries of reward tables by chance and grants what comes up. Grant raises the amounts
 * by the campaign that held at the start of the play and by the event bonus of the party, while
 * GrantTable gives the table's plain amounts. Both rely on Draw, which rolls the dice only as its
 * results are read.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>What enemies leave behind.</summary>
static class QuestDrops
{
    /// <summary>
    /// Chances are in ten-thousandths: a get_per of 2500 comes up in one draw out of four, 10000 in
    /// all of them.
    /// </summary>
    private const int Certain = 10000;

    public static ValueList<Item> Grant(Account account, _SD_QuestMaster quest, Formation party, Moment start)
    {
        var campaignRate = account.Masters.GetCampaignRate(quest.quest_area_id, campaign_effect_type_DEF.QUEST_DROP_ITEM, start);
        var bonus = EventBonus(account, quest.quest_area_id, party);
        var drops = new ValueList<Item>();
        foreach (var (category, id, count) in Draw(account, quest.clear_reward_table_id))
        {
            var isRaised = bonus > 0 && IsRaisedByBonus(account, quest.quest_area_id, category, id);
            // Three pieces at a campaign rate of 2 and a bonus of 50 make 3 * 2 * 150 / 100 = 9.
            // Dividing last loses a fraction only once, and the long keeps the product from
            // overflowing before the division.
            var amount = (long)count * campaignRate * (isRaised ? 100 + bonus : 100) / 100;
            drops.AddRange(account.Grant(category, id, (int)amount)
                .Select(item => isRaised ? item with { affected_ratio = bonus } : item));
        }
        return drops;
    }

    /// <summary>Drops that no campaign raises.</summary>
    public static ValueList<Item> GrantTable(Account account, int table) =>
        [.. Draw(account, table).SelectMany(x => account.Grant(x.Category, x.Id, x.Count))];

    private static IEnumerable<(int Category, int Id, int Count)> Draw(Account account, params int[] tables)
    {
        // A table number without a master entry yields nothing.
        foreach (var table in tables.Select(account.Masters.Table<_SD_ClearRewardMaster>().Find).OfType<_SD_ClearRewardMaster>())
        {
            // Each entry has its own roll, so one table can give several items or none.
            for (var i = 0; i < table.item_id.Length; i++)
            {
                if (account.Dice.Next(Certain) < table.get_per[i])
                    yield return (table.item_category_id[i], table.item_id[i], table.item_num[i]);
            }
        }
    }

    /// <summary>In per cent, from all characters of the party together.</summary>
    private static int EventBonus(Account account, int areaId, Formation party) =>
        party.characters.OfType<FormCharacter>()
            .Select(character => account.Masters.Table<_SD_CharaMaster>().Find(character.character_master_id))
            .OfType<_SD_CharaMaster>()
            .Sum(master => account.Masters.GetEventBonus(areaId, master.ID, master.attribute));

    /// <summary>
    /// The bonus touches only items listed for this very area, by category and number together.
    /// </summary>
    private static bool IsRaisedByBonus(Account account, int areaId, int category, int id) =>
        account.Masters.Table<_SD_QuestAreaScaleItemMaster>().First(scale =>
            scale.quest_area_master_id == areaId && scale.category_id == category && scale.master_id == id) is not null;
}
