namespace Orvel.Masters;

/// <summary>A reward for arena points. No table of it is loaded.</summary>
public class _SD_ArenaPointRewardMaster
{
    public int ID;
    public int season_id;
    public int arena_point_min;
    public int arena_point_max;
    public int trophy_point;
    public int[] arena_point_reward_item_type;
    public int[] arena_point_reward_item_id;
    public int[] arena_point_reward_num;
}
