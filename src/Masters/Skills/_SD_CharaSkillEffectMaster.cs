namespace Orvel.Masters;

/// <summary>An effect of an active skill. The four target columns together choose who receives it.</summary>
public class _SD_CharaSkillEffectMaster
{
    public int ID;
    public string skill_effect_name;
    public int skilleffect_target;
    public int skilleffect_target_race;
    public int skilleffect_target_attribute;
    public int skilleffect_target_role;
    public int effect_type;
    public int rate_type;
    public int skill_param;
    public int extend_turn;
    public int extend_second;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_CharaSkillEffectMaster Clone() => (_SD_CharaSkillEffectMaster)MemberwiseClone();
}
