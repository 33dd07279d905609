namespace Orvel.Messages;

/// <summary>How often the player has drawn from a gacha.</summary>
public sealed record PlayerGachaState(
    long id,
    long player_id,
    int gacha_id,
    int count,
    int total_roll_count) : Message;
