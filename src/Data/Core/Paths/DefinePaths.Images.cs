/*
 * Builds the paths of single pictures, mostly under TO_IMAGE_PATH, from an id or a name. Most
 * results end in PNG_EXTENSION, but the large backgrounds come without an extension, so check
 * which kind a method returns before adding anything. The digit counts are part of the file names:
 * D5 turns 42 into "00042" and leaves longer numbers whole.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    /// <summary>
    /// Lies outside the bundle folder that the other pictures here share, and ends in a slash
    /// because MATCH_REWARD_BG adds the file name directly.
    /// </summary>
    public const string matchRewardBG = "Assets/Graphics/ToAtlasImage/CommonParts/";

    /// <summary>
    /// A constant despite its Get, and without an extension like the two below it.
    /// </summary>
    public const string GetWhiteBGpath = TO_IMAGE_PATH + "Common_BG/profile_bg_001";
    public const string MENU_PLAIN_BACKGROUND_PATH = TO_IMAGE_PATH + "Common_BG/menu_bg_001";
    public const string TRIALORVEL_BACKGROUND_PATH = TO_IMAGE_PATH + "TrialOrvel_BG/challenge_bg_001";

    public static string ABILITY_OCCURRED_ICON_IMAGEPATH(string name) => TO_IMAGE_PATH + "BuffIcon/" + name + PNG_EXTENSION;

    public static string STAMPICONIMAGEPATH(int number) => $"{TO_IMAGE_PATH}MultiStamp/ob_stamp_{number:D2}{PNG_EXTENSION}";

    /// <summary>
    /// The id is not padded here: 12 gives "skill_cut_in_name_12.png".
    /// </summary>
    public static string ACTIVESKILL_CUTINNAME_IMAGEPATH(int id) => $"{TO_IMAGE_PATH}SkillCutinName/skill_cut_in_name_{id}{PNG_EXTENSION}";

    /// <summary>
    /// Starts from Bundle and not from TO_IMAGE_PATH, as this folder is not under "Image/".
    /// </summary>
    public static string CHARA_DETAIL_STATICK_IMAGE_PATH(int id) => $"{Bundle}Characte_Detailed/cha_big_{id:D9}{PNG_EXTENSION}";

    public static string TUTORIAL_IMAGE_PATH(string name) => TO_IMAGE_PATH + "TutorialImage/" + name + PNG_EXTENSION;

    public static string QUEST_ADVICE_IMAGE_PATH(int id) => $"{TO_IMAGE_PATH}QuestAdvice/quest_advice_image_{id:D3}{PNG_EXTENSION}";

    /// <summary>
    /// Quest event banners are the box gacha banners, so both share one series of ids.
    /// </summary>
    public static string QUEST_EVENT_BANNER_PATH(int id) => $"{TO_IMAGE_PATH}BoxGacha_Banner/boxgacha_banner_{id:D5}{PNG_EXTENSION}";

    public static string HOME_LOGO_PATH(int id) => $"{TO_IMAGE_PATH}HomeLogo/home_logo_{id:D5}{PNG_EXTENSION}";

    public static string HOME_MATCH_BANNER_PATH(int id) => $"{TO_IMAGE_PATH}HomeMatchBanner/home_match_banner_{id:D5}{PNG_EXTENSION}";

    public static string GetFactionImagePath(int id) => $"{TO_IMAGE_PATH}Faction_Img/faction_img_{id:D3}{PNG_EXTENSION}";

    /// <param name="layer">Counted from 1, the lowest.</param>
    public static string LOGIN_BONUS_BG_PATH(int id, int layer) =>
        $"{TO_IMAGE_PATH}LoginBonus_BG/{id:D5}/login_bonus_bg_{id:D5}_{layer:D2}{PNG_EXTENSION}";

    /// <inheritdoc cref="MENU_BACKGROUND_PATH"/>
    public static string GACHA_BACKGROUND_PATH(int id) => $"{TO_IMAGE_PATH}Gacha_BG/{id:D5}/gacha_bg_{id:D5}";

    /// <inheritdoc cref="MENU_BACKGROUND_PATH"/>
    public static string BOXGACHA_BACKGROUND_PATH(int id) => $"{TO_IMAGE_PATH}BoxGacha_BG/{id:D5}/boxgacha_bg_{id:D5}";

    /// <summary>Without its extension, as the background is cut in four.</summary>
    public static string MENU_BACKGROUND_PATH(int id)
    {
        // An id of 0 or below falls back to background 1, so a missing choice still gives a path.
        id = Math.Max(id, 1);
        // The id names both the folder and the file: 0 becomes 1 and ends in
        // "Home_BG/001/home_bg_001".
        return $"{TO_IMAGE_PATH}Home_BG/{id:D3}/{POSTPROCESS_BGFILE}{id:D3}";
    }

    /// <summary>An episode shows where the one before it ended; the eighth returns to where all began.</summary>
    public static string OUTGAME_EPISODE_BACKGROUND_PATH(int episode) =>
        $"{Bundle}StoryResources/ScenarioResources/Texture/BG/ADV_bg_{(episode is 1 or 8 ? 1 : episode - 1):D2}";

    /// <summary>
    /// The extension is added after the switch has chosen, so the arms leave it out: blue ends in
    /// "CommonParts/cmn_column_blue.png". Red uses the picture called "hard".
    /// </summary>
    public static string MATCH_REWARD_BG(MatchRewardBGType type) => type switch
    {
        MatchRewardBGType.black => matchRewardBG + "cmn_column_default",
        MatchRewardBGType.blue => matchRewardBG + "cmn_column_blue",
        MatchRewardBGType.red => matchRewardBG + "cmn_column_hard",
        _ => "",
    } + PNG_EXTENSION;
}
