namespace Orvel.Masters;

/// <summary>The shop of an event.</summary>
public class _SD_EventShopGroupMaster
{
    public int ID;
    public int display_order;
    public int event_id;
    public int banner_id;
    public int start_at;
    /// <summary>0 for a shop that is always open.</summary>
    public int close_at;
}
