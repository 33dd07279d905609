namespace Orvel.Masters;

/// <summary>A banner that leads to an area of an event.</summary>
public class _SD_EventBannerMaster
{
    public int ID;
    public int start_at;
    public int end_at;
    public int asset_id;
    public int quest_area_id;
}
