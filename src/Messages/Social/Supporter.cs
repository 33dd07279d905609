namespace Orvel.Messages;

/// <summary>Another player with the character lent as support.</summary>
/// <param name="accessor_master_id_0">Spelled as the wire has it.</param>
/// <param name="update_time">The last login, Unix seconds.</param>
/// <param name="is_follow">The asking player follows this one.</param>
/// <param name="is_follower">This player follows the asking one.</param>
public sealed record Supporter(
    long user_id,
    string player_key,
    int character_master_id,
    int? weapon_master_id,
    int? armor_master_id,
    int? accessor_master_id_0,
    int? accessor_master_id_1,
    string name,
    string? comment,
    int title_id,
    int level,
    int star,
    int player_rank,
    long update_time,
    bool is_follow,
    bool is_follower) : Message;
