namespace Orvel.Masters;

/// <summary>A table of drops; the lists run in parallel.</summary>
public class _SD_ClearRewardMaster
{
    public int ID;
    public int[] item_category_id;
    public int[] item_id;
    public int[] item_num;
    public int[] get_per;
}
