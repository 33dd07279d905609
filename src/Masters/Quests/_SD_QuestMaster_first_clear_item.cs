namespace Orvel.Masters;

/// <summary>A reward for the first clear of a quest.</summary>
public class _SD_QuestMaster_first_clear_item
{
    public int item_category_id;
    public int item_id;
    public int item_num;
}
