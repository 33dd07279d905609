namespace Orvel.Masters;

/// <summary>A line of an event shop.</summary>
public class _SD_EventShopMaster
{
    public int ID;
    public int event_shop_group_id;
    public int event_id;
    public int item_category;
    public int item_id;
    public int item_num;
    public int payment_item_category;
    public int payment_item_id;
    public int payment_item_num;
    /// <summary>Exchanges for each player; 0 for no limit.</summary>
    public int limit_num;
    /// <summary>The highest comes first.</summary>
    public int display_num;
}
