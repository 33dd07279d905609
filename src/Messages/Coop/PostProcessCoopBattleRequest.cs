namespace Orvel.Messages;

/// <summary>Reports a co-op battle's end for all seats.</summary>
/// <param name="clear_time">In 1/10000 seconds.</param>
public sealed record PostProcessCoopBattleRequest(
    long coop_battle_log_id,
    int clear_time,
    bool clear,
    int fever_count,
    ValueList<CoopBattleInGameLog> in_game_logs) : Message;
