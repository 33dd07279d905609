/*
 * Turns a weapon or an element into a number from 0 to 8, by which HitSound finds the name of the
 * sound.
 */
using static Orvel.Masters.enemymaster_attribute_DEF;
using static Orvel.Masters.equipment_type_weapon_DEF;

namespace Orvel.InGame;

/// <summary>How a blow looks and sounds: by the weapon, for wands and enemies by the element.</summary>
internal static class AttackType
{
    public const int Slash = 0, Batter = 1, Pierce = 2;

    /// <summary>
    /// The order must fit the numbers: the constants take 0 to 2, OfElement gives 3 to 8. FIRE is
    /// 3, and so becomes "se_hit_mag_fire".
    /// </summary>
    private static readonly string[] Sounds = ["slash", "blow", "arrow", "mag_fire", "mag_water", "mag_electric", "mag_wind", "mag_ground", "mag_wood"];

    public static int OfElement(int attribute) => attribute switch
    {
        FIRE => 3,
        WATER => 4,
        THUNDER => 5,
        WIND => 6,
        SOIL => 7,
        TREE => 8,
        _ => Slash,
    };

    public static int OfWeapon(int weapon, int attribute) => weapon switch
    {
        AXE => Batter,
        SPEAR or BOW => Pierce,
        WAND => OfElement(attribute),
        _ => Slash,
    };

    /// <summary>
    /// A type outside 0 to 8 throws.
    /// </summary>
    public static string HitSound(int type) => "se_hit_" + Sounds[type];
}
