namespace Orvel.Masters;

/// <summary>A group of a walk reward; one of its contents is drawn.</summary>
public class _SD_TrialWalkRewardLotteryGroupMaster
{
    public int ID;
    public int trial_walk_reward_master_id;
}
