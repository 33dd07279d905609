namespace Orvel.Messages;

/// <summary>One place of a saved party. The ids are those of the player's own characters and equipment.</summary>
/// <param name="player_accessory_id">Exactly one entry.</param>
public sealed record PlayerFormationCharacters(
    long? player_chara_id,
    long? player_weapon_id,
    long? player_armor_id,
    ValueList<long?> player_accessory_id) : Message;
