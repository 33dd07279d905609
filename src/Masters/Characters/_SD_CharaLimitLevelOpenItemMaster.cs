namespace Orvel.Masters;

/// <summary>An item that opens a limit step.</summary>
public class _SD_CharaLimitLevelOpenItemMaster
{
    public int id;
    public int chara_limit_level_master_id;
    public int cost_item_master_id;
    public int required_count;
}
