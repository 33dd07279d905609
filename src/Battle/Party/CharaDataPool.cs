using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>A member as the battle knows it: everything that level, equipment and boards have made of the character.</summary>
public sealed class CharaDataPool
{
    /// <summary>The character, with the player's name where it is the hero.</summary>
    public required _SD_CharaMaster SDdata { get; init; }
    public int dataID => SDdata.ID;
    public string name { get; init; } = "";

    /// <summary>With the equipment.</summary>
    public int hp { get; init; }
    public int attack_Power { get; init; }
    public int trick_attack { get; init; }

    /// <summary>0 for none.</summary>
    public int activeSkill_DataID { get; init; }

    /// <summary>Of the weapon that is carried; 0 for none.</summary>
    public int weaponType { get; init; }
    public int evolution_count { get; init; }

    /// <summary>Abilities of the character, then those that each piece of equipment brings.</summary>
    public IReadOnlyList<int> charaAbilitylist { get; init; } = [];

    /// <summary>Abilities of the character with those that are still locked.</summary>
    public IReadOnlyList<(int ID, bool IsLocked)> charaAllAbilitylist { get; init; } = [];
    public IReadOnlyList<int> equipWeaponAbilitylist { get; init; } = [];
    public IReadOnlyList<int> equipArmorAbilitylist { get; init; } = [];
    public IReadOnlyList<int> equipAccessoryAbilitylist { get; init; } = [];

    /// <summary>Ailments that it keeps from the party, each once.</summary>
    public IReadOnlyList<int> registlist { get; init; } = [];

    public IEnumerable<int> abilitylist => [.. charaAbilitylist, .. equipWeaponAbilitylist, .. equipArmorAbilitylist, .. equipAccessoryAbilitylist];
}
