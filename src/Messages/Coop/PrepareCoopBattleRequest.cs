namespace Orvel.Messages;

/// <summary>Opens the log of a co-op battle.</summary>
public sealed record PrepareCoopBattleRequest(
    int quest_master_id,
    string ticket_id,
    ValueList<PrepareCoopBattleRequestPlayerFormations> player_formations,
    string? room_id = null) : Message;
