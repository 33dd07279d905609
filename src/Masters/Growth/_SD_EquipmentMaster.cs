namespace Orvel.Masters;

/// <summary>A piece of equipment; the value lists run by rank.</summary>
public class _SD_EquipmentMaster
{
    public int ID;
    public string equipment_name;
    public int equipment_category;
    public int equipment_type;
    public int rarity;
    public int[] attack_power_value;
    public int[] hp_value;
    public int[] trick_attack_value;
    public int subslot_num;
    public int subslot1_opengrade;
    public int subslot2_opengrade;
    public int subslot3_opengrade;
    public int[] subslot_ability_id;
    public int[] subslot_lottery_id;
    public int equipment_grade_id;
    public int synthetic_basicexp;
    public int[] energy_calc;
    public int icon_id;
    public string equipment_profile;
    public int synthetic_basicexp_x;
    public int attr;
    public int attr_match_bonus;
    public int[] subslot_opened_bonus;
}
