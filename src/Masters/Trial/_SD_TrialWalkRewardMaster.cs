namespace Orvel.Masters;

/// <summary>A reward for the number of trial quests cleared.</summary>
public class _SD_TrialWalkRewardMaster
{
    public int ID;
    public int quest_area_master_id;
    public int required_quest_walk_count;
    /// <summary>The box that marks it on the track; 0 for a plain step.</summary>
    public int reward_category;
}
