namespace Orvel.Masters;

/// <summary>A crystal, which strengthens the characters that meet its condition.</summary>
public class _SD_CrystalMaster
{
    public int ID;
    public string name;
    public int target_condition;
    public int cost_item_master_id;
    public int exp_table_id;
    public int image_id;
}
