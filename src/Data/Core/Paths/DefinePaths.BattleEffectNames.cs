/*
 * Names the battle effect and field effect prefabs as plain constants, without folder or
 * extension, so a caller has to add both before it has a full asset path. The strings must match
 * the content exactly, letter case included, because nothing here checks that a prefab exists.
 * They are compile-time constants: another assembly that uses one keeps its own copy of the text
 * until it is built again.
 */
namespace Orvel.Game;

public static partial class DefinePaths
{
    public const string INGAME_EFFECT_PREFABNAME_BEGINNERSUPPORTCUTIN = "BeginnerSupportCutin";
    /// <summary>
    /// The value does not always follow from the constant's name: here it ends in "_EffectManager",
    /// so search the content by the string and not by the identifier.
    /// </summary>
    public const string INGAME_EFFECT_PREFABNAME_OVERKILL_EFFECT = "OverKill_EffectManager";
    public const string INGAME_EFFECT_PREFABNAME_SKILLCUTINCHARACTOR = "Skill_CutIn_Character";
    public const string INGAME_EFFECT_PREFABNAME_QUESTCLEAREFFECT = "Result_QuestClear";
    public const string INGAME_EFFECT_PREFABNAME_TRICKPLAY_CUTIN = "TrickPlay_Cutin2D";
    public const string INGAME_EFFECT_PREFABNAME_TRICKPOINT_ADDOBJ = "TrickPoint_AddObject";
    public const string INGAME_EFFECT_PREFABNAME_TRICKPOINT_ATTACKOBJ = "TrickPoint_AttackObject";
    public const string INGAME_EFFECT_PREFABNAME_ATTACKDAMAGETEXT = "AttackDamageTextPrefab";
    public const string INGAME_EFFECT_PREFABNAME_ALLATTACK_CUTIN = "AllAttack_CutIn";
    public const string INGAME_EFFECT_PREFABNAME_ORVELFIXED = "efp_base_orvelfixed_effect";
    /// <summary>
    /// The tutorial variant of a prefab has the plain name plus "_Tutorial". Each of the two is a
    /// separate asset name, so renaming the plain prefab means changing both constants.
    /// </summary>
    public const string INGAME_EFFECT_PREFABNAME_SKILLEFFECTTOPLAYERPOSITION_TUTORIAL = "SkillEffectToPlayerPosition_Tutorial";
    public const string INGAME_EFFECT_PREFABNAME_SKILLEFFECTTOPLAYERPOSITION = "SkillEffectToPlayerPosition";
    public const string INGAME_EFFECT_PREFABNAME_SKILLEFFECTTOENEMYPOSITION_TUTORIAL = "SkillEffectToEnemyPosition_Tutorial";
    public const string INGAME_EFFECT_PREFABNAME_SKILLEFFECTTOENEMYPOSITION = "SkillEffectToEnemyPosition";
    public const string INGAME_EFFECT_PREFABNAME_PLAYERSKILLEFFECTANIMATION = "PlayerSkillEffect_Animation";
    public const string INGAME_EFFECT_PREFABNAME_ENEMYDISTURBEFFECTMANAGER_TUTORIAL = "EnemyDisturbEffectManager_Tutorial";
    public const string INGAME_EFFECT_PREFABNAME_ENEMYDISTURBEFFECTMANAGER = "EnemyDisturbEffectManager";
    public const string INGAME_EFFECT_PREFABNAME_PLAYERDAMAGEEFFECT = "PlayerDamageEffect";
    public const string INGAME_EFFECT_PREFABNAME_PLAYERDAMAGETEXTEFFECT = "PlayerDamageText";
    public const string INGAME_EFFECT_PREFABNAME_MATCHBATTLESTART_CRYSTAL = "MatchBattleStart_Crystal";
    public const string INGAME_EFFECT_PREFABNAME_MATCHBATTLESTART_CRYSTALLARGE = "MatchBattleStart_Crystal_Large";
    /// <summary>
    /// The prefab name has no "Enemy" in it, unlike the constant.
    /// </summary>
    public const string INGAME_EFFECT_PREFABNAME_ENEMYBLACKBG = "BlackBG";
    /// <summary>
    /// Carries the "efp_base_" beginning as part of the name; nothing adds it later in this class.
    /// </summary>
    public const string INGAME_EFFECT_PREFABNAME_ENEMYRUNAWAYSTREAM_BASE = "efp_base_EnemyRunAwayStream";
    public const string INGAME_EFFECT_PREFABNAME_EFFECT_CAMERA_CONTROLLER_TUTORIAL = "EffectCamera_Controller_Tutorial";
    public const string INGAME_EFFECT_PREFABNAME_EFFECT_CAMERA_CONTROLLER = "EffectCamera_Controller";
    public const string INGAME_EFFECT_PREFABNAME_QUEST_MESSAGE = "QuestMessagePrefab";
    /// <summary>
    /// This pair lacks PREFABNAME in its identifiers, yet holds bare prefab names like the
    /// constants above, so a search for that word misses it.
    /// </summary>
    public const string INGAME_EFFECT_ENEMY_FOREFFECTBASE = "EnemyForEffectBasePrefab";
    public const string INGAME_EFFECT_ENEMY_FOREFFECTBASE_TUTORIAL = "EnemyForEffectBasePrefab_Tutorial";

    /// <summary>
    /// From here on come the objects placed on the field. They have no tutorial variants, so one
    /// name serves in both cases.
    /// </summary>
    public const string INGAME_FIELDEFFECT_PREFABNAME_FLOATMINE = "FloatMine";
    public const string INGAME_FIELDEFFECT_PREFABNAME_MOBILEMINE = "MobileMine";
    public const string INGAME_FIELDEFFECT_PREFABNAME_SPINNINGSWORD = "SpinningSword";
    public const string INGAME_FIELDEFFECT_PREFABNAME_FIREWALLBALL = "FireWallBall";
    public const string INGAME_FIELDEFFECT_PREFABNAME_ATTRACTIONPOINT = "AttractionPoint";
    public const string INGAME_FIELDEFFECT_PREFABNAME_REPULSIONPOINT = "RepulsionPoint";
    public const string INGAME_FIELDEFFECT_PREFABNAME_DISTURBLOCKONBLOCKSPAWNER = "DisturbLockOnBlockSpawner";
    /// <summary>
    /// The three "ob_dstb_obj_" names differ only in their last word, whose capitals count:
    /// "IceBlock", not "Iceblock".
    /// </summary>
    public const string INGAME_FIELDEFFECT_PREFABNAME_DSTB_OBJ_ROCK = "ob_dstb_obj_Rock";
    public const string INGAME_FIELDEFFECT_PREFABNAME_DSTB_OBJ_ICEBLOCK = "ob_dstb_obj_IceBlock";
    public const string INGAME_FIELDEFFECT_PREFABNAME_DSTB_OBJ_FIREBALL = "ob_dstb_obj_FireBall";
    public const string INGAME_FIELDEFFECT_PREFABNAME_FLAME_EXPLOSION = "eff_flame_explosion";
    public const string INGAME_FIELDEFFECT_PREFABNAME_BUMPER = "BumperObject";
}
