namespace Orvel.Masters;

/// <summary>An effect of a fever.</summary>
public class _SD_CoopBattleFeverEffectMaster
{
    public int ID;
    public int fever_effect_group_id;
    public int chara_skill_effect_master_id;
    public string description;
}
