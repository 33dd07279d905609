namespace Orvel.Masters;

public partial class _SD_InviteEventMaster
{
    /// <summary>Whether a player created at that time (Unix seconds) counts as invited.</summary>
    public bool IsBeginner(long createdAt) => beginner_start_at <= createdAt && createdAt <= beginner_end_at;
}
