namespace Orvel.Masters;

/// <summary>A possible content of a group.</summary>
public class _SD_TrialWalkRewardLotteryMaster
{
    public int ID;
    public int trial_walk_reward_lottery_group_master_id;
    /// <summary>A code of <see cref="RewardCategory"/>.</summary>
    public int category_id;
    public int master_id;
    public int count;
    public int display_order;
}
