namespace Orvel.Masters;

/// <summary>The text of a floor.</summary>
public class _SD_TrialFloorTextMaster
{
    public int ID;
    public int quest_area_master_id;
    public int floor;
    public string floor_text;
}
