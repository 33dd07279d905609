/*
 * Starts without player, stamina and club, which stay null until they are set through Account,
 * while titles and statistics exist from the beginning.
 */
using System.Text.Json.Serialization;
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>Who the player is; written when the account is opened.</summary>
sealed class ProfileSection
{
    public Player player { get; set; } = null!;
    public PlayerStamina player_stamina { get; set; } = null!;
    public PlayerClub player_club { get; set; } = null!;
    public Rows<int, PlayerTitle> player_titles { get; set; } = new(title => title.player_badge_master_id);

    /// <summary>
    /// A stored record takes the place of this default one; it is not merged into it.
    /// </summary>
    [JsonObjectCreationHandling(JsonObjectCreationHandling.Replace)]
    public PlayerStatistics player_statistics { get; set; } = new();
}
