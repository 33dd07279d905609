/*
 * Adds to the totals in a player's profile. Each method reads the current record once and puts a
 * changed copy in its place, so the new values come from the same earlier state and fields that
 * are not named keep theirs.
 */
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Counts what a player looks back on in his profile.</summary>
static class Statistics
{
    /// <summary>Any battle, won or lost.</summary>
    public static void Count(Account account, InGameLog log)
    {
        var before = account.Statistics;
        account.Statistics = before with
        {
            altitude = before.altitude + log.max_height,
            total_block = before.total_block + log.max_block,
            total_trick_point = before.total_trick_point + log.max_trick,
        };
    }

    public static void CountCoopBattle(Account account, bool isFromRoom, bool isBest)
    {
        var before = account.Statistics;
        account.Statistics = before with
        {
            multi_total = before.multi_total + 1,
            multi_room_total = before.multi_room_total + (isFromRoom ? 1 : 0),
            multi_total_mvp = before.multi_total_mvp + (isBest ? 1 : 0),
        };
    }

    public static void CountRankMatch(Account account, bool isWinner)
    {
        var before = account.Statistics;
        // A defeat ends the streak but not the record: with streak and record both at 4, a win
        // makes them 5 and 5, and a defeat after it 0 and 5.
        var streak = isWinner ? before.rank_win_streak + 1 : 0;
        account.Statistics = before with
        {
            rank_total_play = before.rank_total_play + 1,
            rank_total_victory = before.rank_total_victory + (isWinner ? 1 : 0),
            rank_win_streak = streak,
            rank_max_win_streak = Math.Max(before.rank_max_win_streak, streak),
        };
    }
}
