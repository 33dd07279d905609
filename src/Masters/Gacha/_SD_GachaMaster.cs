namespace Orvel.Masters;

/// <summary>A gacha with a cost and a limit of its own.</summary>
public class _SD_GachaMaster
{
    public int ID;
    public string gacha_name;
    public int gacha_type;
    public int bg_id;
    public int guaranteed_min;
    public int limit;
    public int display_priority;
    public int start_date;
    public int end_date;
    public int gacha_table;
    public int cost;
    public int bonus_type;
    public int bonus_itemid;
    public int bouns_num;
    public int ticket_only;
    public int[] ticket_id;
}
