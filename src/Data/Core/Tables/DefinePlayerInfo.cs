/*
 * Gathers limits of the player's possessions, costs and amounts of recovery, and the keys under
 * which the game remembers things, with two helpers beside them. The numbers are only declared
 * here; whoever changes an amount has to apply them. CheckOverEquipCount asks PlayerUtilities
 * about the current player data, and NoticeKey builds one key for each notice.
 */
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Limits of what a player has, and the keys of what the game remembers. <c>_DISP</c> is the highest number shown.</summary>
public static partial class DefinePlayerInfo
{
    public const int STAMINA_MAX_OVERLOAD = 9999;
    public const int STAMINA_RECOVERY_TIME = 5;
    public const int STAMINA_RECOVERY_VALUE = 1;
    public const int STAMINA_RECOVERY_DAILY_VALUE = 100;
    public const int STAMINA_RECOVERY_USE_ORB_VALUE = 100;
    public const int STAMINA_RECOVERY_USE_ORB_STAMINA = 100;
    public const int INGAME_CONTINUE_USEORBNUM = 300;
    /// <summary>
    /// The limit is the largest int, so an addition has to be checked before it is stored: in
    /// unchecked int arithmetic, int.MaxValue + 1 turns negative. Adding in long and then capping
    /// avoids this.
    /// </summary>
    public const int MONEY_MAX = int.MaxValue;
    public const int ORB_MAX = int.MaxValue;
    public const int ITEM_MAX = int.MaxValue;
    /// <summary>
    /// Nine digits, below MONEY_MAX with its 2147483647, so a player can own more than is shown.
    /// This must cap only the text, not the amount.
    /// </summary>
    public const int MONEY_MAX_DISP = 999999999;
    public const int ORB_MAX_DISP = 9999999;
    public const int ITEM_MAX_DISP = 999999;
    /// <summary>
    /// Two digits more than ITEM_MAX_DISP, so the two are not interchangeable: 1500000 fits here
    /// but is over the other.
    /// </summary>
    public const int ITEM_MAX_DISP_PACK = 99999999;
    public const int CHARA_SOUL_MAX_DISP = 999;
    public const int EXCHANGE_MAX = 9999;
    /// <summary>
    /// Taken from Limits.Follows, so a change there applies here on the next build, while the limit
    /// of followers below is a number of its own.
    /// </summary>
    public const int CONST_FOLLOW_MAX = Limits.Follows;
    public const int CONST_FOLLOWER_MAX = 200;
    public const int CLUB_ENTRY_ID = 999;
    public const int MAX_QUEST_SKIP = 20;
    public const int MIN_QUEST_SKIP = 1;
    public const int MULTI_MAXPLAYER = 3;
    public const int MAX_RANKPOINT_VIEW = 9999999;
    public const int FRIENDSHIPPOINT_ADD = 1;
    public const int FRIENDSHIPPOINT_MAX = 100;
    public const int REVIEW_REQUEST_FLAG = 1;
    public const int MILEAGE_TIME_LEFT_DAYS = 1;
    public const int HOME_GUIDE_CLICK_BEFORE = 0;
    public const int HOME_GUIDE_CLICK_AFTER = 1;

    /// <summary>
    /// These texts are the names under which values are stored. A changed text leaves the old value
    /// behind unread, and two equal texts would make two settings overwrite each other.
    /// </summary>
    public const string PREF_KEY_SHOP = "HOME_BADGE_SHOP";
    public const string PREF_KEY_GACHA = "HOME_BADGE_GACHA";
    public const string PREF_KEY_HOME_BG = "HOME_BG_QUESTID";
    public const string PREF_KEY_HOME_NEWS = "HOME_NEWS_NEWEST";
    public const string PREF_KEY_HOME_MILEAGE = "HOME_MILEAGE_EXPIRY";
    public const string PREF_KEY_HOME_GUIDE_ID = "HOME_GUIDE_MISSIONID";
    public const string PREF_KEY_HOME_GUIDE_CLICK = "HOME_GUIDE_CLICK";
    public const string PREF_KEY_MISSION_FIRST_VIEW = "MISSION_FIRST_VIEW";
    public const string PREF_KEY_NEW_QUEST_AREA = "QUEST_NEW_OPEN";
    public const string PREF_KEY_LAST_QUEST = "QUEST_LAST_QUESTID";
    public const string PREF_KEY_REVIEW_REQUEST = "QUEST_REVIEW_REQUEST";
    public const string PREF_KEY_PLAYERTITLE = "PROFILE_BADGE_TITLE";
    public const string PREF_KEY_INGAME_FASTMODE = "PROFILE_INGAME_FASTMODE";
    /// <summary>
    /// Only the beginning of a key; NoticeKey adds the id. The colon at its end keeps the id apart
    /// from the word.
    /// </summary>
    public const string NOTICE_KEY_PREFIX = "orvel:system:notice:";
    public const string PREF_KEY_BOOT_RESTORATIONID = "orvel:boot:restorationID";

    /// <summary>Whether there is so much equipment of one category that no quest starts.</summary>
    public static bool CheckOverEquipCount()
    {
        // The store is read once, so that the three checks look at the same data. They stop at the
        // first category that is over its limit: with too many armors, weapons are no longer
        // counted.
        var player = PlayerDataStore.DataStore;
        return PlayerUtilities.CheckCountOver_Accessories(player)
            || PlayerUtilities.CheckCountOver_Armors(player)
            || PlayerUtilities.CheckCountOver_Weapon(player);
    }

    /// <summary>
    /// The notice with ID 12 gets "orvel:system:notice:12". The key depends on the ID alone, so it
    /// stays the same when the notice's other data changes.
    /// </summary>
    public static string NoticeKey(_SD_NoticeMaster notice) => NOTICE_KEY_PREFIX + notice.ID;
}
