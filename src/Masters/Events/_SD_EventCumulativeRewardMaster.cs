namespace Orvel.Masters;

/// <summary>A reward for a total of event points.</summary>
public class _SD_EventCumulativeRewardMaster
{
    public int ID;
    public int event_id;
    public int cumulative_point;
    /// <summary>The count of the event's point item at which it is reached.</summary>
    public int required_point;
    public int item_category;
    public int item_id;
    public int item_num;
}
