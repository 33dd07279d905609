namespace Orvel.Masters;

/// <summary>A way to mark the gacha button of the footer.</summary>
public class _SD_FooterGachaBannerMaster
{
    public int ID;
    public int start_at;
    public int end_at;
    /// <summary>0 a badge, 1 a banner.</summary>
    public int display_type;
    public int display_order;
}
