namespace Orvel.Masters;

/// <summary>An event.</summary>
public class _SD_EventMaster
{
    public int ID;
    public string name;
    /// <summary>0 for an event that always runs.</summary>
    public int start_date;
    /// <summary>The end of its quests.</summary>
    public int end_date;
    /// <summary>The end of its shop and rewards; 0 for none.</summary>
    public int close_date;
    public int bannar_id;
    /// <summary>What its quest list offers beside the quests.</summary>
    public int event_type;
    /// <summary>The item that counts as its points.</summary>
    public int event_point_id;
    public int event_item_id;
    public string event_info_url;
    public int guide_display;
    public int guide_display_banner;
    public int event_shop_group_master_id;
}
