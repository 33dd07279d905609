namespace Orvel.Masters;

/// <summary>An effect of an enemy skill.</summary>
public class _SD_EnemyGimmick_SkillEffectMaster
{
    public int ID;
    public string skill_effect_name;
    /// <summary><see cref="enemygimmick_skilleffectmaster_taget_DEFINE"/></summary>
    public int skilleffect_target;
    public int skilleffect_target_race;
    /// <summary><see cref="enemygimmick_skilleffectmaster_effecttype_DEFINE"/></summary>
    public int effect_type;
    public int extend_turn;
    public int extend_second;
    public int stage_effect_off;
}
