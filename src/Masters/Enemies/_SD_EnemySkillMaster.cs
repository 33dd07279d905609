namespace Orvel.Masters;

/// <summary>An enemy skill.</summary>
public class _SD_EnemySkillMaster
{
    public int ID;
    public string enemy_skill_name;
    /// <summary>The name that players see.</summary>
    public string enemy_skill_name_short;
    public string explain_text;
    /// <summary>0 leaves a place empty.</summary>
    public int[] skill_effect_id;
    /// <summary>0 leaves a place empty.</summary>
    public int[] badstatus_effect_id;
    public int icon_id;
    public int display_order;
}
