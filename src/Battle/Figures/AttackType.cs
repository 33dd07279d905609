using static Orvel.Masters.enemymaster_attribute_DEF;
using static Orvel.Masters.equipment_type_weapon_DEF;

namespace Orvel.InGame;

/// <summary>How a blow looks and sounds: by the weapon, for wands and enemies by the element.</summary>
internal static class AttackType
{
    public const int Slash = 0, Batter = 1, Pierce = 2;

    private const int FirstElement = 3;

    private static readonly string[] Weapons = ["slash", "blow", "arrow"], Elements = ["fire", "water", "electric", "wind", "ground", "wood"];

    public static int OfElement(int attribute) => attribute switch
    {
        WATER => 4,
        THUNDER => 5,
        WIND => 6,
        SOIL => 7,
        TREE => 8,
        _ => FirstElement,
    };

    public static int OfWeapon(int weapon, int attribute) => weapon switch
    {
        AXE => Batter,
        SPEAR or BOW => Pierce,
        WAND => OfElement(attribute),
        _ => Slash,
    };

    /// <summary>How sounds call the element.</summary>
    public static string ElementName(int attribute) => Elements[OfElement(attribute) - FirstElement];

    public static string HitSound(int type) => "se_hit_" + (type < FirstElement ? Weapons[type] : "mag_" + Elements[type - FirstElement]);
}
