/*
 * Numbers the weapon types for which GetWeaponGraID has icons; NONE and MAX have none.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum CATEGORY_WEAPON
    {
        NONE = 0,
        SWORD = 1,
        HAMMER_AXE = 2,
        SPEAR = 3,
        BOW = 4,
        CLAW = 5,
        WAND = 6,
        MAX = 7,
    }
}
