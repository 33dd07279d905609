using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The places in rank matches. Whoever plays alone meets the rivals of the computer there, each somewhere in his tier.</summary>
static class Ranking
{
    /// <summary>0 for who has no points.</summary>
    public static int PlaceOf(Account account)
    {
        var points = account.RankPoints;
        return points == 0 ? 0 : 1 + account.Transaction.CountAbove(points) + Rivals(account).Count(rival => rival > points);
    }

    private static IEnumerable<int> Rivals(Account account)
    {
        var ranks = account.Masters.GetRankingRankRewardsBySeason(RankPoints.Season).ToLookup(rank => rank.rank_category, rank => rank.ranking_point_min);
        return account.Content.Rivals.GroupBy(rival => rival.Tier).SelectMany(tier => tier.Zip(ranks[tier.Key], (_, points) => points));
    }
}
