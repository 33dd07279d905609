namespace Orvel.Masters;

/// <summary>A rank of a season: its band of points, its name and its rewards.</summary>
public class _SD_RankingRankRewardMaster
{
    public int ID;
    public int season_id;
    public string rank_name;
    public int rank_category;
    public int rank_class;
    public int ranking_point_min;
    public int ranking_point_max;
    public int[] ranking_point_reward_item_type;
    public int[] ranking_point_reward_item_id;
    public int[] ranking_point_reward_num;
    public int bot_type;
}
