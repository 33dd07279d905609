/*
 * Keeps one status for each mission, which Rows.Set overwrites in its place.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's missions.</summary>
sealed class MissionSection
{
    public Rows<int, PlayerMissionStatus> player_missions { get; set; } = new(mission => mission.mission_master_id);
}
