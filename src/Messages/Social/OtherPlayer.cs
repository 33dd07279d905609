namespace Orvel.Messages;

/// <summary>How another player stands in rank matches and the arena.</summary>
/// <param name="rankmatch_rank">Below 1: not ranked.</param>
public sealed record OtherPlayer(
    int rankmatch_cls,
    int rankmatch_rank,
    int rankmatch_maxrank,
    int fareplay_point,
    int rankmatch_point,
    bool rank_participation,
    int arena_point,
    bool arena_participation) : Message;
