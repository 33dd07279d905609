namespace Orvel.Messages;

/// <summary>A reward for event points that the player has received.</summary>
public sealed record PlayerEventCumulativeRewardStatus(int event_cumulative_reward_master_id) : Message;
