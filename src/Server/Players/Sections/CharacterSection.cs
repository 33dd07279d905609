/*
 * Keeps characters and equipment in one document, so a change to either rewrites the stored text
 * of both.
 */
using Orvel.Messages;

namespace Orvel.Server.Players.Sections;

/// <summary>The player's characters and equipment.</summary>
sealed class CharacterSection
{
    public Rows<long, PlayerCharacter> characters { get; set; } = new(character => character.id);
    public Rows<long, PlayerEquipment> equipments { get; set; } = new(equipment => equipment.id);
}
