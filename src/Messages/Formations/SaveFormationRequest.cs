namespace Orvel.Messages;

/// <summary>Saves parties, or the character lent as support.</summary>
public sealed record SaveFormationRequest(
    ValueList<PlayerFormation>? formation = null,
    SupportCharacter? support_character = null) : Message;
