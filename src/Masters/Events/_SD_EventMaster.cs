namespace Orvel.Masters;

/// <summary>An event.</summary>
public class _SD_EventMaster
{
    public int ID;
    public string name;
    public int start_date;
    public int end_date;
    public int close_date;
    public int bannar_id;
    public int event_type;
    public int event_point_id;
    public int event_item_id;
    public string event_info_url;
    public int guide_display;
    public int guide_display_banner;
    public int event_shop_group_master_id;
}
