namespace Orvel.Masters;

/// <summary>A reward of an invitation campaign.</summary>
public class _SD_InviteRewardMaster
{
    public int ID;
    public int invite_event_master_id;
    public int category_id;
    public int master_id;
    public int count;
}
