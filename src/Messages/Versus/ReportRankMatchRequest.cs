namespace Orvel.Messages;

/// <summary>Reports unfair play.</summary>
public sealed record ReportRankMatchRequest(long rank_match_log_id, int report_reason_id) : Message;
