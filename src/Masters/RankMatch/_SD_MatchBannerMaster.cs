namespace Orvel.Masters;

/// <summary>A banner for versus matches.</summary>
public class _SD_MatchBannerMaster
{
    public int ID;
    public int start_at;
    public int end_at;
    public int asset_id;
}
