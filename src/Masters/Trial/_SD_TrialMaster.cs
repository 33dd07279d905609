namespace Orvel.Masters;

/// <summary>A trial.</summary>
public class _SD_TrialMaster
{
    public int ID;
    public int quest_area_master_id;
    /// <summary>Beyond the last reward of the track, it comes again after so many more quests.</summary>
    public int loop_required_quest_walk_count;
}
