/*
 * Gathers shared constants and small lookups that turn codes into texts, icon numbers, badge
 * counts and graphics. The lookups keep no state of their own; only the graphics of a player who
 * is not MALE depend on MasterDataStore, with CHARA_PROTAGONIST as the fallback when it yields no
 * protagonist. Integer codes are cast to their enums unchecked, so an undefined number ends in the
 * default branch.
 */
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Codes, limits and small rules that the whole game shares.</summary>
public static partial class DefineEtc
{
    /// <summary>What an object made from a prefab carries behind its name.</summary>
    public const string PREFAB_CREATED_UNIT = "(Clone)";

    /// <summary>
    /// Results of CheckAtributeCompati. Swapping attacker and defender flips the sign: 1 against 2
    /// gives 1, 2 against 1 gives −1. Attribute 0 on either side gives 0.
    /// </summary>
    public const int ATRIBUTE_COMPATI_SAME = 0;
    public const int ATRIBUTE_COMPATI_ADVANTAGE = 1;
    public const int ATRIBUTE_COMPATI_DISADVANTAGE = -1;
    /// <summary>
    /// The ends of the attribute ring, where Next goes from 6 back to 1. They must agree with WIND
    /// and SOIL, which IsElement uses as its bounds.
    /// </summary>
    public const int BLOCK_ATTRIBUTE_FIRST = 1;
    public const int BLOCK_ATTRIBUTE_MAX = 6;
    public const int DISABLE_MIN_DAYS = 100;
    public const int ONE_CHARA_EQUIP_NUM = 3;
    public const int SHOW_AWAKEN_EFFECT_LEVEL = 3;
    public const int BADGE_COUNT_MIN = 0;
    public const int BADGE_COUNT_MAX = 99;
    public const int CHARACTER_RARITY_MIN = 1;
    public const int EQUIPMENT_RARITY_MIN = 1;
    public const int ITEM_RARITY_MIN = 1;
    /// <summary>
    /// The three rarity limits and AWAKE_LEVEL_MAX share one source, so changing Limits.Rarity
    /// moves them together.
    /// </summary>
    public const int CHARACTER_RARITY_MAX = Limits.Rarity;
    public const int EQUIPMENT_RARITY_MAX = Limits.Rarity;
    public const int ITEM_RARITY_MAX = Limits.Rarity;
    public const int CONST_EQUIP_RANK_MIN = 1;
    public const int CONST_EQUIP_RANK_MAX = Limits.EquipmentRank;
    public const int CONST_EQUIP_SUBSLOT_MAX = 3;
    public const int TUTORIAL_SCENARIO_1 = 1001;
    public const int TUTORIAL_SCENARIO_2 = 1002;
    public const int TUTORIAL_SCENARIO_3 = 1003;
    public const int TUTORIAL_SCENARIO_4 = 1004;
    public const int TUTORIAL_WAVE_1 = 10;
    public const int TUTORIAL_WAVE_2 = 20;
    public const int TUTORIAL_MISSION_ID = 99;
    public const float SETTING_TARGET_FRAMERATE = 30f;
    public const float INGAME_ORVEL_ALPHA_HIDDEN_END_WAITTIME = 0.3f;
    public const int HOME_BANNER_MAX = 9;
    public const int OVER_EQUIP_COUNT = Limits.EquipmentOfOneCategory;
    public const int AWAKE_LEVEL_MAX = Limits.Rarity;
    public const int STAMP_DISPLAY_TIME = 2000;
    public const int STAMP_BUTTON_INACTIVE_TIME = 3000;
    public const string ALL_DOWNLOAD_STATUS_KEY = "system:status:data_all_download";
    public const int GACHA_UNLIMITED_RANGE_DAY = 365;

    /// <summary>
    /// Any code other than HARD gives "normal", even an undefined one.
    /// </summary>
    public static string GetQuestDifficulty(int diffculty) =>
        diffculty == (int)QUEST_DIFFICULTY.HARD ? "hard" : "normal";

    /// <summary>The number of a weapon type's icon; none for a type without one.</summary>
    public static int? GetWeaponGraID(int weaponType) => (CATEGORY_WEAPON)weaponType switch
    {
        CATEGORY_WEAPON.SWORD => 77,
        CATEGORY_WEAPON.HAMMER_AXE => 79,
        CATEGORY_WEAPON.SPEAR => 83,
        CATEGORY_WEAPON.BOW => 85,
        CATEGORY_WEAPON.CLAW => 87,
        CATEGORY_WEAPON.WAND => 91,
        _ => null,
    };

    /// <summary>Whether a badge shows a count, and which number it shows.</summary>
    public static bool TryShowBadge(int count, out int fixCount)
    {
        // Clamping comes first, so a negative count becomes 0 and hides the badge, while 150 shows
        // as 99.
        fixCount = Math.Clamp(count, BADGE_COUNT_MIN, BADGE_COUNT_MAX);
        return fixCount != 0;
    }

    /// <summary>The graphics of the player's own character.</summary>
    public static int GET_PLAYER_SKELSKELETONDATA_ID(PLAYER_GENDER gender) =>
        gender == PLAYER_GENDER.MALE
            ? DefineMasterID.CHARA_PROTAGONIST
            : MasterDataStore.Instance.GetProtagonistMaster()?.gra_id ?? DefineMasterID.CHARA_PROTAGONIST;

    /// <inheritdoc cref="GET_PLAYER_SKELSKELETONDATA_ID(PLAYER_GENDER)"/>
    public static int GET_PLAYER_SKELSKELETONDATA_ID(int gender) => GET_PLAYER_SKELSKELETONDATA_ID((PLAYER_GENDER)gender);
}
