namespace Orvel.Messages;

/// <summary>A reward for a featured character that the player has received.</summary>
public sealed record PlayerGachaPickupRewardStatus(
    long id,
    long player_id,
    long gacha_pickup_reward_master_id) : Message;
