/*
 * Numbers three armor kinds, 1 to 3, between NONE and MAX.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum CATEGORY_ARMOR
    {
        NONE = 0,
        HEAVYMAIL = 1,
        LIGHTARMOR = 2,
        CLOTHES = 3,
        MAX = 4,
    }
}
