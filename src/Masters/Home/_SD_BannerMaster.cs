namespace Orvel.Masters;

/// <summary>A banner on the home screen.</summary>
public class _SD_BannerMaster
{
    public int ID;
    /// <summary>Only the first nine are shown.</summary>
    public int display_order;
    public int start_at;
    public int end_at;
    public int asset_id;
    public string url;
}
