namespace Orvel.Masters;

/// <summary>A campaign for inviting friends.</summary>
public class _SD_InviteEventMaster
{
    public int ID;
    public int event_start_at;
    public int event_end_at;
    /// <summary>Players who began within this period can be invited.</summary>
    public int beginner_start_at;
    public int beginner_end_at;
    /// <summary>How many invited players are rewarded.</summary>
    public int invite_max_count;
    public string event_info_url;

    /// <summary>Whether a player created at that time (Unix seconds) counts as invited.</summary>
    public bool IsBeginner(long createdAt) => beginner_start_at <= createdAt && createdAt <= beginner_end_at;
}
