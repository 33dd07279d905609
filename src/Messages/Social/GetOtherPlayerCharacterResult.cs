namespace Orvel.Messages;

/// <summary>Another player's character and what it wears.</summary>
public sealed record GetOtherPlayerCharacterResult(
    PlayerCharacter? character,
    ValueList<PlayerEquipment>? equipments) : Message;
