namespace Orvel.Messages;

/// <summary>What the player has done since he began, won or lost.</summary>
/// <param name="altitude">Metres, of all stacks together.</param>
/// <param name="multi_room_total">Those co-op battles that began in a waiting room.</param>
/// <param name="rank_win_streak">The present one.</param>
public sealed record PlayerStatistics(
    long altitude = 0,
    long total_block = 0,
    long total_trick_point = 0,
    int multi_total = 0,
    int multi_room_total = 0,
    int multi_total_mvp = 0,
    int rank_total_play = 0,
    int rank_total_victory = 0,
    int rank_win_streak = 0,
    int rank_max_win_streak = 0) : Message;
