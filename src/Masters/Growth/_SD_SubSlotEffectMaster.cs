namespace Orvel.Masters;

/// <summary>An effect that a sub slot can carry. No table of it is loaded.</summary>
public class _SD_SubSlotEffectMaster
{
    public int ID;
    public string subslot_effect_name;
    public string subslot_effect_explan;
    public int subslot_effect_id;
    public double value;
    public int get_regist_id;
    public int get_chara_ability_id;
}
