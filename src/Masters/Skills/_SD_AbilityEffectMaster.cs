namespace Orvel.Masters;

/// <summary>What an ability does; the lists run in parallel, and an effect of 0 is skipped.</summary>
public class _SD_AbilityEffectMaster
{
    public int ID;
    public string ability_effect_name;
    /// <summary><see cref="abilityeffectmaster_type_DEFINE"/></summary>
    public int[] ability_effect;
    public int[] ability_param;
    public int[] ability_param_ex1;
    public int[] ability_param_ex2;
}
