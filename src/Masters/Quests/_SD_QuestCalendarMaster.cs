namespace Orvel.Masters;

/// <summary>A period in which the quests of a calendar group are open.</summary>
public class _SD_QuestCalendarMaster
{
    public int ID;
    public int quest_calendar_group_id;
    public int start_at;
    public int end_at;
}
