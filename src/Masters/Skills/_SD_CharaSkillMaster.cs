namespace Orvel.Masters;

/// <summary>An active skill.</summary>
public class _SD_CharaSkillMaster
{
    public int ID;
    public string chara_skill_name;
    public string chara_skill_explan;
    public int sp_attack;
    public int action_usecount;
    public int[] skill_effect_id;
    public int add_skill_effect_id;
    public int add_skill_trigger;
    public int add_skill_trigger_param;
    public int add_skill_trigger_paramkind;
    public int trickpoint_rate_type;
    public int trickpoint_cost;
    public int skill_icon_id;
    public int voice_id;
}
