namespace Orvel.Masters;

/// <summary>A passive ability. The trigger lists run in parallel, and every trigger must hold.</summary>
public class _SD_CharaAbilityMaster
{
    public int ID;
    public string ability_name;
    public int ability_effect_id;
    /// <summary>The event of the battle at which the triggers are tested: <see cref="charaabilitymaster_timing_DEFINE"/>.</summary>
    public int ability_timing;
    /// <summary><see cref="charaabilitymaster_duration_DEFINE"/></summary>
    public int ability_duration;
    public int ability_duration_param;
    /// <summary><see cref="charaabilitymaster_trigger_DEFINE"/></summary>
    public int[] trigger;
    public int[] trigger_param;
    /// <summary>For a trigger that counts, the attribute, race, weapon type or role that it counts.</summary>
    public int[] trigger_type;
    public int hp_cost;
    public int tp_cost;
    public int time_cost;
    public int gra_panel_id;
    public string chara_ability_explan;
}
