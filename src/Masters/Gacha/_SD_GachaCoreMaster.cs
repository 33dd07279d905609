namespace Orvel.Masters;

/// <summary>A gacha on offer.</summary>
public class _SD_GachaCoreMaster
{
    public int ID;
    public string gacha_name;
    public int gacha_type;
    public int gacha_ui_type;
    public int hidden_type;
    public int bg_id;
    public int display_priority;
    public int start_date;
    public int end_date;
    public int gacha_table;
    public int[] ticket_id;
    public int mileage_item_master_id;
    public int exclusive_event_shop_master_id;
}
