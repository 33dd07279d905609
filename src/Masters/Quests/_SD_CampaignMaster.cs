namespace Orvel.Masters;

/// <summary>A campaign for a quest area.</summary>
public class _SD_CampaignMaster
{
    public int ID;
    public int quest_area_master_id;
    /// <summary>1 opens the area on every weekday.</summary>
    public int force_open;
    public int start_at;
    public int end_at;
}
