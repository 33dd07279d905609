/*
 * Numbers quest event types, running from 0 to 10 and then jumping to 900 and 999, so values
 * cannot serve as dense indexes.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum QUEST_EVENTTYPE
    {
        NONE = 0,
        ITEM_ONLY = 1,
        TOTAL_POINT = 2,
        RANK_ONLY = 3,
        BOTH = 4,
        BOX_GACHA = 5,
        TOTAL_POINT_INFO_ONLY = 6,
        TOTAL_POINT_NO_EXCHANGE = 7,
        TOTAL_POINT_NO_MISSION = 8,
        INFO_EXCHANGE_ONLY = 9,
        INFO_ONLY = 10,
        EXCHANGE_ONLY = 900,
        DEBUG = 999,
    }
}
