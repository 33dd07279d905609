namespace Orvel.Masters;

/// <summary>What each rank of a piece of equipment costs; the lists run by rank.</summary>
public class _SD_EquipmentGradeUpMaster
{
    public int ID;
    /// <summary>Coins.</summary>
    public int[] upgrade_exp;
    public int[] upgrade_item_id;
    public int[] required_number;
}
