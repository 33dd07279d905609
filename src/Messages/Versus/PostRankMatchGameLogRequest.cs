namespace Orvel.Messages;

/// <summary>The other player's view of how a rank match ended.</summary>
public sealed record PostRankMatchGameLogRequest(
    long rank_match_log_id,
    int winner,
    int play_time,
    ValueList<InGameLog> in_game_logs) : Message;
