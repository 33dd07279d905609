namespace Orvel.Messages;

/// <summary>A line of the rank match ranking; no message carries it.</summary>
public sealed record RankMatchRanking(
    string player_key,
    int ranking_rank,
    int ranking_point,
    int character_id,
    int arousal,
    int level,
    int rankmatch_cls,
    int title,
    int relation,
    int player_rank,
    string player_name) : Message;
