namespace Orvel.Masters;

public partial class MasterTables
{
    public _SD_EquipmentMaster? GetEquipmentData(int id) => Find<_SD_EquipmentMaster>(id);

    public _SD_EquipmentGradeUpMaster? GetEquipmentGradeUpData(int id) => Find<_SD_EquipmentGradeUpMaster>(id);

    public _SD_PlayerBadgeMaster? GetPlayerBadgeMaster(int id) => Find<_SD_PlayerBadgeMaster>(id);

    /// <summary>What raising a piece from a rank to the next costs; null at the highest rank.</summary>
    public EquipmentRankUpCost? GetEquipmentRankUpCost(_SD_EquipmentMaster equipment, int rank)
    {
        if (rank is < 1 or >= Limits.EquipmentRank || GetEquipmentGradeUpData(equipment.equipment_grade_id) is not { } costs)
            return null;
        var index = rank - 1;
        return index < costs.upgrade_exp.Length && index < costs.upgrade_item_id.Length && index < costs.required_number.Length
            ? new EquipmentRankUpCost(costs.upgrade_exp[index], costs.upgrade_item_id[index], costs.required_number[index])
            : null;
    }

    /// <summary>How many more pieces of the same category a player can buy; less than 0 where battles have brought him more than that.</summary>
    /// <param name="owned">The pieces that he has, by their master ids.</param>
    public int GetRoomForEquipment(int id, IEnumerable<int> owned)
    {
        var category = CategoryOf(id);
        return Limits.EquipmentFromShops - owned.Count(piece => CategoryOf(piece) == category);

        int? CategoryOf(int piece) => Table<_SD_EquipmentMaster>().Find(piece)?.equipment_category;
    }

    /// <summary>What a piece of equipment gives when it is sold.</summary>
    public static int GetEquipmentSalePrice(_SD_EquipmentMaster equipment, int rank)
    {
        var bonus = rank >= 1 && rank <= equipment.energy_calc?.Length ? equipment.energy_calc[rank - 1] : 0;
        return (int)MathF.Floor((bonus + 100f) * equipment.synthetic_basicexp / 100f);
    }
}
