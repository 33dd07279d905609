namespace Orvel.Masters;

/// <summary>The box gacha of an event.</summary>
public class _SD_EventBoxGachaMaster
{
    public int ID;
    public int event_master_id;
    public string name;
    public int total_box_num;
    public int cost_item_id;
    /// <summary>Of the item, for each draw.</summary>
    public int cost;
    public int bg_id;
}
