/*
 * Looks up versus settings, season ranks, report reasons and button promotions in the loaded
 * tables.
 */
namespace Orvel.Masters;

public partial class MasterTables
{
    /// <summary>
    /// Upper end of the clamp in GetRankingRankReward_FromPoint; a band that starts above it can
    /// never be found.
    /// </summary>
    private const int HighestRankPoint = 9_999_999;

    public _SD_RankMatchMaster? GetRankMatchData(int id) => Find<_SD_RankMatchMaster>(id);

    /// <summary>The rank of a season that a number of points belongs to.</summary>
    public _SD_RankingRankRewardMaster? GetRankingRankReward_FromPoint(int point, int season_id)
    {
        // Keeps points outside the range within reach of a band: 0 and -5 become 1, and 12,000,000
        // becomes 9,999,999. The miss report below shows the clamped number.
        point = Math.Clamp(point, 1, HighestRankPoint);
        // If bands of a season overlap, the earlier row in the table wins.
        var rank = Table<_SD_RankingRankRewardMaster>().First(row =>
            row.ranking_point_min <= point && point <= row.ranking_point_max && row.season_id == season_id);
        if (rank is null)
            ReportMiss($"Error _SD_RankingRankRewardMaster(GetRankingRankReward_FromPoint) point: {point},season_id: {season_id} is Data NotFound");
        return rank;
    }

    public _SD_RankingRankRewardMaster[] GetRankingRankRewardsBySeason(int season_id) =>
        Table<_SD_RankingRankRewardMaster>().Where(rank => rank.season_id == season_id);

    public _SD_RankMatchReportReasonMaster[] GetAllRankMatchReportReason() =>
        Table<_SD_RankMatchReportReasonMaster>().ToArray();

    public _SD_MatchButtonPromotionMaster[] GetAllMatchButtonPromotion() =>
        Table<_SD_MatchButtonPromotionMaster>().ToArray();
}
