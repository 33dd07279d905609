namespace Orvel.Masters;

/// <summary>A quest on a floor.</summary>
public class _SD_TrialQuestMaster
{
    public int ID;
    public int floor;
    public int quest_difficulty;
    public int quest_master_id;
}
