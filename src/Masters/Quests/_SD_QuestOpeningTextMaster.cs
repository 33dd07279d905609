namespace Orvel.Masters;

/// <summary>The text shown when the battle of a quest opens.</summary>
public class _SD_QuestOpeningTextMaster
{
    public int ID;
    public int quest_master_id;
    public string opening_text;
    /// <summary>In milliseconds.</summary>
    public int time_display;
}
