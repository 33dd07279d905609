namespace Orvel.Messages;

/// <summary>Reports a rank match's end.</summary>
/// <param name="winner">1 or 2.</param>
/// <param name="win_reason">1 a normal end, 2 the loser gave up, 3 the loser's connection was lost.</param>
/// <param name="play_time">In milliseconds.</param>
/// <param name="in_game_logs">Player 1, then player 2.</param>
public sealed record PostProcessRankMatchRequest(
    long rank_match_log_id,
    int winner,
    int win_reason,
    int play_time,
    ValueList<InGameLog> in_game_logs) : Message;
