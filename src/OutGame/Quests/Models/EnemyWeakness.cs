using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the enemies of a quest are weak against; 0 for nothing.</summary>
public readonly partial record struct EnemyWeakness(int WeekAttribute, int WeekWeapon1, int WeekWeapon2)
{
    /// <summary>How a character's attribute does against them.</summary>
    public WeaknessType GetWeakType(CharacterCard.CharacterCardData? character)
    {
        if (character == null || !DefineEtc.TryGetSelfStrongAttribute((DefineEtc.CATEGORY_ATTRIBUTE)WeekAttribute, out var enemy))
            return WeaknessType.None;
        return character.attribute == WeekAttribute
            ? WeaknessType.Weak
            : DefineEtc.CheckAtributeCompati((int)enemy, character.attribute) == DefineEtc.ATRIBUTE_COMPATI_ADVANTAGE ? WeaknessType.Strong : WeaknessType.None;
    }

    /// <summary>Only weapons do well.</summary>
    public WeaknessType GetWeakType(ItemIcon.ItemIconData? equipment) =>
        equipment is { equipCategory: DefineEtc.EQUIP_CATEGORY.WEAPONS, equipType: > 0 and var type } && (type == WeekWeapon1 || type == WeekWeapon2)
            ? WeaknessType.Weak
            : WeaknessType.None;
}
