namespace Orvel.Messages;

/// <summary>The log opened.</summary>
public sealed record PrepareCoopBattleResult(long coop_battle_log_id) : Message;
