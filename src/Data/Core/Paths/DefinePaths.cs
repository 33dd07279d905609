/*
 * Holds the roots and extensions from which the other parts of this class build their paths, with
 * the paths of some single prefabs and materials. Roots end in a slash and file names follow
 * directly, so leaving out the slash would run two names together. Everything is plain text put
 * together from constants and arguments; nothing is loaded here and no asset is checked for.
 */
namespace Orvel.Game;

/// <summary>
/// Where the game's assets lie and what their sprites are called: the contract between the code and the content.
/// Numbers in a path have a fixed count of digits, nine for characters and enemies.
/// </summary>
public static partial class DefinePaths
{
    /// <summary>
    /// Taken from the interface's definitions, so a change there reaches all the prefab paths built
    /// here.
    /// </summary>
    public const string PREFAB_EXTENSION = DefineOutGameUI.CONST_FILETYPE;
    public const string PNG_EXTENSION = ".png";

    /// <summary>
    /// The folder name is spelled as it is in the content; correcting it here alone would break the
    /// paths built on it.
    /// </summary>
    private const string Bundle = "Assets/ToDoToAssetBandle/";
    private const string BattleParts = Bundle + "InGameParts/";

    public const string TO_IMAGE_PATH = Bundle + "Image/";
    public const string CONST_INGAME_DIALOG_ROOTPATH = BattleParts + "Dialogs/";
    public const string CONST_INGAME_TUTORIAL_ROOTPATH = BattleParts + "Tutorial/";
    /// <summary>
    /// Relative, unlike the two roots above it, which begin at "Assets/". DIALOG_ERROR is built on
    /// it and so has neither the bundle folder nor an extension.
    /// </summary>
    public const string CONST_INGAME_INRESOURCEDIALOG_ROOTPATH = "Menus/Dialogs/";
    public const string DIALOG_ERROR = CONST_INGAME_INRESOURCEDIALOG_ROOTPATH + INGAME_DIALOG_COMMON_NETWORKERROR;
    /// <summary>
    /// Used by MENU_BACKGROUND_PATH as the beginning of a file name; POSTPROCESS_FILEPATH does not
    /// use it.
    /// </summary>
    public const string POSTPROCESS_BGFILE = "home_bg_";
    public const string GRID_BG_001 = TO_IMAGE_PATH + "Common_BG/grid_bg_001";
    public const string DIALOG_QUEST_NEW_CHAPTER = Bundle + "Menus/Quest/NewChapter_Released_Direction" + PREFAB_EXTENSION;
    public const string GACHA_DIRECTION = Bundle + "Gacha/GachaSceneDirectionPrefab" + PREFAB_EXTENSION;
    public const string BOXGACHA_CUTSCENE = Bundle + "BoxGacha/Prefabs/BoxGacha_CutScene" + PREFAB_EXTENSION;
    public const string CHARACTER_GET_DIRETION = Bundle + "Gacha/CharacterGetDirectionPrefab" + PREFAB_EXTENSION;
    public const string CHARACTER_GET_EMVLEM_DIRETION = Bundle + "Gacha/CharacterGetEmblemDirectionPrefab" + PREFAB_EXTENSION;
    public const string FRIENDMATCH_BACKGROUND_PATH = TO_IMAGE_PATH + "FriendMatchBG/fight_bg_friend";
    public const string STRAIGHT_ALPHA_MATERIAL = Bundle + "Material/SkeletonGraphicDefaultStraightAlphaOn.mat";
    public const string ANIMATION_PREFAB_PATH = Bundle + "ADV_Animation/Prefabs/";
    public const string ANIMATION_PREFAB_PATH_DEV = Bundle + "DevelopmentAsset/ADV_Animation/Prefabs/";
    public const string BATTERYSTATUS_DISPLAY_PREFABPATH = Bundle + "Common/BatteryStatusDisplay" + PREFAB_EXTENSION;

    /// <summary>
    /// Nine digits, as for all characters: 1001 ends in "CharaPanelPrefab_000001001" before the
    /// extension.
    /// </summary>
    public static string FORMATION_CHARA_PREFAB_PATH(int id) =>
        $"{Bundle}Menus/Formation/Character/Panel/CharaPanelPrefab_{id:D9}{PREFAB_EXTENSION}";

    /// <summary>
    /// The extension is ".asset" and the number has three digits, like the home background's.
    /// </summary>
    public static string POSTPROCESS_FILEPATH(int id) => $"{Bundle}Home_PostProcess/Home_PostProcess_{id:D3}.asset";

    public static string EFFECT_LABO_BUILUP_CHARGE_EFFECT(int id) =>
        $"{Bundle}Effects/Outgame/Laboratory/Prefabs/efp_base_labo_lvup_{id:D4}{PREFAB_EXTENSION}";

    /// <summary>Empty without a name.</summary>
    public static string GetAnimationPrefabPath(string? name) =>
        string.IsNullOrEmpty(name) ? "" : ANIMATION_PREFAB_PATH + name + PREFAB_EXTENSION;

    /// <inheritdoc cref="GetAnimationPrefabPath"/>
    public static string GetAnimationPrefabPathDev(string? name) =>
        string.IsNullOrEmpty(name) ? "" : ANIMATION_PREFAB_PATH_DEV + name + PREFAB_EXTENSION;
}
