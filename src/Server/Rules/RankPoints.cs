/*
 * Move applies the result of one match to an account, counts the missions for it and then pays for
 * ranks reached for the first time. The rewards go to the present box through Presents.Send.
 * RankMatches writes the returned change into the match log.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The points of rank matches, and the ranks that they lead to.</summary>
static class RankPoints
{
    public const int Season = 1;

    private const int Match = 1;

    /// <returns>By how much the points have changed.</returns>
    public static int Move(Account account, bool isWinner)
    {
        var rules = account.Masters.Require<_SD_RankMatchMaster>(Match);
        var before = account.RankPoints;
        // Points stop at 0, and the change returned is the real one: losing 15 with only 10 held
        // gives -10.
        account.RankPoints = Math.Max(0, before + (isWinner ? rules.rankpoint_win : -rules.rankpoint_lose));
        Missions.Count(account, missionmaster_judge_type_DEF.PLAY_RANKMUCH);
        if (isWinner)
            Missions.Count(account, missionmaster_judge_type_DEF.RANK_MATCH_WIN);
        RewardNewRanks(account);
        return account.RankPoints - before;
    }

    /// <summary>Each rank pays when it is reached for the first time.</summary>
    private static void RewardNewRanks(Account account)
    {
        // Read before it is raised below, as the loop needs the old mark. From 900 to 1250, ranks
        // that begin at 1000 and 1200 both pay; falling back and climbing again pays nothing.
        var highest = account.Diary.HighestRankPoints;
        if (account.RankPoints <= highest)
            return;
        account.Diary.HighestRankPoints = account.RankPoints;
        foreach (var rank in account.Masters.GetRankingRankRewardsBySeason(Season))
            if (rank.ranking_point_min > highest && rank.ranking_point_min <= account.RankPoints && Rewards(rank) is { Count: > 0 } rewards)
                Presents.Send(account, $"ランク「{rank.rank_name}」到達", rewards);
    }

    /// <summary>
    /// Type, number and amount of a reward stand at the same place in three arrays. A rank without
    /// types has no rewards, and no present is sent for it.
    /// </summary>
    private static List<Item> Rewards(_SD_RankingRankRewardMaster rank) =>
    [
        .. (rank.ranking_point_reward_item_type ?? []).Select((type, place) =>
            new Item(type, rank.ranking_point_reward_item_id[place], rank.ranking_point_reward_num[place])),
    ];
}
