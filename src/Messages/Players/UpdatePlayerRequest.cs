namespace Orvel.Messages;

/// <summary>Changes one thing of the profile: the key that is set.</summary>
public sealed record UpdatePlayerRequest(
    string? player_name = null,
    int? home_character_id = null,
    string? comment = null,
    int? title_id = null,
    bool? shop = null,
    bool? gacha = null,
    int? stamp_id = null,
    int? gender = null,
    bool? clear_ranking = null,
    ValueList<int?>? stamp_formation = null) : Message;
