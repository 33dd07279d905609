namespace Orvel.Messages;

/// <summary>The log opened.</summary>
public sealed record PrepareRankMatchResult(long rank_match_log_id) : Message;
