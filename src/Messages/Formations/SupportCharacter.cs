namespace Orvel.Messages;

/// <summary>The character and equipment the player lends to others.</summary>
public sealed record SupportCharacter(
    long support_character_id,
    long character_id,
    long weapon_id,
    long armor_id,
    long accessory_id_0,
    long accessory_id_1) : Message;
