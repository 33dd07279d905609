/*
 * Writes the experience for each level, the skill boards and the levels of relics, three tables
 * that do not depend on one another. The boards are the product of two lists: each place in
 * skill_board is repeated for each attribute, and the attribute's name picks the stones. Relic
 * levels are calculated from a single row for each table.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Experience, skill boards and relics.</summary>
internal static class GrowthRules
{
    public static void Make(MasterContent content)
    {
        content.ForEach("levels", row => AddLevel(content, row));
        AddBoards(content);
        content.ForEach("relic_growth", row => AddRelicLevels(content, row));
    }

    private static void AddLevel(MasterContent content, CsvRow row)
    {
        var level = row.Int("level");
        content.Add(row, new _SD_ExpCharacterMaster { ID = level, exp = row.Int("chara_exp") });
        // An empty cell means that players have no such level, while characters still do.
        if (row.Text("player_exp").Length > 0)
            content.Add(row, new _SD_ExpPlayerMaster { ID = level, exp = row.Int("player_exp") });
    }

    /// <summary>The six boards have the same places; each asks for the stones of its attribute.</summary>
    private static void AddBoards(MasterContent content)
    {
        // Pieces are numbered in the order of their positions, but the boards refer to them by
        // position. Both agree as long as the positions run from 1 without gaps or repeats.
        var pieces = content.Rows("skill_board").OrderBy(row => row.Int("position")).ToArray();
        for (var i = 0; i < pieces.Length; i++)
            content.Add(pieces[i], new _SD_PieceMaster { ID = i + 1, position = pieces[i].Int("position") });

        foreach (var (attribute, board) in content.Names.Attributes.All)
        {
            // Board 2 has the ids from 2001 on, so position 15 there is 2015; positions must stay
            // below 1000.
            content.ForEach(pieces, row =>
            {
                // Kinds of which none are needed are dropped before the split into ids and
                // numbers, which keeps the two lists equally long. An item must exist under the
                // attribute's name with の小石 or の大石 wherever the number is above zero.
                var stones = new[] { ("の小石", row.Int("small_stones")), ("の大石", row.Int("big_stones")) }
                    .Where(stone => stone.Item2 > 0).ToArray();
                var position = row.Int("position");
                content.Add(row, new _SD_SkillBoardMaster
                {
                    ID = board * 1000 + position,
                    skillboard_id = board,
                    piece_id = position,
                    open_powertype = row.Code("power", typeof(skillboardmaster_powertype_DEF)),
                    power_value = row.Int("amount"),
                    necessary_coin = row.Int("coins"),
                    necessary_item_id =
                        [.. stones.Select(stone => content.Names.Items.Find(row, "small_stones", attribute + stone.Item1))],
                    necessary_num = [.. stones.Select(stone => stone.Item2)],
                    premise_piece_id = row.Ints("after"),
                    necessary_awaken_num = row.Int("rarity"),
                });
            });
        }
    }

    /// <summary>From nothing at level 1 the bonus grows evenly; level n costs n pieces more than the one before.</summary>
    private static void AddRelicLevels(MasterContent content, CsvRow row)
    {
        var table = row.Int("table");
        var levels = row.Int("levels");
        var cost = 0;
        for (var level = 1; level <= levels; level++)
        {
            // The cost is the total since level 1: 0, 2, 5, 9 for the first four levels.
            cost += level > 1 ? level : 0;
            content.Add(row, new _SD_CrystalExpMaster
            {
                ID = table * 1000 + level,
                exp_table_id = table,
                level = level,
                cost = cost,
                hp = Share("hp"),
                atk = Share("attack"),
                ta = Share("trick_attack"),
            });

            // Multiplying first keeps the fraction until the end: 100 HP over five levels give 0,
            // 25, 50, 75, 100, and the last level has the full bonus. A table needs at least two
            // levels, since one would divide by zero.
            int Share(string column) => row.Int(column) * (level - 1) / (levels - 1);
        }
    }
}
