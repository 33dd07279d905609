namespace Orvel.Messages;

/// <summary>Looks for players for a co-op quest.</summary>
/// <param name="guest_player_ids">Who already plays along.</param>
public sealed record RequestCoopBattleMatchingRequest(
    int quest_master_id,
    ValueList<long>? guest_player_ids = null,
    string? room_id = null) : Message;
