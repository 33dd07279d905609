/*
 * Numbers the places a mission can lead to; 1 to 3 run in the same order as STORY, EVENT and
 * TRAINING in QUEST_CATEGORY.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum MISSION_GOTO
    {
        NONE = 0,
        QUEST_AREA_STORY = 1,
        QUEST_AREA_EVENT = 2,
        QUEST_AREA_TRAINING = 3,
        SHOP_SHOP = 4,
        SHOP_EXCHANGE = 5,
        GACHA = 6,
        FORMATION = 7,
        BUILD_UP = 8,
        AWAKENING = 9,
        SKILLBOARD_POWERUP = 10,
        EQUIPMENT_POWERUP = 11,
        MATCH_TOP = 12,
        COOP_TOP = 13,
        DAILY_TOP = 14,
        Trial_TOP = 15,
    }
}
