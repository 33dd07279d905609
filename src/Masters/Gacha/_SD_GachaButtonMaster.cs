namespace Orvel.Masters;

/// <summary>A button that draws.</summary>
public class _SD_GachaButtonMaster
{
    public int ID;
    public int gacha_master_id;
    public int awake_guaranteed_min;
    public int roll_count;
    public int cost_type;
    public int cost;
    public int limit_type;
    public int limit;
    public int gacha_bonus_master_id;
    public int button_design_id;
    public int button_decoration_id;
    public int display_priority;
}
