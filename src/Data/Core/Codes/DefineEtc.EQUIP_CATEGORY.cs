/*
 * Numbers three equipment categories, with MAX one above the last.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum EQUIP_CATEGORY
    {
        NONE = 0,
        WEAPONS = 1,
        ARMORS = 2,
        ACCESSORIES = 3,
        MAX = 4,
    }
}
