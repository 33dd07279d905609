namespace Orvel.Masters;

/// <summary>The advice after a lost quest.</summary>
public class _SD_QuestAdviceMaster
{
    public int ID;
    public int quest_master_id;
}
