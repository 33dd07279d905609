/*
 * Numbers item categories from 1, so zero names no category.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum ITEM_CATEGORY
    {
        ITEM = 1,
        EQUIPMENT = 2,
        CHARACTER = 3,
        SOUL = 4,
        TITLE = 5,
        TROPHY = 6,
    }
}
