namespace Orvel.Masters;

/// <summary>A button that draws.</summary>
public class _SD_GachaButtonMaster
{
    public int ID;
    /// <summary>Its GachaCoreMaster.</summary>
    public int gacha_master_id;
    /// <summary>The lowest rarity of the last card; 0 for any.</summary>
    public int awake_guaranteed_min;
    /// <summary>Cards for each press.</summary>
    public int roll_count;
    /// <summary><see cref="gachabuttonmaster_cost_type_DEF"/></summary>
    public int cost_type;
    /// <summary>For a press. Tickets pay one a card instead.</summary>
    public int cost;
    /// <summary><see cref="gachabuttonmaster_limit_type_DEF"/></summary>
    public int limit_type;
    /// <summary>Presses; below 1 for no limit.</summary>
    public int limit;
    public int gacha_bonus_master_id;
    public int button_design_id;
    /// <summary>The words on the button, from 1 to 3; 0 for none.</summary>
    public int button_decoration_id;
    public int display_priority;
}
