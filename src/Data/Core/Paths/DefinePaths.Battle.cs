/*
 * Builds the paths of battle assets by joining a root folder, a name or number and mostly an
 * extension; nothing here looks whether the asset exists. The two Check methods tell which path
 * method suits a name: CheckSpotTutorialNavi parts the messages among the dialogs from those in
 * the tutorial folder, and CheckInResourceDialog finds the dialog whose path comes from
 * INGAME_DIALOG_PREFABPATH_INRESOURCE, which adds no extension.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    /// <summary>
    /// Has to stay a constant, because the two constant paths below are built from it.
    /// </summary>
    private const string UniqueBlocks = BattleParts + "OrvelBlocks/Unique_hexs/";

    public const string INGAME_COMETBLOCK_PATH = UniqueBlocks + "tbobj_Uniquehex_0005" + PREFAB_EXTENSION;
    public const string INGAME_SKILLMAKEGROUNDBLOCK_PATH = UniqueBlocks + "SkillMakeGround_0001" + PREFAB_EXTENSION;

    /// <summary>
    /// The name goes in as it is, so it may hold subfolders but must not bring the extension along.
    /// </summary>
    public static string INGAME_EFFECT_PREFABPATH(string name) => BattleParts + "Effects/" + name + PREFAB_EXTENSION;

    /// <summary>What a character's skill looks like where it strikes.</summary>
    public static string INGAME_SKILLEFFECT_PREFABPATH(int character) => $"{BattleParts}Effects/Skills/Skill_{character}{PREFAB_EXTENSION}";

    public static string INGAME_ENEMYDISTURBEFFECT_PREFABPATH(string name) =>
        BattleParts + "EnemyDisturbEffects/" + name + PREFAB_EXTENSION;

    public static string INGAME_FIELDEFFECT_PREFABPATH(string name) => BattleParts + "FieldEffects/" + name + PREFAB_EXTENSION;

    public static string INGAME_UI_PREFABPATH(string name) => BattleParts + "UIs/" + name + PREFAB_EXTENSION;

    /// <summary>
    /// INGAME_UI_PREFABPATH adds the root and the extension. The number has at least two digits:
    /// player 2 ends in _02.
    /// </summary>
    public static string INGAME_PREFAB_PATH_COOP_OTHER_PLAYER_ATTACK_EFFECT(int player) =>
        INGAME_UI_PREFABPATH($"Coop/DirectionPrefab/Coop_OtherPlayerAttackPrefab_{player:D2}");

    /// <summary>
    /// Here the number is not padded: player 2 gives _2p.
    /// </summary>
    public static string INGAME_COOP_OTHER_PLAYER_LINE_PREFABPATH(int player) =>
        INGAME_UI_PREFABPATH($"Coop/UI/Coop_OtherPlayerView_{player}p");

    /// <summary>
    /// D4 fills up with zeros but cuts nothing off: 12 gives BaseGround_0012, and 12345 keeps its
    /// five digits.
    /// </summary>
    public static string INGAME_BASEGROUND_PREFABPATH(int id) => $"{BattleParts}BaseGround/BaseGround_{id:D4}{PREFAB_EXTENSION}";

    /// <summary>
    /// Nine digits at least: 1234 gives Enemy_000001234.
    /// </summary>
    public static string INGAME_ENEMY_PREFABPATH(int id) => $"{BattleParts}Enemys/Enemy_{id:D9}{PREFAB_EXTENSION}";

    public static string INGAME_CHARA_PREFABPATH(int id) =>
        $"{BattleParts}CharaPrefabs/MiniCharaSkeletonForEffectBasePrefab_{id:D9}{PREFAB_EXTENSION}";

    /// <summary>
    /// The id names both the folder and the file, so both must be padded alike: 7 gives
    /// BG/0007/BG2DsSetData0007.asset.
    /// </summary>
    public static string INGAME_BGSET_PATH(int id) => $"{BattleParts}BG/{id:D4}/BG2DsSetData{id:D4}.asset";

    public static string INGAME_DIALOG_PREFABPATH(string name) => CONST_INGAME_DIALOG_ROOTPATH + name + PREFAB_EXTENSION;

    public static string INGAME_TUTORIAL_DIALOG_PREFABPATH(string name) => CONST_INGAME_TUTORIAL_ROOTPATH + name + PREFAB_EXTENSION;

    /// <summary>
    /// Gives the same path as INGAME_TUTORIAL_DIALOG_PREFABPATH for the same name.
    /// </summary>
    public static string INGAME_TUTORIAL_NAVI_PREFABPATH(string name) => CONST_INGAME_TUTORIAL_ROOTPATH + name + PREFAB_EXTENSION;

    /// <summary>
    /// Takes the root of the dialogs, not that of the tutorial, for the names that
    /// CheckSpotTutorialNavi accepts.
    /// </summary>
    public static string INGAME_SPOTTUTORIAL_NAVI_PREFABPATH(string name) => CONST_INGAME_DIALOG_ROOTPATH + name + PREFAB_EXTENSION;

    /// <summary>A dialog that is shipped with the program.</summary>
    public static string INGAME_DIALOG_PREFABPATH_INRESOURCE(string name) => CONST_INGAME_INRESOURCEDIALOG_ROOTPATH + name;

    /// <summary>Whether a message of the tutorial lies among the dialogs instead of its own folder.</summary>
    public static bool CheckSpotTutorialNavi(string name) =>
        name.Contains(INGAME_TUTORIAL_NaviMessage_Spot1)
        || name.Contains(INGAME_TUTORIAL_NaviMessage_Spot2)
        || name.Contains(INGAME_TUTORIAL_NaviMessage_Spot3);

    /// <summary>Whether a dialog is shipped with the program.</summary>
    public static bool CheckInResourceDialog(string name) => name == INGAME_DIALOG_COMMON_NETWORKERROR;
}
