namespace Orvel.Masters;

/// <summary>A prize in a box.</summary>
public class _SD_EventBoxGachaLotteryMaster
{
    public int ID;
    public int event_box_gacha_master_id;
    public int box_num;
    /// <summary>How many of the prize a full box holds.</summary>
    public int set_counts;
    public int category_id;
    public int master_id;
    public int count;
    /// <summary><see cref="event_box_gacha_prize_rarity_DEF"/>; once a special prize is drawn, the box can be changed.</summary>
    public int prize_rarity;
    public int display_order;
}
