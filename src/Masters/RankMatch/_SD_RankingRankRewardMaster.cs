namespace Orvel.Masters;

/// <summary>A rank of a season: its band of points, its name and its rewards.</summary>
public class _SD_RankingRankRewardMaster
{
    /// <summary>The higher the rank, the higher its id.</summary>
    public int ID;
    public int season_id;
    public string rank_name;
    /// <summary>Names the icon, together with the class.</summary>
    public int rank_category;
    public int rank_class;
    /// <summary>The band includes both its ends.</summary>
    public int ranking_point_min;
    public int ranking_point_max;
    /// <summary><see cref="rankingrankrewardmaster_item_category_DEF"/>; the three lists run in parallel.</summary>
    public int[] ranking_point_reward_item_type;
    public int[] ranking_point_reward_item_id;
    public int[] ranking_point_reward_num;
    public int bot_type;
}
