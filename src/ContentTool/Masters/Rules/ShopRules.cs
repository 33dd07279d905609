using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The shops that sell one line for every character or piece of equipment; all other lines stand in their table.</summary>
internal static class ShopRules
{
    private const int SoulShop = 1001;
    private const int SoulsPerExchange = 5;
    private const int MileageShop = 2001;
    private const int Store = 3001;

    public static void Make(MasterContent content)
    {
        var rarities = content.Rows("rarities").ToDictionary(row => row.Int("rarity"));
        var place = 0;
        content.ForEach("characters", row =>
        {
            place++;
            var rarity = rarities[row.Int("rarity")];
            Sell(row, SoulShop, place, RewardCategory.CHAR_SOUL, SoulsPerExchange, rarity, "soul_price", 0);
            if (row.Int("gacha") > 0)
                Sell(row, MileageShop, place, RewardCategory.CHAR, 1, rarity, "mileage_price", 1);
        });

        var qualities = content.Rows("equipment_qualities").ToDictionary(row => row.Int("quality"));
        place = 100;
        content.ForEach("equipment", row =>
            Sell(row, Store, ++place, RewardCategory.EQUIPMENT, 1, qualities[row.Int("rarity")], "price", 0));

        void Sell(CsvRow row, int shop, int order, int category, int count, CsvRow prices, string column, int stock)
        {
            if (Reward.ReadAll(prices, column, content.Names) is not [var price])
                return;
            content.Add(row, new _SD_ExchangeShopMaster
            {
                ID = shop * 1000 + order,
                exchangeshop_id = shop,
                exchange_shop_group_master_id = shop,
                sale_item_type = category,
                sale_item_id = row.Int("id"),
                sale_cost = count,
                pay_item_type = price.Category,
                pay_item_id = price.Id,
                pey_cost = price.Count,
                stock_num = stock,
                display_order = order,
            });
        }
    }
}
