/*
 * Names the prefabs of the battle interface, for solo, match and co-op play. Some values are bare
 * names, others begin with a folder under "Coop/", and none has a root or an extension, so the
 * caller has to supply those. Whether a folder is included shows only in the value, not reliably
 * in the constant's name. Tutorial variants are separate names ending in "_Tutorial".
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    /// <summary>
    /// The value has "Battle" in front and "Prefab" behind, neither of which is in the identifier.
    /// </summary>
    public const string INGAME_UI_PREFABNAME_PartyMemberChara = "BattlePartyMemberCharaPrefab";
    public const string INGAME_UI_PREFABNAME_PartyMemberChara_TUTORIAL = "BattlePartyMemberCharaPrefab_Tutorial";
    public const string INGAME_UI_PREFABNAME_BEGINNERSUPPORTUI = "BeginnerSupportUI";
    public const string INGAME_UI_PREFABNAME_RESULTUI = "ResultUI";
    public const string INGAME_UI_PREFABNAME_MATCHRESULTUI = "Match_ResultUI";
    public const string INGAME_UI_PREFABNAME_NICEPLAYPOINTVIEW = "NicePlayPointView";
    public const string INGAME_UI_PREFABNAME_LOSE = "UI_LoseAnimation";
    public const string INGAME_UI_PREFABNAME_GAMEOVER = "UI_GameOverAnimation";
    public const string INGAME_UI_PREFABNAME_TOTALDAMAGE = "TotalDamageView";
    /// <summary>
    /// Already holds its folder, although the identifier says PREFABNAME: joined to a root, it
    /// gives root + "Coop/UI/Coop_Operation_TimeCount".
    /// </summary>
    public const string INGAME_UI_PREFABNAME_COOP_TIME_COUNT = "Coop/UI/Coop_Operation_TimeCount";
    public const string INGAME_UI_PREFABNAME_COOP_PRIZE_BOARD = "Coop/PrizeBoardView";
    public const string INGAME_UI_PREFABNAME_COOP_DOWN = "Coop/UI/UI_CoopLoseDownAnimation";
    /// <summary>
    /// PREFAB_PATH constants hold a folder and a name, but are still relative: they start at
    /// "Coop/", not at "Assets/".
    /// </summary>
    public const string INGAME_PREFAB_PATH_COOP_PLAYER_CUTIN = "Coop/DirectionPrefab/Coop_Player_CutIn";
    public const string INGAME_PREFAB_PATH_COOP_FEVER_BG = "Coop/DirectionPrefab/Coop_Fever_BG";
    public const string INGAME_PREFAB_PATH_COOP_FEVER_TURN = "Coop/UI/Coop_FeverTurnView";
    public const string INGAME_PREFAB_PATH_COOP_FEVER_BUTTON = "Coop/UI/CoopFeverButton";
    /// <summary>
    /// The receiver and the requester of a fever get different prefabs; the requester's ends in
    /// "_Starter".
    /// </summary>
    public const string INGAME_PREFAB_PATH_COOP_FEVER_START_RECEIVER = "Coop/DirectionPrefab/Coop_FeverStandby_Receiver";
    public const string INGAME_PREFAB_PATH_COOP_FEVER_START_REQUESTER = "Coop/DirectionPrefab/Coop_FeverStandby_Starter";
    public const string INGAME_PREFAB_PATH_COOP_FEVER_CONDITION_NOTIFICATION = "Coop/UI/Coop_Fever_RequirementsComplete_Cutin";
    public const string INGAME_PREFAB_PATH_COOP_STAMP_BUTTON = "Coop/UI/InGameStampButton";
    public const string INGAME_PREFAB_PATH_COOP_ALLPLAYERDATAVIEW = "Coop/UI/Coop_AllPlayer_StatsView";
    public const string INGAME_PREFAB_PATH_COOP_OTHER_PLAYER_ATTACK_EFFECT_REGION_SETTING = "Coop/DirectionPrefab/CoopOtherPlayerAttackEffectRegionSetting";
    public const string INGAME_UI_PREFABNAME_SoloLineManager = "SoloLineManager";
    public const string INGAME_UI_PREFABNAME_MatchLineManager = "MatchLineManager";
    public const string INGAME_UI_PREFABNAME_CoopLineManager = "CoopLineManager";
    public const string INGAME_UI_PREFABNAME_GoalHeight = "GoalHeight";
    public const string INGAME_UI_PREFABNAME_TimeView = "TimeView";
    public const string INGAME_UI_PREFABNAME_LineObject_Steady = "LineObject_Steady";
    public const string INGAME_UI_PREFABNAME_EnemyTrickPointView = "EnemyTrickPointView";
    public const string INGAME_UI_PREFABNAME_TUTORIALSKILLFOCUSMASK = "TutorialSkillFocusMask";
    /// <summary>
    /// Despite the UI in the identifier, the value names spawn data to load.
    /// </summary>
    public const string INGAME_UI_PREFABNAME_SPAWNSETDATAS_TUTORIAL = "SpawnSetDataForLoad_Tutorial";
    public const string INGAME_UI_PREFABNAME_SPAWNSETDATAS = "SpawnSetDataForLoad";
    public const string INGAME_UI_PREFABNAME_FIELDSTATUSVIEW_TUTORIAL = "FieldStatusView_Tutorial";
    public const string INGAME_UI_PREFABNAME_FIELDSTATUSVIEW = "FieldStatusView";
    public const string INGAME_UI_PREFABNAME_ENEMY_CHARGE_COUNT_DOWN = "UI_EnemyCharge_CountDown";
    public const string INGAME_UI_PREFABNAME_ALERT_BG = "AlertBG";

    /// <summary>
    /// A list cannot be a constant, so it is a read-only field made once. Positions count from 0
    /// and the names from 01, so index 2 gives "UI_EnemyDisturb_ThemeBomb_03". Keep the order, as a
    /// caller that uses an index depends on it.
    /// </summary>
    public static readonly IReadOnlyList<string> INGAME_UI_PREFABNAME_THEME_BOMBS =
        ["UI_EnemyDisturb_ThemeBomb_01", "UI_EnemyDisturb_ThemeBomb_02", "UI_EnemyDisturb_ThemeBomb_03"];
}
