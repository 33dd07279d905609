namespace Orvel.Masters;

/// <summary>The fever of a co-op quest.</summary>
public class _SD_CoopBattleFeverMaster
{
    public int ID;
    public int quest_master_id;
    public int gauge_condition_group_id;
    public int fever_effect_group_id;
    public int turn_count;
}
