/*
 * Finds crystals and works out their levels from experience tables. Several crystals can share a
 * table, so rows are chosen by exp_table_id and level together. A row's cost is a running total,
 * so the price of one level is the difference between two rows. The other level methods build on
 * GetCrystalMaxLevel and GetCrystalExpData.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    public IEnumerable<_SD_CrystalMaster> GetAllCrystalMaster() => Table<_SD_CrystalMaster>().Each(_ => true);

    public _SD_CrystalMaster? GetCrystalData(int id)
    {
        var crystal = Table<_SD_CrystalMaster>().Find(id);
        if (crystal is null)
            ReportMiss($"Error CrystalMaster Not Found : ID={id}");
        return crystal;
    }

    /// <summary>The highest level of a table; 0 for a table without rows.</summary>
    public int GetCrystalMaxLevel(int tableId)
    {
        var highest = 0;
        foreach (var row in Table<_SD_CrystalExpMaster>().Rows)
        {
            if (row.exp_table_id == tableId)
                highest = Math.Max(highest, row.level);
        }

        return highest;
    }

    /// <summary>
    /// A level above the highest is lowered to it: with 10 as the highest, 11 gives row 10. Null if
    /// no row has the level.
    /// </summary>
    public _SD_CrystalExpMaster? GetCrystalExpData(int tableId, int lv)
    {
        lv = Math.Min(lv, GetCrystalMaxLevel(tableId));
        return Table<_SD_CrystalExpMaster>().First(row => row.exp_table_id == tableId && row.level == lv);
    }

    /// <summary>The total experience at which a crystal reaches a level.</summary>
    public int GetCrystalLevelCost(int tableId, int lv) => GetCrystalExpData(tableId, lv)?.cost ?? 0;

    /// <summary>
    /// At the highest level this gives that level's own cost again, because the lookup caps lv + 1.
    /// </summary>
    public int GetCrystalNextLevelCost(int tableId, int lv) => GetCrystalLevelCost(tableId, lv + 1);

    /// <summary>
    /// With totals of 100 at level 3 and 250 at level 4, level 3 needs 150.
    /// </summary>
    public int GetCrystalExpToNextLevel(int tableId, int lv) =>
        lv >= GetCrystalMaxLevel(tableId) ? 0 : GetCrystalNextLevelCost(tableId, lv) - GetCrystalLevelCost(tableId, lv);

    /// <summary>
    /// Checks every row, so their order does not matter. With totals 0, 100 and 250 for levels 1 to
    /// 3, 180 gives level 2; an unknown table gives 1.
    /// </summary>
    public int GetCrystalLevelFromExp(int tableId, int exp)
    {
        var reached = 1;
        foreach (var row in Table<_SD_CrystalExpMaster>().Rows)
        {
            if (row.exp_table_id == tableId && row.cost <= exp)
                reached = Math.Max(reached, row.level);
        }

        return reached;
    }

    /// <param name="heldItems">How many of the crystal's cost item the player holds.</param>
    public bool CanCrystalLevelUp(_SD_CrystalMaster crystal, int level, int exp, int heldItems) =>
        level < GetCrystalMaxLevel(crystal.exp_table_id)
        && heldItems >= GetCrystalNextLevelCost(crystal.exp_table_id, level) - exp;
}
