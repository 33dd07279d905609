namespace Orvel.Messages;

/// <summary>The player's progress in one mission.</summary>
public sealed record PlayerMissionStatus(
    int mission_master_id,
    int progress_count,
    int progress_state,
    long last_achieved_at,
    long last_count_up_at) : Message
{
    /// <summary>0 open, 1 cleared with its reward waiting, 2 reward received.</summary>
    public int progress_state { get; set; } = progress_state;
}
