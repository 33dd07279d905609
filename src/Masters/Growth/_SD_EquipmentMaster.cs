namespace Orvel.Masters;

/// <summary>A piece of equipment; the value lists run by rank.</summary>
public class _SD_EquipmentMaster
{
    public int ID;
    public string equipment_name;
    /// <summary><see cref="equipment_category_DEF"/></summary>
    public int equipment_category;
    /// <summary>A code of the category's own list, such as <see cref="equipment_type_weapon_DEF"/>.</summary>
    public int equipment_type;
    public int rarity;
    public int[] attack_power_value;
    public int[] hp_value;
    public int[] trick_attack_value;
    public int subslot_num;
    /// <summary>The rank at which the sub slot opens.</summary>
    public int subslot1_opengrade;
    public int subslot2_opengrade;
    public int subslot3_opengrade;
    /// <summary>By sub slot; 0 where the ability is drawn by lot.</summary>
    public int[] subslot_ability_id;
    /// <summary>By sub slot: the draw of its ability.</summary>
    public int[] subslot_lottery_id;
    public int equipment_grade_id;
    /// <summary>What it is sold for, before the bonus of its rank.</summary>
    public int synthetic_basicexp;
    /// <summary>The bonus on the sale in per cent.</summary>
    public int[] energy_calc;
    public int icon_id;
    public string equipment_profile;
    public int synthetic_basicexp_x;
    public int attr;
    public int attr_match_bonus;
    public int[] subslot_opened_bonus;

    /// <summary>The rank at which a sub slot opens, counted from 0.</summary>
    public int SubSlotOpenRank(int slot) => slot switch
    {
        0 => subslot1_opengrade,
        1 => subslot2_opengrade,
        _ => subslot3_opengrade,
    };
}
