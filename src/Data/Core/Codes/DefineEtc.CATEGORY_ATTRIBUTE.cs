/*
 * Numbers the attributes in ring order: WIND beats THUNDER, and SOIL beats WIND.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum CATEGORY_ATTRIBUTE
    {
        NONE = 0,
        WIND = 1,
        THUNDER = 2,
        WATER = 3,
        FIRE = 4,
        WOOD = 5,
        SOIL = 6,
        MAX = 7,
    }
}
