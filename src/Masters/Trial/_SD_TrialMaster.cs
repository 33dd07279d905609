namespace Orvel.Masters;

/// <summary>A trial.</summary>
public class _SD_TrialMaster
{
    public int ID;
    public int quest_area_master_id;
    public int loop_required_quest_walk_count;
}
