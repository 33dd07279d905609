/*
 * Gives the two strings that lead to a small picture: the path of a sprite atlas and the name of a
 * sprite inside it. The atlas paths are mostly constants built from Atlas, and the names are
 * mostly formatted from an id with a fixed minimum of digits. A name is only of use with the atlas
 * that contains it, so moving a sprite means changing the atlas path its callers use. The rank
 * icon by points is the one lookup that also needs the master data; the others work from their
 * arguments alone.
 */
using Orvel.Engine;

namespace Orvel.Game;

public static partial class DefinePaths
{
    /// <summary>
    /// Ends inside the file name, not at a folder, so the next part follows directly: Atlas +
    /// "Home" makes "SpriteAtlas_Home".
    /// </summary>
    private const string Atlas = DefineTexture.TO_ATLAS_PATH + "SpriteAtlas_";
    /// <summary>
    /// Shared by the skill, resistance, equipment type and buff icons; changing it moves all of
    /// them at once.
    /// </summary>
    private const string SkillIconAtlas = Atlas + "icon_Skill" + DefineTexture.ATLAS_EXTENSION;
    private const string CommonAtlas = Atlas + "Common" + DefineTexture.ATLAS_EXTENSION;

    public const string ORGANIZE_SPRITEATLAS_PATTH = Atlas + "1000_Organize" + DefineTexture.ATLAS_EXTENSION;
    public const string REGIST_ICON_SPRITEATLASPATH = SkillIconAtlas;
    public const string EQUIP_CATEGORY_ICON_SPRITEATLASPATH = SkillIconAtlas;
    public const string ACTIVEEFFECTICON_SPRITEATLASPATH = Atlas + "Common_icon" + DefineTexture.ATLAS_EXTENSION;
    /// <summary>
    /// Icons for empty equipment places lie in the organize atlas, not with the equipment type
    /// icons above.
    /// </summary>
    public const string EQUIP_EMPTY_ICON_SPRITEATLASPATH = ORGANIZE_SPRITEATLAS_PATTH;
    public const string MULTIPLAYERNUMIMAGE_SPRITEATLASPATH = CommonAtlas;
    public const string FOLLOW_STATUS_SPRITEATLAS_PATH = CommonAtlas;
    public const string STRENGTHEN_SPRITEATLAS_PATH = Atlas + "1000_Strengthen" + DefineTexture.ATLAS_EXTENSION;
    public const string Item_CHARA_BIG_SPRITEATLAS_PATH = Atlas + "icon_chara" + DefineTexture.ATLAS_EXTENSION;
    public const string Item_CHARA_MINI_SPRITEATLAS_PATH = Atlas + "icon_mini_chara" + DefineTexture.ATLAS_EXTENSION;
    public const string RANKMATCH_RANKICON_SPRITEATLAS_PATH = Atlas + "icon_Rank" + DefineTexture.ATLAS_EXTENSION;
    public const string ARENA_RANKING_BANNER_SPRITEATLAS_PATH = Atlas + "fight_banner_arena" + DefineTexture.ATLAS_EXTENSION;
    public const string RANKMATCH_RANKING_BANNER_SPRITEATLAS_PATH = Atlas + "fight_banner_ranking" + DefineTexture.ATLAS_EXTENSION;
    public const string MATCHRANKINGNUMBER_SPRITEATLAS_PATH = Atlas + "1000_Match" + DefineTexture.ATLAS_EXTENSION;
    public const string STAMPS_ICON_SPRITEATLAS_PATH = Atlas + "Stamps" + DefineTexture.ATLAS_EXTENSION;
    public const string MISSION_TYPE_ICON_SPRITEATLAS_PATH = Atlas + "Home" + DefineTexture.ATLAS_EXTENSION;
    public const string TRIAL_ORVEL_ATLAS_PATH = Atlas + "TrialOrvel" + DefineTexture.ATLAS_EXTENSION;
    /// <summary>
    /// A sprite name among atlas paths, equal to the file name that MATCH_REWARD_BG uses for red.
    /// </summary>
    public const string TRIAL_ORVEL_QUEST_LIST_ITEM_BG_RED_SPRITE_NAME = "cmn_column_hard";
    public const string TRIAL_ORVEL_STAGE_NUMBER_BG_RED_SPRITE_NAME = "challenge_bg_stage_number_red";
    public const string LABO_BACKGROUND_PATH = Atlas + "Labo" + DefineTexture.ATLAS_EXTENSION;

    /// <summary>
    /// Channels run from 0 to 1: 0.90196 is 230 of 255, and 0.2 is 51 of 255.
    /// </summary>
    private static readonly Color LightGrey = new(0.90196f, 0.90196f, 0.90196f), DarkGrey = new(0.2f, 0.2f, 0.2f);

    /// <summary>
    /// Only the atlas changes for the tutorial; ABILITY_ICON_SpriteName has no such switch, so the
    /// sprite names must be the same in both atlases.
    /// </summary>
    public static string ABILITY_ICON_SPRITEATLASPATH(bool isTutorial = false) =>
        isTutorial ? Atlas + "icon_Skill_Tutorial" + DefineTexture.ATLAS_EXTENSION : SkillIconAtlas;

    /// <summary>The tutorial has no icons of its own here.</summary>
    public static string BUFF_ICON_SPRITEATLASPATH() => SkillIconAtlas;

    /// <summary>
    /// Returns the name unchanged, as these sprites are called just what the caller passes.
    /// </summary>
    public static string BUFF_ICON_SPRITEATLAS_SpriteName(string name) => name;

    public static string ABILITY_ICON_SpriteName(int id) => $"cmn_skill_icon_{id:D4}";

    public static string ACTIVESKILL_ICON_SPRITEATLASPATH(bool isTutorial = false) =>
        Atlas + (isTutorial ? "icon_SP_Skill_Tutorial" : "icon_SP_Skill") + DefineTexture.ATLAS_EXTENSION;

    public static string ACTIVESKILL_ICON_SPRITEATLAS_SpriteName(int id) => $"sp_skill_icon_{id:D4}";

    public static string ACTIVEEFFECTICON_SPRITEATLAS_SpriteName(bool isPlus) => isPlus ? "cmn_icon_buff" : "cmn_icon_debuff";

    public static string MULTIPLAYERNUMIMAGE_SPRITEATLAS_SpriteName(int number) => $"cmn_icon_{number}p";

    public static string FOLLOW_STATUS_SPRITEATLAS_SpriteName(DefineEtc.FOLLOW_STATUS status) => status switch
    {
        DefineEtc.FOLLOW_STATUS.FOLLOW => "cmn_icon_support_member_follow",
        DefineEtc.FOLLOW_STATUS.FOLLOWER => "cmn_icon_support_member_follower",
        DefineEtc.FOLLOW_STATUS.FRIEND => "cmn_icon_support_member_friend",
        _ => "",
    };

    /// <summary>
    /// Ranks 2 to 9 have their own icon and any other number gets that of rank 1, so 10 gives
    /// "cr1". The space in "custom rank" belongs to the sprite name.
    /// </summary>
    public static string Item_CUSTOMRANK_SPRITEATLAS_SpriteName(int rank) =>
        $"buildup_icon_custom rank_cr{(rank is >= 2 and <= 9 ? rank : 1)}";

    /// <summary>
    /// Returns a bare sprite name, without folder or extension, although the method is called a
    /// path.
    /// </summary>
    public static string AWAKE_BACK_EMBLEM_SPRITE_PATH(int attribute) => $"buildup_emblem{attribute:D2}";

    public static string Item_CHARA_BIG_SPRITEATLAS_SpriteName(int id) => $"cmn_icon_cha_{id:D9}";

    public static string Item_CHARA_MINI_SPRITEATLAS_SpriteName(int id) => $"form_icon_cha_mini_{id:D9}";

    /// <summary>
    /// Categories 1 to 6 pick the letters r, b, s, g, p, m in that order, so category 2 with class
    /// 3 adds "b3" to the base name. The range check keeps the index inside the string; outside it
    /// the letter is left out and only the class follows.
    /// </summary>
    public static string GetRankIconName(string baseName, int rankCategory, int rankClass) =>
        baseName + (rankCategory is >= 1 and <= 6 ? "rbsgpm"[rankCategory - 1] : "") + rankClass;

    /// <summary>The icon of the rank that a number of points belongs to; empty without one.</summary>
    public static string RANKICON_SPRITEATLAS_SpriteName_FromRankMatchPoint(int point, int season_id) =>
        MasterDataStore.Instance.GetRankingRankReward_FromPoint(point, season_id) is { } rank
            ? GetRankIconName("cmn_icon_match_rank_", rank.rank_category, rank.rank_class)
            : "";

    /// <summary>
    /// A sprite name and not a path, as is the ranking banner's below: 7 gives
    /// "fight_banner_arena_00007".
    /// </summary>
    public static string ARENA_RANKING_BANNER_PATH(int id) => $"fight_banner_arena_{id:D5}";

    public static string RANKMATCH_RANKING_BANNER_PATH(int id) => $"fight_banner_ranking_{id:D5}";

    /// <summary>The picture behind a place in a ranking.</summary>
    /// <param name="isOnlyIcon">Whether the picture shows the number by itself.</param>
    public static string MATCHRANKINGNUMBER_SPRITEATLAS_SpriteName(int rank, bool isMyself, out bool isOnlyIcon, out Color textColor)
    {
        // The first three places have the number drawn in their picture, so the caller need not
        // write it.
        isOnlyIcon = rank is >= 1 and <= 3;
        // Dark text is for places 4 to 100 and for the player's own place beyond them. Place 150
        // is light for others and dark for oneself.
        textColor = isOnlyIcon || (rank > 100 && !isMyself) ? LightGrey : DarkGrey;
        // The arms are tried from the top, so each bound starts where the one before it ended: 37
        // passes 10 and stops at 50. Beyond 100 there is no picture and the name is empty.
        return rank switch
        {
            >= 1 and <= 3 => $"fight_icon_ranking_{rank:D3}",
            <= 10 => "fight_icon_ranking_010",
            <= 50 => "fight_icon_ranking_050",
            <= 100 => "fight_icon_ranking_100",
            _ => "",
        };
    }

    public static string STAMPS_ICON_SPRITEATLAS_SpriteName(int id) => $"icon_stamp_{id:D3}";

    /// <summary>
    /// Types other than 2 and 3 have no icon and give an empty name.
    /// </summary>
    public static string MISSION_TYPE_ICON_SpriteName(int missionType) => missionType switch
    {
        2 => "mission_icon_daily",
        3 => "mission_icon_weekly",
        _ => "",
    };

    public static string CRYSTAL_ICOM_NAME(int id) => $"labo_icon_{id:D4}";

    public static string LABO_CRYSTAL_SPRITE_NAME(int id) => $"labo_crystal_{id:D4}";

    public static string LABO_CRYSTAL_NAME_SPRITE_NAME(int id) => $"labo_txt_{id:D4}";

    public static string LABO_BUILDUP_CRYSTAL_SPRITE_NAME(int id) => $"labo_crystal_l_{id:D4}";
}
