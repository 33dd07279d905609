/*
 * Turns each row of drops into one clear reward record made of four parallel lists, in which the
 * same index describes one reward. The rewards written out in the column items come first, then
 * one for each piece of equipment whose quality the row names. Table is the last step and can also
 * be called with rewards from elsewhere.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>What a clear can bring. Equipment is named by its quality: each of its pieces has the chance.</summary>
internal static class DropRules
{
    public static void Make(MasterContent content) =>
        content.ForEach("drops", row => content.Add(row, Drops(row, content)));

    private static _SD_ClearRewardMaster Drops(CsvRow row, MasterContent content)
    {
        var rewards = Reward.ReadAll(row, "items", content.Names).ToList();
        foreach (var word in row.Words("equipment"))
        {
            if (word.Split('@') is not [var name, var chance])
                throw row.Fault("equipment", $"'{word}' is not a quality with the chance of each piece, like けいこの@3%");
            var quality = content.Names.Qualities.Find(row, "equipment", name);
            // With けいこの@3%, each piece whose rarity equals that quality's number gets its own
            // entry with the full 3%; the chance is not divided among them.
            rewards.AddRange(content.Rows("equipment").Where(piece => piece.Int("rarity") == quality)
                .Select(piece => new Reward(RewardCategory.EQUIPMENT, piece.Int("id"), 1, row.Share("equipment", chance))));
        }
        return Table(row.Int("id"), rewards);
    }

    public static _SD_ClearRewardMaster Table(int id, IReadOnlyCollection<Reward> rewards) => new()
    {
        ID = id,
        item_category_id = [.. rewards.Select(reward => reward.Category)],
        item_id = [.. rewards.Select(reward => reward.Id)],
        item_num = [.. rewards.Select(reward => reward.Count)],
        get_per = [.. rewards.Select(reward => reward.Chance)],
    };
}
