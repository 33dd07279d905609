namespace Orvel.Masters;

/// <summary>A prize in a box.</summary>
public class _SD_EventBoxGachaLotteryMaster
{
    public int ID;
    public int event_box_gacha_master_id;
    public int box_num;
    public int set_counts;
    public int category_id;
    public int master_id;
    public int count;
    public int prize_rarity;
    public int display_order;
}
