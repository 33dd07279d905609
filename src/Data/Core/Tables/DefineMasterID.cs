/*
 * Gives names to ids and fixed values that the code needs without searching the master data, and
 * finds the target of a mission's gauge. The numbers have to agree with the master data, since
 * nothing here checks them.
 */
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Master ids that the game knows by name.</summary>
public static partial class DefineMasterID
{
    public const int ITEM_COIN = 1000;
    /// <summary>
    /// Paid, free and bonus orbs are separate items, so a comparison with one of these ids misses
    /// the other two.
    /// </summary>
    public const int ITEM_ORB_PAID = 10010010;
    public const int ITEM_ORB_FREE = 10010020;
    public const int ITEM_ORB_PAID_BONUS = 10010030;
    public const int ITEM_MATERIAL = 10000120;
    public const int ITEM_SKIP_TICKET = 10030010;
    public const int ITEM_MILE = 10000090;
    public const int ITEM_SOUL_CRYSTAL = 10040010;
    public const int ITEM_CREST_STONE = 10040310;
    public const int ITEM_SKY_CRYSTAL = 10040210;
    public const int HELP_MILEAGE_ID = 5020;
    public const int RANKING_JOIN_REWARD_MIN = 99999999;
    public const int GACHA_SEL_PICKUP = 1;
    public const int QUEST_QUESTID_FORREVIEW = 11000080;
    public const int QUEST_QUESTID_FORSTORY_NINE = 11000890;
    public const int QUEST_QUESTID_FORTUTORIAL_HARDMODE = 11000790;
    /// <summary>
    /// The same id as DefineTutorialQuotes.VOICE_MALE_CHARA_ID, written there a second time; the
    /// two have to change together.
    /// </summary>
    public const int CHARA_PROTAGONIST = 10100100;
    public const int SHOP_EXCHANGE_SOULCRYSTAL = 1001;
    public const int SHOP_EXCHANGE_MILEAGE = 2001;
    public const int COUNTRY_COLLABORATION = 101;
    public const int ENEMY_ACTION_ATTACK_NORMAL = 10;
    public const int UTILDATA_RATIO_FACTOR = 10000;
    /// <summary>
    /// GetJudgeValueForMissionMaster returns this in place of the row's own judge_value for
    /// missions of the type SEVERAL_CHARA_LEVEL. Such a mission is full at 6 even if its row says
    /// 50; for other types, 50 stays 50.
    /// </summary>
    public const int MISSION_SEVERAL_CHARA_LEVEL_JUDGE_VALUE = 6;
    public const int MISSION_HIDDEN_TIME_LEFT_FLAG = 1;

    /// <summary>The progress at which a mission's gauge is full.</summary>
    public static int GetJudgeValueForMissionMaster(_SD_MissionMaster mission) =>
        mission.judge_type == missionmaster_judge_type_DEF.SEVERAL_CHARA_LEVEL
            ? MISSION_SEVERAL_CHARA_LEVEL_JUDGE_VALUE
            : mission.judge_value;
}
