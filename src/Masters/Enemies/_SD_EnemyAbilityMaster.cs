namespace Orvel.Masters;

/// <summary>A passive ability of enemies; every trigger must hold.</summary>
public class _SD_EnemyAbilityMaster
{
    public int ID;
    public string ability_name;
    public int ability_effect_id;
    /// <summary>1 when the enemy attacks, 2 when a block is set, 3 on a trick, 9 on a gimmick.</summary>
    public int ability_timing;
    /// <summary><see cref="enemyabilitymaster_duration_DEFINE"/></summary>
    public int ability_duration;
    public int ability_duration_param;
    /// <summary><see cref="enemyabilitymaster_trigger_DEFINE"/></summary>
    public int[] trigger;
    public int[] trigger_param;
    public int hp_cost;
    public int tp_cost;
    public int time_cost;
    public int gra_panel_id;
}
