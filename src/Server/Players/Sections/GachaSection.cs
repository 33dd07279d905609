/*
 * Keeps four lists in one document, so opening it for one parses all of them.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>What the player has drawn.</summary>
sealed class GachaSection
{
    public Rows<int, PlayerGachaState> player_gachas { get; set; } = new(gacha => gacha.gacha_id);
    /// <summary>
    /// Keyed by button, so a gacha with two buttons can have two rows here against one in
    /// player_gachas.
    /// </summary>
    public Rows<int, PlayerGachaButtonState> player_gacha_buttons { get; set; } = new(button => button.gacha_button_id);
    public Rows<long, PlayerGachaRollRewardStatus> player_gacha_roll_reward_statuses { get; set; } = new(reward => reward.gacha_roll_reward_master_id);
    public Rows<long, PlayerGachaPickupRewardStatus> player_gacha_pickup_reward_statuses { get; set; } = new(reward => reward.gacha_pickup_reward_master_id);
}
