namespace Orvel.Messages;

/// <summary>A character of a party that goes into battle.</summary>
/// <param name="equipments">Weapon, armor, accessory; null where there is none.</param>
public sealed record FormCharacter(
    int character_master_id,
    int level,
    int exp,
    string? skill_board_status,
    int opened_limit_level_step,
    int awaken_level,
    int favorability,
    ValueList<FormEquipment?> equipments) : Message;
