/*
 * Keeps two lists in one document, each keyed by its own id, so Rows.Set replaces a status instead
 * of adding a second.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>What the player has taken from events.</summary>
sealed class EventSection
{
    public Rows<int, PlayerEventCumulativeRewardStatus> player_event_cumulative_reward_statuses { get; set; } = new(reward => reward.event_cumulative_reward_master_id);
    public Rows<int, PlayerEventBoxGachaState> player_event_box_gacha_states { get; set; } = new(box => box.event_box_gacha_id);
}
