namespace Orvel.Masters;

/// <summary>The rules of a bad status. Rates and chances count in ten-thousandths.</summary>
public class _SD_BadStatusMaster
{
    public int ID;
    public string name;
    public string general_name;
    /// <summary><see cref="badstatusmaster_type_DEFINE"/></summary>
    public int type_id;
    /// <summary>Its strength as a share of the afflicted's hit points.</summary>
    public int power_per;
    /// <summary>Added to that share.</summary>
    public int power_add;
    public int stop_normal_attack;
    public int stop_skill;
    public int stop_tension;
    public int stop_ability;
    public int hp_recovery_zero;
    public int accelerate_enemy_turn;
    /// <summary>Applied to the attacks of enemies; 10000 leaves them as they are.</summary>
    public int enemy_attack_rate;
    public int stop_buff;
    public int refrect_skill_damage_rate;
    public int refrect_line_damage_rate;
    public int atk_damage_down;
    public int trick_attack_damage_down;
    public int fall_object_damage_rate;
    /// <summary><see cref="badstatusmaster_reset_rule_DEFINE"/></summary>
    public int reset_rule;
    /// <summary>The chance that it takes hold.</summary>
    public int apply_param;
    public int effect_turn_num;
    /// <summary>Added to the turns that the afflicted's skill still needs.</summary>
    public int action_turn_add;
    /// <summary>1 strikes one character of the party, drawn by lot.</summary>
    public int target_single;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_BadStatusMaster Clone() => (_SD_BadStatusMaster)MemberwiseClone();
}
