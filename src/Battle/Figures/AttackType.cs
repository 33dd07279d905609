/*
 * Turns weapons and elements into one range of type numbers and those into sound names. Types 0 to
 * 2 are the weapon kinds and 3 to 8 the elements, in the order of the sound lists. HitSound takes
 * such a type, while CutInSound and EnemySound take the raw attribute and convert it themselves.
 */
using static Orvel.Game.DefineAudio;
using static Orvel.Masters.enemymaster_attribute_DEF;
using static Orvel.Masters.equipment_type_weapon_DEF;

namespace Orvel.InGame;

/// <summary>How a blow looks and sounds: by the weapon, for wands and enemies by the element.</summary>
internal static class AttackType
{
    /// <summary>
    /// These are indexes into Hits, so a change of number needs the same change of order there.
    /// </summary>
    public const int Slash = 0, Batter = 1, Pierce = 2;

    /// <summary>
    /// Subtracted wherever a list holds elements alone: THUNDER gives type 5, which is entry 5 of
    /// Hits but entry 2 of CutIns.
    /// </summary>
    private const int FirstElement = 3;

    /// <summary>By the type; the lists below begin with the first element.</summary>
    private static readonly string[] Hits =
    [
        ASSETNAME_SE_HIT_SLASH, ASSETNAME_SE_HIT_BLOW, ASSETNAME_SE_HIT_ARROW,
        ASSETNAME_SE_HIT_MAG_FIRE, ASSETNAME_SE_HIT_MAG_WATER, ASSETNAME_SE_HIT_MAG_ELEC,
        ASSETNAME_SE_HIT_MAG_WIND, ASSETNAME_SE_HIT_MAG_SOIL, ASSETNAME_SE_HIT_MAG_WOOD,
    ];

    private static readonly string[] CutIns =
    [
        ASSETNAME_SE_SKILL_CUTIN_FIRE, ASSETNAME_SE_SKILL_CUTIN_WATER, ASSETNAME_SE_SKILL_CUTIN_ELECTRIC,
        ASSETNAME_SE_SKILL_CUTIN_WIND, ASSETNAME_SE_SKILL_CUTIN_GROUND, ASSETNAME_SE_SKILL_CUTIN_WOOD,
    ];

    private static readonly string[] EnemyAttacks =
    [
        ASSETNAME_SE_ENEMY_ATTACK_FIRE, ASSETNAME_SE_ENEMY_ATTACK_WATER, ASSETNAME_SE_ENEMY_ATTACK_ELECTRIC,
        ASSETNAME_SE_ENEMY_ATTACK_WIND, ASSETNAME_SE_ENEMY_ATTACK_GROUND, ASSETNAME_SE_ENEMY_ATTACK_WOOD,
    ];

    /// <summary>
    /// An attribute not named here falls to the first element, so the result stays within 3 to 8
    /// and fits the three lists.
    /// </summary>
    public static int OfElement(int attribute) => attribute switch
    {
        WATER => 4,
        THUNDER => 5,
        WIND => 6,
        SOIL => 7,
        TREE => 8,
        _ => FirstElement,
    };

    /// <summary>
    /// The attribute counts for a wand alone; a weapon not named here slashes.
    /// </summary>
    public static int OfWeapon(int weapon, int attribute) => weapon switch
    {
        AXE => Batter,
        SPEAR or BOW => Pierce,
        WAND => OfElement(attribute),
        _ => Slash,
    };

    /// <summary>
    /// Expects 0 to 8, as OfWeapon and OfElement return; another number throws.
    /// </summary>
    public static string HitSound(int type) => Hits[type];

    public static string CutInSound(int attribute) => CutIns[OfElement(attribute) - FirstElement];

    public static string EnemySound(int attribute) => EnemyAttacks[OfElement(attribute) - FirstElement];
}
