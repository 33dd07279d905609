/*
 * Keys the parties by their own id, so setting one again replaces it where it stands.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's parties.</summary>
sealed class FormationSection
{
    public Rows<long, PlayerFormation> formations { get; set; } = new(formation => formation.id);
}
