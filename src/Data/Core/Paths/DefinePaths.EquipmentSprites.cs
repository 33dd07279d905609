using static Orvel.Game.DefineEtc;

namespace Orvel.Game;

public static partial class DefinePaths
{
    private const string EquipmentFrame = "form_bt_equip";

    private static readonly string[] AttributeWords = ["", "wind", "thunder", "water", "fire", "wood", "soil"];

    /// <summary>The red icon of the resistance against each type of bad status; the normal one follows it.</summary>
    private static readonly int[] ResistIcons = [13, 69, 113, 121, 11, 93, 7, 115, 117, 119, 139, 141, 143, 141, 143, 69, 179, 181];

    public static string RESIST_ICON_SpriteName(int resistId, bool isRed) =>
        resistId >= 1 && resistId <= ResistIcons.Length ? RedOrNormalIcon(ResistIcons[resistId - 1], isRed) : "";

    /// <summary>The icon of a type of equipment; empty for a type without one.</summary>
    public static string EQUIP_CATEGORY_ICON_SpriteName(int category, int subCategory, bool isRed) => (EQUIP_CATEGORY)category switch
    {
        EQUIP_CATEGORY.WEAPONS => EQUIP_CATEGORY_ICON_WEAPON_SpriteName(subCategory, isRed),
        EQUIP_CATEGORY.ARMORS => EQUIP_CATEGORY_ICON_ARMOR_SpriteName(subCategory, isRed),
        EQUIP_CATEGORY.ACCESSORIES => EQUIP_CATEGORY_ICON_ACCESSORY_SpriteName(isRed),
        _ => "",
    };

    public static string EQUIP_CATEGORY_ICON_WEAPON_SpriteName(int subCategory, bool isRed) =>
        GetWeaponGraID(subCategory) is { } icon ? RedOrNormalIcon(icon, isRed) : "";

    public static string EQUIP_CATEGORY_ICON_ARMOR_SpriteName(int subCategory, bool isRed) => (CATEGORY_ARMOR)subCategory switch
    {
        CATEGORY_ARMOR.HEAVYMAIL => RedOrNormalIcon(99, isRed),
        CATEGORY_ARMOR.LIGHTARMOR => RedOrNormalIcon(97, isRed),
        CATEGORY_ARMOR.CLOTHES => RedOrNormalIcon(95, isRed),
        _ => "",
    };

    /// <summary>All accessories share one icon.</summary>
    public static string EQUIP_CATEGORY_ICON_ACCESSORY_SpriteName(bool isRed) => RedOrNormalIcon(101, isRed);

    public static string EQUIP_EMPTY_ICON_SpriteName(int category, int subCategory) =>
        $"form_icon_equip_category_{category - 1}_{subCategory:D2}";

    public static string EQUIP_EMPTY_ICON_WEAPON_SpriteName(int subCategory) =>
        EQUIP_EMPTY_ICON_SpriteName((int)EQUIP_CATEGORY.WEAPONS, subCategory);

    public static string EQUIP_EMPTY_ICON_ARMOR_SpriteName(int subCategory) =>
        EQUIP_EMPTY_ICON_SpriteName((int)EQUIP_CATEGORY.ARMORS, subCategory);

    public static string EQUIP_EMPTY_ICON_ACCESSORY_SpriteName(int subCategory) =>
        EQUIP_EMPTY_ICON_SpriteName((int)EQUIP_CATEGORY.ACCESSORIES, subCategory);

    /// <summary>The frame around a piece of equipment: plain, of its rarity, or from rarity 4 on of its attribute too.</summary>
    public static string FormationEquip_RAREWAKU_SpriteName(int rarity, int attribute)
    {
        if (rarity < 2)
            return EquipmentFrame;
        return rarity >= 4 && AttributeWord(attribute) is { Length: > 0 } word
            ? $"{EquipmentFrame}_{word}_eff_r{rarity}"
            : $"{EquipmentFrame}_eff_r{rarity}";
    }

    /// <summary>Background and frame of a character's place in a party; none for an unknown attribute.</summary>
    public static (string? Background, string? Frame) FormationEquip_CHARE_WAKU_SpriteNames(int attribute) =>
        AttributeWord(attribute) is { Length: > 0 } word ? ($"form_slot_bg_{word}", $"form_slot_frame_{word}") : (null, null);

    private static string AttributeWord(int attribute) =>
        attribute >= 0 && attribute < AttributeWords.Length ? AttributeWords[attribute] : "";

    private static string RedOrNormalIcon(int red, bool isRed) => ABILITY_ICON_SpriteName(isRed ? red : red + 1);
}
