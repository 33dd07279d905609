namespace Orvel.Messages;

/// <summary>How far the player has come in the trial.</summary>
/// <param name="floor">The highest floor cleared.</param>
public sealed record PlayerTrialStatus(
    int quest_area_master_id,
    int floor,
    int clear_quest_walk_count,
    int loop_num) : Message;
