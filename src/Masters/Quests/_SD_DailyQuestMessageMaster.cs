namespace Orvel.Masters;

/// <summary>The message of a daily quest.</summary>
public class _SD_DailyQuestMessageMaster
{
    public int ID;
    public int quest_master_id;
    /// <summary>A line for each place of the list.</summary>
    public string message;
}
