namespace Orvel.Messages;

/// <summary>Takes a reward on the way through the trial.</summary>
public sealed record GetTrialWalkRewardRequest(int trial_walk_reward_master_id) : Message;
