namespace Orvel.Messages;

/// <summary>Asks for the log of a co-op battle.</summary>
public sealed record GetCoopBattleLogRequest(long coop_battle_log_id) : Message;
