namespace Orvel.Masters;

/// <summary>What an enemy ability does; an effect of 0 is skipped.</summary>
public class _SD_EnemyAbilityEffectMaster
{
    public int ID;
    public string ability_effect_name;
    public int[] ability_effect;
    public int[] ability_param;
}
