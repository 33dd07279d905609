namespace Orvel.Masters;

/// <summary>A passive ability of enemies; every trigger must hold.</summary>
public class _SD_EnemyAbilityMaster
{
    public int ID;
    public string ability_name;
    public int ability_effect_id;
    public int ability_timing;
    public int ability_duration;
    public int ability_duration_param;
    public int[] trigger;
    public int[] trigger_param;
    public int hp_cost;
    public int tp_cost;
    public int time_cost;
    public int gra_panel_id;
}
