/*
 * Fills one table of items from two sources, the rows of items and the characters, each of whom
 * gets a soul. As a soul takes over the character's id, no item may use the id of a character.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>The items, and a soul for every character: it has the character's id.</summary>
internal static class ItemRules
{
    public static void Make(MasterContent content)
    {
        content.ForEach("items", row => content.Add(row, new _SD_ItemMaster
        {
            ID = row.Int("id"),
            name = row.Text("name"),
            exp_text = row.Text("text"),
            rarity = row.Int("rarity"),
            item_type = row.Code("item_type", typeof(itemmaster_item_type_DEF)),
            item_effect = row.Int("effect"),
            image_id = row.Int("image_id"),
        }));
        // A soul stands two above its character in rarity: 3 becomes 5. Its name is put together
        // from the character's name and Reward.SoulOf, so a new name for the character renames the
        // soul too.
        content.ForEach("characters", row => content.Add(row, new _SD_ItemMaster
        {
            ID = row.Int("id"),
            name = row.Text("name") + Reward.SoulOf,
            exp_text = $"{row.Text("name")}の★をふやす、小さな光。",
            rarity = row.Int("rarity") + 2,
            item_type = itemmaster_item_type_DEF.CHARASOUL,
            image_id = row.Int("id"),
        }));
    }
}
