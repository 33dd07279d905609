namespace Orvel.Masters;

/// <summary>A reward for a place in a season. No table of it is loaded.</summary>
public class _SD_RankingPointRewardMaster
{
    public int ID;
    public int season_id;
    public int season_half;
    public int ranking_min;
    public int ranking_max;
    public int trophy_point;
    public int[] rank_reward_item_type;
    public int[] rank_reward_item_id;
    public int[] rank_reward_num;
}
