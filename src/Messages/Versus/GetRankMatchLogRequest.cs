namespace Orvel.Messages;

/// <summary>Asks for the log of a rank match.</summary>
public sealed record GetRankMatchLogRequest(long rank_match_log_id) : Message;
