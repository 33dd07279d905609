namespace Orvel.Masters;

/// <summary>An effect of an active skill. The four target columns together choose who receives it.</summary>
public class _SD_CharaSkillEffectMaster
{
    public int ID;
    public string skill_effect_name;
    /// <summary><see cref="charaskilleffectmaster_taget_DEFINE"/></summary>
    public int skilleffect_target;
    /// <summary>0 admits every race.</summary>
    public int skilleffect_target_race;
    /// <summary>−1 admits every attribute; 0 does not.</summary>
    public int skilleffect_target_attribute;
    /// <summary>0 admits every role.</summary>
    public int skilleffect_target_role;
    /// <summary><see cref="charaskilleffectmaster_effecttype_DEFINE"/></summary>
    public int effect_type;
    /// <summary>How skill_param counts: <see cref="charaskilleffectmaster_ratetype_DEFINE"/>.</summary>
    public int rate_type;
    public int skill_param;
    public int extend_turn;
    public int extend_second;

    /// <summary>A copy whose values may be changed; the lists are shared.</summary>
    public _SD_CharaSkillEffectMaster Clone() => (_SD_CharaSkillEffectMaster)MemberwiseClone();
}
