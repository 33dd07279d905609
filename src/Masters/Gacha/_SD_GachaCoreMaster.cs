namespace Orvel.Masters;

/// <summary>A gacha on offer.</summary>
public class _SD_GachaCoreMaster
{
    public int ID;
    public string gacha_name;
    public int gacha_type;
    /// <summary><see cref="gachamaster_gacha_ui_type_DEF"/></summary>
    public int gacha_ui_type;
    /// <summary>1 shows it only to who holds a ticket, 2 hides it once a limited button is used up.</summary>
    public int hidden_type;
    public int bg_id;
    /// <summary>The highest comes first.</summary>
    public int display_priority;
    public int start_date;
    public int end_date;
    public int gacha_table;
    /// <summary>In the order in which they are used up.</summary>
    public int[] ticket_id;
    /// <summary>Given with each card; 0 for none.</summary>
    public int mileage_item_master_id;
    /// <summary>The event whose shop takes that mileage.</summary>
    public int exclusive_event_shop_master_id;
}
