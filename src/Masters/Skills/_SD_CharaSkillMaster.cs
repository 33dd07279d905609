namespace Orvel.Masters;

/// <summary>An active skill.</summary>
public class _SD_CharaSkillMaster
{
    public int ID;
    public string chara_skill_name;
    public string chara_skill_explan;
    /// <summary>The damage of the skill in per cent of a normal attack.</summary>
    public int sp_attack;
    /// <summary>The charge at which the skill can be used.</summary>
    public int action_usecount;
    public int[] skill_effect_id;
    /// <summary>A further effect, for when the trigger holds.</summary>
    public int add_skill_effect_id;
    /// <summary><see cref="charaskillmaster_trigger_DEFINE"/></summary>
    public int add_skill_trigger;
    public int add_skill_trigger_param;
    /// <summary>For a trigger that counts, the race or attribute that it counts.</summary>
    public int add_skill_trigger_paramkind;
    public int trickpoint_rate_type;
    public int trickpoint_cost;
    public int skill_icon_id;
    public int voice_id;
}
