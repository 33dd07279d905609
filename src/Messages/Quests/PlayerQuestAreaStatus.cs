namespace Orvel.Messages;

/// <summary>What the player has used up in one quest area.</summary>
public sealed record PlayerQuestAreaStatus(
    int quest_area_id,
    int play_count,
    int received_daily_reward_count) : Message;
