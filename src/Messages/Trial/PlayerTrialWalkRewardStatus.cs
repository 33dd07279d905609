namespace Orvel.Messages;

/// <summary>One reward on the way through the trial.</summary>
/// <param name="received">False while the reward waits.</param>
public sealed record PlayerTrialWalkRewardStatus(
    int trial_walk_reward_master_id,
    int received_count,
    bool received) : Message;
