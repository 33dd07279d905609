namespace Orvel.Masters;

/// <summary>A crystal, which strengthens the characters that meet its condition.</summary>
public class _SD_CrystalMaster
{
    public int ID;
    public string name;
    /// <summary>Whom it strengthens: <see cref="crystal_master_target_condition_DEF"/>.</summary>
    public int target_condition;
    public int cost_item_master_id;
    /// <summary>Its levels: the rows of CrystalExpMaster with this value.</summary>
    public int exp_table_id;
    public int image_id;
}
