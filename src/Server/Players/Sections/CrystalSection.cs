/*
 * Holds one row for each crystal_master_id, in the order in which they came.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's relics.</summary>
sealed class CrystalSection
{
    public Rows<int, PlayerCrystal> player_crystals { get; set; } = new(crystal => crystal.crystal_master_id);
}
