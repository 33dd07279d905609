namespace Orvel.Masters;

/// <summary>One value of an enemy skill effect.</summary>
public class _SD_EnemySkillEffectValueMaster
{
    public int ID;
    public int skill_effect_id;
    /// <summary>Its place among the values of the effect, which says what it means.</summary>
    public int value_order;
    public int rate_type;
    public int value;
}
