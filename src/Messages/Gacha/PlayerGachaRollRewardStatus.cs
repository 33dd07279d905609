namespace Orvel.Messages;

/// <summary>A reward for the number of draws that the player has received.</summary>
public sealed record PlayerGachaRollRewardStatus(
    long id,
    long player_id,
    long gacha_roll_reward_master_id) : Message;
