namespace Orvel.Masters;

/// <summary>A table of drops; the lists run in parallel.</summary>
public class _SD_ClearRewardMaster
{
    public int ID;
    /// <summary><see cref="questmaster_item_category_DEF"/></summary>
    public int[] item_category_id;
    public int[] item_id;
    public int[] item_num;
    /// <summary>The chance of each drop by itself, in ten-thousandths.</summary>
    public int[] get_per;
}
