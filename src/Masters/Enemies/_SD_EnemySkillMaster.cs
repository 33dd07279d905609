namespace Orvel.Masters;

/// <summary>An enemy skill.</summary>
public class _SD_EnemySkillMaster
{
    public int ID;
    public string enemy_skill_name;
    public string enemy_skill_name_short;
    public string explain_text;
    public int[] skill_effect_id;
    public int[] badstatus_effect_id;
    public int icon_id;
    public int display_order;
}
