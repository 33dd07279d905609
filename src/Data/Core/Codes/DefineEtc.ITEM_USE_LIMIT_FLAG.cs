/*
 * Flags whether using an item is limited; unset means NO_LIMIT.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum ITEM_USE_LIMIT_FLAG
    {
        NO_LIMIT = 0,
        LIMIT = 1,
    }
}
