/*
 * Makes the exchange-shop records for characters and equipment. Make runs two independent passes;
 * each looks up a row's rarity in a table, reads the prices there and turns each price into a
 * record through Line. Line derives the record's ID from the shop and a running order that the
 * pass keeps, so a change to the counting also changes the IDs.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Shops with a line for every character or piece of equipment; all other lines stand in their table. What costs nothing
/// is not for sale, nor is whom a quest brings; what has a seller is sold once he has joined the player.
/// </summary>
internal static class ShopRules
{
    private const int SoulShop = 1001;
    private const int SoulsAtOnce = 5;
    private const int MileageShop = 2001;
    private const int Store = 3001;
    private const int FirstEquipment = 101, MostOfQuality = 100;

    public static void Make(MasterContent content)
    {
        AddCharacters(content);
        AddEquipment(content);
    }

    private static void AddCharacters(MasterContent content)
    {
        var prices = content.Index("rarities", "rarity");
        // Gathers the characters that quests give at first clear; the mileage shop leaves them out
        // below.
        var brought = content.Rows("quests").SelectMany(row => Reward.ReadAll(row, "first_clear", content.Names))
            .Where(static x => x.Category == RewardCategory.CHAR).Select(static x => x.Id).ToHashSet();
        var order = 0;
        content.ForEach("characters", row =>
        {
            // Counted before anything is skipped, so a character has the same order in both shops,
            // and the mileage shop may have gaps. The first character gets 1001001 and 2001001.
            order++;
            var (id, rarity) = (row.Int("id"), prices.Find(row, "rarity"));
            foreach (var price in Reward.ReadAll(rarity, "soul_price", content.Names))
                content.Add(row, Line(SoulShop, order, new Reward(RewardCategory.CHAR_SOUL, id, SoulsAtOnce), price));
            // Leaves only this row's lambda. The soul line has been added by then, so such a
            // character still has souls for sale.
            if (row.Int("gacha") == 0 || brought.Contains(id))
                return;
            foreach (var price in Reward.ReadAll(rarity, "mileage_price", content.Names))
                content.Add(row, Line(MileageShop, order, new Reward(RewardCategory.CHAR, id, 1), price, stock: 1));
        });
    }

    /// <summary>The best comes first.</summary>
    private static void AddEquipment(MasterContent content)
    {
        var best = content.Rows("equipment_qualities").Count;
        var qualities = content.Index("equipment_qualities", "quality");
        // Runs on through all equipment and does not start again for each quality.
        var order = FirstEquipment;
        content.ForEach("equipment", row =>
        {
            var quality = qualities.Find(row, "rarity");
            // Without a seller the lookup is skipped and 0 goes into the record.
            var seller = quality.Text("seller").Length > 0 ? content.Names.Characters.Find(quality, "seller") : 0;
            foreach (var price in Reward.ReadAll(quality, "price", content.Names))
            {
                var line = Line(Store, order++, new Reward(RewardCategory.EQUIPMENT, row.Int("id"), 1), price, seller: seller);
                // Changes only the place on display, as Line has already set the ID. With four
                // qualities, order 101 stays 101 for quality 4 and becomes 401 for quality 1. This
                // takes the number of rows as the highest quality, and the bands stay apart while
                // the orders span at most 100.
                line.display_order += MostOfQuality * (best - quality.Int("quality"));
                content.Add(row, line);
            }
        });
    }

    /// <summary>
    /// The order has three digits in the ID: from 1000 on, shop 1001 would reach the numbers of
    /// shop 1002.
    /// </summary>
    private static _SD_ExchangeShopMaster Line(int shop, int order, Reward goods, Reward price, int stock = 0, int seller = 0) => new()
    {
        ID = shop * 1000 + order,
        exchangeshop_id = shop,
        exchange_shop_group_master_id = shop,
        sale_item_type = goods.Category,
        sale_item_id = goods.Id,
        sale_cost = goods.Count,
        pay_item_type = price.Category,
        pay_item_id = price.Id,
        pey_cost = price.Count,
        stock_num = stock,
        trigger_chara_id = seller,
        display_order = order,
    };
}
