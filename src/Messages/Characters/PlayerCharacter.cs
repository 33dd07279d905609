namespace Orvel.Messages;

/// <summary>One character the player owns.</summary>
/// <param name="id">Names the character in formations and growth requests.</param>
/// <param name="skill_board_status">The open pieces of the skill board: a 64-bit mask as decimal text.</param>
/// <param name="awaken_level">Also the character's rarity, 1 to 5.</param>
/// <param name="favorability">0 to 100.</param>
public sealed record PlayerCharacter(
    long id,
    int character_master_id,
    int level,
    int exp,
    string? skill_board_status,
    int awaken_level,
    int limit_level_step,
    int favorability,
    long acquired_at) : Message;
