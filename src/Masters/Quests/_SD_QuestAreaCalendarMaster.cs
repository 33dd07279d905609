namespace Orvel.Masters;

/// <summary>A period in which the areas of a calendar group are open.</summary>
public class _SD_QuestAreaCalendarMaster
{
    public int ID;
    public int quest_area_calendar_group_id;
    public int start_at;
    public int end_at;
}
