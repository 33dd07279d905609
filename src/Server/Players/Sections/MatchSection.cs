/*
 * Starts a new account at 0 points; Account.RankPoints reads and replaces the record.
 */
using System.Text.Json.Serialization;
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's standing in versus matches.</summary>
sealed class MatchSection
{
    /// <summary>
    /// The deserializer assigns the stored record instead of filling in the one made here.
    /// </summary>
    [JsonObjectCreationHandling(JsonObjectCreationHandling.Replace)]
    public PlayerRankMatch player_rank_match { get; set; } = new(0);
}
