/*
 * Tells apart what a quest costs; NONE differs from NO_COST.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_COST_TYPE
    {
        NONE = 0,
        NO_COST = 1,
        NEED_COST = 2,
        NEED_ITEM = 3,
    }
}
