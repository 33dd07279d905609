/*
 * Chooses the pictures of quests by category: the atlas of a banner, its small or middle sprite,
 * and the marks, panels and icons around it. For one area, pass the same category, banner and
 * subcategory to the atlas method and to the sprite method, as each chooses its own beginning from
 * them. A category that the banner methods do not list is shown as a story quest. Banner numbers
 * have at least five digits.
 */
using static Orvel.Game.DefineEtc;

namespace Orvel.Game;

public static partial class DefineTexture
{
    /// <param name="subCategory">For training areas: 0 for the daily ones.</param>
    public static string GetQuestBanner_AtlasPath(int category, int banner, int subCategory) => (QUEST_CATEGORY)category switch
    {
        QUEST_CATEGORY.EVENT => BannerAtlas(CA_QUEST_EVENT, banner),
        QUEST_CATEGORY.TRAINING => BannerAtlas(IsWeekly(subCategory) ? CA_QUEST_TRAINING_DAILY : CA_QUEST_TRAINING, banner),
        QUEST_CATEGORY.Daily => CA_QUEST_BANNER_COMMON,
        QUEST_CATEGORY.Coop => BannerAtlas(CA_QUEST_COOP, banner),
        _ => BannerAtlas(CA_QUEST_STORY, banner),
    };

    /// <summary>The small banner of an area, in the list of areas.</summary>
    /// <inheritdoc cref="GetQuestBanner_AtlasPath"/>
    public static string GetQuest_S_Banner_SpriteName(int category, int banner, int subCategory) => (QUEST_CATEGORY)category switch
    {
        QUEST_CATEGORY.EVENT => CS_QUEST_S_BANNER_EVENT,
        QUEST_CATEGORY.TRAINING => IsWeekly(subCategory) ? CS_QUEST_S_BANNER_TRAINING_DAILY : CS_QUEST_S_BANNER_TRAINING,
        QUEST_CATEGORY.Coop => CS_QUEST_S_BANNER_COOP,
        _ => CS_QUEST_S_BANNER_STORY,
    } + banner.ToString("D5");

    /// <summary>The middle banner of an area, above its list of quests.</summary>
    /// <inheritdoc cref="GetQuestBanner_AtlasPath"/>
    public static string GetQuest_M_Banner_SpriteName(int category, int banner, int subCategory) => (QUEST_CATEGORY)category switch
    {
        QUEST_CATEGORY.EVENT => CS_QUEST_M_BANNER_EVENT,
        QUEST_CATEGORY.TRAINING => IsWeekly(subCategory) ? CS_QUEST_M_BANNER_TRAINING_DAILY : CS_QUEST_M_BANNER_TRAINING,
        QUEST_CATEGORY.Daily => CS_QUEST_M_BANNER_Daily,
        QUEST_CATEGORY.Coop => CS_QUEST_M_BANNER_COOP,
        _ => CS_QUEST_M_BANNER_STORY,
    } + banner.ToString("D5");

    /// <summary>The small banner of an event that is over.</summary>
    public static string GetQuest_S_Banner_End_SpriteName(int banner, int category) =>
        (category == (int)QUEST_CATEGORY.Coop ? CS_QUEST_S_BANNER_END_EVENT_COOP : CS_QUEST_S_BANNER_END_EVENT) + banner.ToString("D5");

    public static string GetQuestArea_Story_EpisodeMark_SpriteName(int episode) => $"{CS_QUEST_AREA_STORY_EPISODE_MARK}{episode:D5}";

    /// <summary>
    /// Unlike the banner methods, this one does not fall back to the story: daily, co-op and
    /// unknown categories give an empty name.
    /// </summary>
    public static string GetQuestArea_Common_SpriteName(int category) => (QUEST_CATEGORY)category switch
    {
        QUEST_CATEGORY.STORY => CS_COMMON_THUMBNAIL_STORY,
        QUEST_CATEGORY.EVENT => CS_COMMON_THUMBNAIL_EVENT,
        QUEST_CATEGORY.TRAINING => CS_COMMON_THUMBNAIL_TRAINING,
        _ => "",
    };

    /// <summary>
    /// The list and the detail view have separate panel sprites, so a new difficulty needs a case
    /// here and in the method below.
    /// </summary>
    public static string GetQuestListPanel_SpriteName(bool isHard) => isHard ? CS_QUEST_PANEL_HARD : CS_QUEST_PANEL_NORMAL;

    public static string GetQuestListPanel_ForDetail_SpriteName(bool isHard) =>
        isHard ? CS_QUEST_PANEL_DETAIL_HARD : CS_QUEST_PANEL_DETAIL_NORMAL;

    /// <summary>
    /// The rate is added without padding, so 2 ends the name in "2" and not in "02"; the stamina
    /// icon does the same.
    /// </summary>
    public static string GetDropRate_SpriteName(int rate) => CS_QUEST_CAMPAIGN_DROP_ICON + rate;

    public static string GetStaminaRate_SpriteName(int rate) => CS_QUEST_CAMPAIGN_STAMINA_ICON + rate;

    /// <summary>
    /// Enemies have nine digits, as in the paths of their skeletons, and stage gimmicks below have
    /// four.
    /// </summary>
    public static string GetIconEnemy_SpriteName(int id) => $"{CS_ICON_ENEMY}{id:D9}";

    public static string GetStageGimmic_SpriteName(int id) => $"{CS_STAGE_GIMMICK}{id:D4}";

    /// <summary>
    /// Decides for the atlas, the small and the middle banner alike, so the three stay in step.
    /// True selects the constants ending in TRAINING_DAILY, false the plain TRAINING ones; other
    /// categories do not ask it.
    /// </summary>
    private static bool IsWeekly(int subCategory) => subCategory == (int)QUEST_SUBTYPE.WEEKLY;

    /// <summary>
    /// The beginning already holds the folder and the first part of the file name, so only the
    /// number and the extension follow: banner 31 adds "00031". The common atlas of daily quests
    /// has no number and does not pass through here.
    /// </summary>
    private static string BannerAtlas(string beginning, int banner) => $"{beginning}{banner:D5}{ATLAS_EXTENSION}";
}
