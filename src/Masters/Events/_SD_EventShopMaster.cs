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
    public int limit_num;
    public int display_num;
}
