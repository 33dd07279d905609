namespace Orvel.Masters;

/// <summary>The rules of a bad status. Rates and chances count in ten-thousandths.</summary>
public class _SD_BadStatusMaster
{
    public int ID;
    public string name;
    public string general_name;
    public int type_id;
    public int power_per;
    public int power_add;
    public int stop_normal_attack;
    public int stop_skill;
    public int stop_tension;
    public int stop_ability;
    public int hp_recovery_zero;
    public int accelerate_enemy_turn;
    public int enemy_attack_rate;
    public int stop_buff;
    public int refrect_skill_damage_rate;
    public int refrect_line_damage_rate;
    public int atk_damage_down;
    public int trick_attack_damage_down;
    public int fall_object_damage_rate;
    public int reset_rule;
    public int apply_param;
    public int effect_turn_num;
    public int action_turn_add;
    public int target_single;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_BadStatusMaster Clone() => (_SD_BadStatusMaster)MemberwiseClone();
}
