/*
 * Gives the battle its party, enemies, field statuses and rule hooks with neutral behaviour: most
 * methods here do nothing or return a fixed answer such as false, 0, null or an empty list. State
 * lives in the settable properties and in lists that callers fill, and a few members work on it,
 * such as GetMember, GetEnemyByManageNum and EnemysManager.Init. The partial classes add ability
 * and penalty hooks to the player controller, the enemy controller and the battle itself. Queries
 * about running motions and animations answer false, so a loop that waits for them to finish ends
 * at its first check. CA1822 is disabled because many instance methods touch no instance state.
 */
#pragma warning disable CA1822, CS0067
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Quiet stand-ins for the party, the enemies and the rules, until these have landed.</summary>
public sealed class FieldStatusManager : Component
{
    /// <summary>
    /// A mutable record of one status on the field. Whoever holds the same instance sees later
    /// changes, such as a new EffectTurn, so take a Clone to keep an earlier state.
    /// </summary>
    public sealed class FieldStatus
    {
        /// <summary>
        /// The numbers have wide gaps, from 3 to 1007, so use them as keys to compare and not as
        /// positions in an array.
        /// </summary>
        public const int FIELDSTATUS_FOG = 3, FIELDSTATUS_CROSS_WIND = 17, FIELDSTATUS_CHARGE_ATTACK = 35, FIELDSTATUS_SHADOWGUIDE = 1002;
        public const int FIELDSTATUS_AERIALROCK = 1003, FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE = 1007;
        public const int FIELD_SOURCETYPE_ENEMY = 1, FIELD_SOURCETYPE_STAGEGIMMIC = 3;

        public int StatusType { get; set; }
        public int EffectTurn { get; set; }
        public float SettedEffectPower { get; set; }
        public int SourceType { get; set; }
        public int TargetNum { get; set; }
        public int OptionSetting2 { get; set; }
        public int OptionSetting3 { get; set; }

        /// <summary>
        /// A shallow copy is enough because the properties are plain numbers: lowering EffectTurn
        /// from 3 to 2 on the copy leaves 3 on the source. A property of a reference type would be
        /// shared between both.
        /// </summary>
        public FieldStatus Clone() => (FieldStatus)MemberwiseClone();
    }

    /// <summary>
    /// The list object is fixed, but its contents are open to callers. The queries below do not
    /// read it; CheckFieldStatus answers false whatever the list holds.
    /// </summary>
    public List<FieldStatus> FieldStatusList { get; } = [];
    public List<EnemyManager> ChargeCanceledEnemyList { get; } = [];
    /// <summary>
    /// Stays null, because the setter is private and Setup does not store its views argument.
    /// Readers have to allow for null.
    /// </summary>
    public FieldStatusViewManager? FieldStatusViewManagerObj { get; private set; }
    public ThemeBombManager ThemeBombManager { get; } = new();
    public bool IsCheckRockBeforeHit { get; set; }
    public int CheckRockBeforeHitIndex { get; set; }

    public void Setup(OrvelBattleMain battleMain, EnemyDisturbEffectManager? effects, FieldStatusViewManager? views) { }
    public void StartFallCount() { }
    public void SetFallCountEnd() { }
    public bool CheckFieldStatus(int statusType) => false;
    public bool CheckFieldStatus_RotBan() => false;
    public bool IsLastTurn(int statusType) => false;
    public FieldStatus? SearchFieldStatus_Reverse(int statusType) => null;
    /// <summary>
    /// Builds a new list on each call, so a caller may add to or clear the result without touching
    /// FieldStatusList.
    /// </summary>
    public List<FieldStatus> CollectFieldStatus(int statusType) => [];
    public FieldStatus? GetFieldStatus_BlockChange_ActiveSkill() => null;
    public FieldStatus? GetFieldStatus_BlockChangeByEnemy() => null;
    /// <summary>
    /// Throws instead of answering, which is also why spawnTypeNum needs no value. The two block
    /// change lookups above return null, so a caller that takes its status from them has nothing to
    /// pass in here.
    /// </summary>
    public OrvelObject? GetFieldStatusBlockChangeSpawnBlock(FieldStatus status, int spawnCount, out int spawnTypeNum, int turnCountOffset) => throw new NotSupportedException();
    public int GetBlockSpawnTableTypeByFieldStatus(FieldStatus status) => 0;
    /// <summary>
    /// The zero vector adds nothing when it is summed with another force or velocity.
    /// </summary>
    public Vector2 GetCrossWind_ForcePower() => Vector2.Zero;
    /// <summary>
    /// The empty sequence lets a foreach run zero times, with no null check needed.
    /// </summary>
    public IEnumerable<SceneObject> CollectObjectsForSwitchingLayer() => [];
    /// <summary>
    /// The log may be null, and the parameter type says so; the field is left as it is in either
    /// case.
    /// </summary>
    public void FieldResetByLog(IReadOnlyDictionary<int, FieldStatus>? loglist) { }
    public void SetUpFieldStatusByActiveSkillForSkillDamageBefore(PartyMemberCharaManager skilluser) { }
    public List<FieldStatus> SetUpFieldStatusByActiveSkill(PartyMemberCharaManager skilluser) => [];
    public List<FieldStatus> SetUpFieldStatusByBeginnerSupport(BeginnerSupportManager support) => [];
    public void FieldStatusTurnUpdate_BlockStable() { }
    public void FieldStatusTurnUpdateForSpawnBlock() { }
    public void ActivateAfterPlayerAndBeforeEnemyTurnSkill() { }
    public void FieldStatusTurnUpdate_BattleEnd() { }
    public void FieldStatusTurnUpdate_SkillAttackEnd() { }
    public void LineOverRemoveFieldStatus() { }
    public void WaveClearRemoveFieldStatus() { }
    public void SetContinueReset() { }
    public void EnemyDefeatRemoveFieldStatus() { }
    public bool RunOnce_LockOnFallBlock() => false;
    public void DisturbHorizonLaser_ResetPos() { }
    public void DisturbHorizonLaser_ViewPause(bool isPause) { }
    public void SetEnableBumperCollision(bool on) { }
    /// <summary>
    /// Returns without calling bgEndCallback, so the caller's next step must not depend on that
    /// call.
    /// </summary>
    public void FogViewOnOFF(bool isOn, Action? bgEndCallback) { }
    public void RockSpawnByLog(OrvelObjectLogManager.OrvelObjectLogData logged) { }
}

public sealed class FieldStatusViewManager : Component
{
    public OrvelObject? SkillMakeGroundPrefab { get; set; }
}

/// <summary>
/// A plain class and not a Component, so FieldStatusManager creates it directly with new and owns
/// it for its whole life.
/// </summary>
public sealed class ThemeBombManager
{
    /// <summary>
    /// The task is already complete, so awaiting it continues at once without giving up the frame.
    /// </summary>
    public Task UpdateAllBombsAsync() => Task.CompletedTask;
    public void RemoveAllBombs() { }
}

/// <summary>
/// Init does not keep battleMain, so this object holds no reference that would keep a finished
/// battle in memory. The same goes for the three logic managers that follow.
/// </summary>
public sealed class BattleLogicFieldStatusManager
{
    public void Init(OrvelBattleMain battleMain) { }
}

public sealed class BattleLogciCharaSkillManager
{
    public void Init(OrvelBattleMain battleMain) { }
}

public sealed class BattleLogicEnemyGimmickManager
{
    public void Init(OrvelBattleMain battleMain) { }
}

public sealed class BattleLogciAbilityManager
{
    public void Init(OrvelBattleMain battleMain) { }
}

/// <summary>
/// Has no members, yet it is a type of its own: the compiler keeps it apart from
/// AbilityEffectWorkForEnemy and BadStatusEffectWork.
/// </summary>
public sealed class AbilityEffectWork;

public sealed class AbilityEffectWorkForEnemy;

public sealed class BadStatusEffectWork;

public sealed class AbilityEffectManager
{
    public void EffectTurnUpdate(OrvelBattleMain battleMain) { }
    /// <summary>
    /// Zero adds nothing to a sum of percentages or points, whether or not the turn is an
    /// interrupting one.
    /// </summary>
    public int GetTrickPointUpPer(bool isInterruptTurn) => 0;
    /// <summary>
    /// Answers 100, not 0 like its neighbour, so a caller that scales by it does not end up with
    /// nothing.
    /// </summary>
    public int GetGuideLineExtendedParam() => 100;
}

public sealed class AbilityEffectManagerForEnemy
{
    /// <summary>
    /// Refuses each ability, even when isTrickCheckOk is true, so code that acts only on a true
    /// answer goes no further.
    /// </summary>
    public bool AbilityTriggerCheck(_SD_EnemyAbilityMaster ability, OrvelBattleMain battleMain, bool isTrickCheckOk) => false;
}

public sealed class BadStatusEffectManager
{
    public bool CheckStop_Skill() => false;
    /// <summary>
    /// A rate of 0 turns any damage into none: 500 * 0 = 0. The skill rate below works the same
    /// way.
    /// </summary>
    public float CheckRefrect_Normal_Damage_Rate() => 0;
    public float CheckRefrect_Skill_Damage_Rate() => 0;
    public void EffectUpdateRuleByLineOver() { }
}

/// <summary>The result of an attack's evaluation.</summary>
public sealed class CalcData
{
    /// <summary>
    /// A new result starts with this list empty, so a loop that starts one motion per entry starts
    /// none.
    /// </summary>
    public List<MiniCharaSkelController.DamageData> CharacterDamageDataList { get; } = [];
    /// <summary>
    /// Null until someone sets it, and EvaluateAttack returns a result without setting it. Check it
    /// before reading the enemy's hit points or showing damage.
    /// </summary>
    public EnemyManager? Target { get; set; }
    public int TotalDamage { get; set; }
    public int TotalAttackDamage { get; set; }
    public int TotalTrickDamage { get; set; }
    public int OverKillDamage { get; set; }
    public int DamageTextType { get; set; }
}

public partial class OrvelBattlePlayerActionController
{
    /// <summary>Which of two ways the strikes look this time.</summary>
    public int attack_app_Rand { get; private set; }

    /// <summary>Chooses the target and deals the damage of all who strike; with a user it is the strike of its skill. Judges the over-kill too.</summary>
    private CalcData EvaluateAttack(PartyMemberCharaManager? skillUser) => new();

    /// <summary>What the rates make of damage that a skill deals without a strike.</summary>
    internal int CalcDirectSkillDamage(PartyMemberCharaManager user, EnemyManager enemy, float damage) => (int)damage;

    /// <summary>Charges the skills for a dropped block.</summary>
    public void AddTensionAttackGauge(OrvelObject block) { }

    /// <summary>
    /// Reaches the party through battleMain, so both the battle and its PartyMembersManagerObj must
    /// be in place before the battle start check runs.
    /// </summary>
    public void AbilityActivateCheck_BattleStart() => battleMain.PartyMembersManagerObj.InitMaxHP();
    public void AbilityActivateCheck_OverKill() { }
    private void AbilityActivateCheck_CharaAttack(int lineovercount) { }
}

public partial class OrvelBattleEnemyActionController
{
    /// <summary>Performs the enemy's present skill.</summary>
    private void SetDisturbStatusForEnemy(EnemyManager enemy, EnemyAction action) { }
    /// <summary>
    /// Leaves the enemy and the ability untouched for each activatePhase, so the order in which
    /// phases are passed has no effect here.
    /// </summary>
    private void AbilitySetEffectForEnemy(EnemyManager enemy, _SD_EnemyAbilityMaster ability, int listNumber, int activatePhase) { }
}

public abstract partial class OrvelBattleMain
{
    public void AbilityActivateCheck_BlockSet() { }
    public void AbilityActivateCheck_TrickPlay(int nowtrickplaycount) { }
    public void AbilityActivateCheck_GimmickPlay() { }
    public void AbilityActivateCheck_TurnUpdate() { }
    public void EffectTurnUpdateAll() { }
    /// <summary>
    /// False means that reflected skill damage is not expected to clear the quest, so a caller goes
    /// on with its normal course.
    /// </summary>
    public bool CheckMaybeQuestClearForRefrectSkillDamage() => false;
    public void RefrectNormalDamagePenalty(float damage, int member) { }
    public void RefrectSkillDamagePenalty(float damage, int member) { }
    /// <summary>
    /// The amount is returned and not applied here. Zero leaves a running total as it was, and
    /// DisturbObjectFallPenalty does the same for other placed objects.
    /// </summary>
    public int BlockFallPenalty(OrvelObject block) => 0;
    public int DisturbObjectFallPenalty(OrvelObjectBase placed) => 0;
    public void OnFirePenalty(float damage) { }
    public void SpawnBlockFireExplosion(SceneObject baseObj) { }
}

public sealed class PartyMembersManager : Component
{
    /// <summary>
    /// Declared as never null but starts as null, and the compiler does not warn about it. Assign
    /// it before anything reads it.
    /// </summary>
    public OrvelBattleMain battlemainobj { get; set; } = null!;
    /// <summary>
    /// The position in this list is the index that GetMember takes, so inserting or removing a
    /// member shifts those behind it.
    /// </summary>
    public List<PartyMemberCharaManager> partyCharas { get; } = [];
    public int totalRecoveryHp { get; private set; }

    public Task SceneSetAssetsLoad() => Task.CompletedTask;
    public void InitStatus(bool flag) { }
    public void SetInitializedStatusForSolo() { }
    public void InitMaxHP() { }
    /// <summary>
    /// A position past the end gives null: with 4 members, index 4 fails the test 4 &lt; 4. The
    /// index must be 0 or more, since only the upper end is compared. It is the place in the list,
    /// not the member's manageNum.
    /// </summary>
    public PartyMemberCharaManager? GetMember(int index) => index < partyCharas.Count ? partyCharas[index] : null;
    /// <summary>
    /// Together with GetMaxHP this reads as a full bar, 1 / 1, and the party never counts as
    /// beaten. SetHPDirect does not change it.
    /// </summary>
    public int GetNowHP() => 1;
    public int GetMaxHP() => 1;
    public void SetHPDirect(int hp) { }
    public bool isHPBarMove() => false;
    public bool isSPGaugeMove() => false;
    public void SetContinueReset() { }
    public void UpdateSpecialAttackViewStart() { }
    public int CheckAccelerate_Enemy_Turn() => 0;
    public void skillButtonDownReflesh() { }
    /// <summary>
    /// A new empty list, so a log written from it holds no party entries.
    /// </summary>
    public List<OrvelObjectLogManager.PartyLogData> GetStatusForLog() => [];
    public void RefreshStatusByLog(IReadOnlyDictionary<int, OrvelObjectLogManager.PartyLogData> logged) { }
}

public sealed class PartyMemberCharaManager : Component
{
    public int manageNum { get; set; }
    public int EvolutionCount => 0;
    /// <summary>
    /// Null for each member, so read master values through a null check.
    /// </summary>
    public _SD_CharaMaster? GetCharaSDData => null;
    /// <summary>
    /// Each member gets its own instance when it is created, and it cannot be replaced, so effects
    /// are not shared between members.
    /// </summary>
    public AbilityEffectManager abilityEffectManagerObj { get; } = new();
    public BadStatusEffectManager badStatusEffectManagerObj { get; } = new();
    public bool isSkillUseWait => false;

    public bool isUseActiveSkill() => false;
    public void UpdateBuffIconView() { }
    public void ResetAttackMotionSetting() { }
    public void JumpUpAttackMotionStart(MiniCharaSkelController.DamageData record, int variant, List<Vector2> jumpPoints) { }
    public void WarpAttackMotionStart(MiniCharaSkelController.DamageData record, int variant, List<Vector2> jumpPoints) { }
    public void SkillAttackMotionStart(MiniCharaSkelController.DamageData record, List<Vector2> jumpPoints) { }
    /// <summary>
    /// Already false right after a motion has been started, so a wait for the end of the motion
    /// takes no time.
    /// </summary>
    public bool isAttackMotionPlaying() => false;
    public bool isLastAttackDamageStart() => false;
    public bool isSkillAttackMotionPlaying() => false;
    public void TweenAlpha(float start, float end, float duration) { }
    public void CharacterInactiveEffectActive() { }
    public void AddSpecialAttackUseCount() { }
    public void SkillUse() { }
    public void SkillUseCountUp() { }
    public void SkillUseCountAnimation() { }
}

public static class MiniCharaSkelController
{
    /// <summary>One member's share in a strike.</summary>
    public sealed class DamageData
    {
        public int damage { get; set; }
        public int charamanageid { get; set; }
        public int attackcount { get; set; }
        /// <summary>
        /// Starts as null in spite of its type. Whoever builds the record has to set it before the
        /// record is handed on.
        /// </summary>
        public PartyMemberCharaManager attacker { get; set; } = null!;
        public int totalDamage { get; set; }
        public int totalTrickDamage { get; set; }
        public int totalOverKillDamage { get; set; }
        public int totalDamageTextType { get; set; }
    }
}

public sealed class EnemysManager : Component
{
    /// <summary>
    /// Null until Init stores the battle; IsBattleObjNull lets others ask before they use it.
    /// </summary>
    public OrvelBattleMain? battlemainobj { get; set; }
    /// <summary>
    /// Entries themselves may be null, so a loop over the list has to check each one.
    /// </summary>
    public List<EnemyManager?> EnemyList { get; } = [];
    /// <summary>
    /// Agrees with NowWaveCount, which is also 1: the battle is in its only wave from the start.
    /// </summary>
    public int wavecountmax => 1;
    public bool IsBossFinishing => false;

    public bool IsBattleObjNull() => battlemainobj == null;
    /// <summary>
    /// Keeps only the reference. A second call replaces the first battle and leaves EnemyList as it
    /// is.
    /// </summary>
    public void Init(OrvelBattleMain battleMain) => battlemainobj = battleMain;
    public void InitFirstWaveEnemy() { }
    public void UpdateEnemy(Camera mainCamera) { }
    public int NowWaveCount() => 1;
    public bool isDefeatWave() => false;
    public bool isNextWave() => false;
    public bool IsDefeatLastWave() => false;
    public bool IsDefeatBossWave() => false;
    public bool isHPBarMove() => false;
    /// <summary>
    /// The yield break makes this an iterator, so callers get a real enumerator that ends at its
    /// first step, not null.
    /// </summary>
    public IEnumerator NextSetWave() { yield break; }
    /// <summary>
    /// Looks up by place in EnemyList and does not compare manageNum, so the two must be kept in
    /// step. With 3 entries, -1 and 3 give null, while 0 to 2 give the entry, which may be null as
    /// well.
    /// </summary>
    public EnemyManager? GetEnemyByManageNum(int index) => index >= 0 && index < EnemyList.Count ? EnemyList[index] : null;
    public void SetContinueReset() { }
    public void SetVisibleForPlaying(bool visible) { }
    public void AllUnvisible() { }
    public void ChangeLayerEnemyToEffect(float effectCameraSize) { }
    public void ChangeLayerEffectToEnemy() { }
    public void ResetCameraTrackingPostion() { }
    public void StartRunAwayEffect() { }
    public void PlayBossVoicePlayFlagReset() { }
    public void PlayBossDamageVoice() { }
    public bool IsEnemyPerformingProcess() => false;
    public bool isTargetButtonDown() => false;
    public void targetButtonDownReflesh() { }
    public List<OrvelObjectLogManager.EnemyLogData> GetStatusForLog() => [];
    public void RefreshStatusByLog(IReadOnlyDictionary<int, OrvelObjectLogManager.EnemyLogData> logged) { }
}

public sealed class EnemyManager : Component
{
    /// <summary>
    /// As a record it compares by content: two instances are equal when their data are equal.
    /// </summary>
    public sealed record AbilityData(_SD_EnemyAbilityMaster data);

    public int manageNum { get; set; }
    public bool IsBoss => false;
    public bool IsChargeAttackActivated => false;
    public bool _isDefeating => false;
    public float m_FliedAngle { get; set; }
    /// <summary>
    /// The default of the pair is position (0, 0) with a Scale of 0, not 1.
    /// </summary>
    public (Vector2 BasePosition, float Scale) positionSettingData => default;
    public List<AbilityData> abilityDatalist { get; } = [];
    public AbilityEffectManagerForEnemy abilityEffectManagerObj { get; } = new();
    /// <summary>
    /// Null, as is ChargeCancelBar, so effects on them are called through a null check.
    /// </summary>
    public EnemyForEffect? EnemyForEffectObj => null;
    public EnemyChargeCancelBar? ChargeCancelBar => null;

    /// <summary>Its end begins if it has not yet; lasts until it is over.</summary>
    public bool isBossBreakAnimPlaying => false;

    /// <summary>
    /// Zero of zero, in agreement with isHP0. Test the maximum before dividing, because 0 / 0 in
    /// whole numbers throws.
    /// </summary>
    public int GetNowHP() => 0;
    public int GetMaxHP() => 0;

    /// <summary>Hit points before the last strike.</summary>
    public int HpBeforeAttack => 0;
    /// <summary>
    /// A fixed answer that does not depend on DamageHP: an enemy counts as out of hit points from
    /// the start.
    /// </summary>
    public bool isHP0() => true;
    public void DamageHP(int damage) { }
    public void HPViewUpdate() { }
    public void SetStatusDefeat(int attacker) { }
    public void BeginBossBreak() { }
    /// <summary>
    /// Stays 0 whatever SetTurnNum and AddTurnNum are given.
    /// </summary>
    public int GetTurnNum() => 0;
    public void SetTurnNum(int turns) { }
    public void AddTurnNum() { }
    public bool TurnNumCountAnimationPlaying() => false;
    public void FinishChargeAttack() { }
    public void UpdateBuffIconView() { }
    public _SD_EnemyActionStartTextMaster? GetActionStartTextData() => null;
}

public sealed class EnemyForEffect : Component
{
    public void PlayAnimationChargeProgress(bool isLastTurn) { }
    public void PlayAnimationChargeCancel() { }
    public void PlayAnimationChargeFinish() { }
}

public sealed class EnemyDisturbNameViewsManager : Component
{
    public void Setup() { }
    public void ViewStart() { }
    public bool isDisturbStartWait() => false;
    /// <summary>
    /// Null means there is nothing to run at the start, so invoke the result conditionally.
    /// </summary>
    public Action? GetBlackBgStartAction() => null;
}

public static class EnemyDisturb_MainManager
{
    /// <summary>
    /// Static, so the value outlives a battle and its scene. Code that turns it on has to turn it
    /// off again.
    /// </summary>
    public static bool IsBlackBgEnabled { get; set; }
}

public sealed class EnemyDisturbEffectManager : Component
{
    /// <summary>
    /// The values start at 2, so the default value 0 matches no named kind.
    /// </summary>
    public enum DISTURBEFFECT_TYPE
    {
        Blockchange_Attribute_Main = 2,
        Blockchange_Main = 3,
    }

    /// <summary>
    /// Returns null and does not call bgEndCallback. A caller that sets On_BlockChange_Callback on
    /// the result has to check for null first.
    /// </summary>
    public DisturbEffectControllerBase? Play(DISTURBEFFECT_TYPE kind, bool isOneShot, Action? bgEndCallback, bool isWithSE) => null;
}

public class DisturbEffectControllerBase : Component
{
    /// <summary>
    /// A property and not an event, so a plain assignment drops the callback that was there before.
    /// </summary>
    public Action? On_BlockChange_Callback { get; set; }
}

public sealed class DisturbLockOnBlockSpawner : Component
{
    /// <summary>
    /// Starts as null in spite of its type; set it before the spawner is asked for its status.
    /// </summary>
    public FieldStatusManager.FieldStatus Manage_fieldStatus { get; set; } = null!;
    /// <summary>
    /// Reads the position anew on each call, so the result follows the object when it moves.
    /// </summary>
    public Vector2 GetSpawnPos() => Object.WorldPosition;
}

/// <summary>
/// Adds nothing to OrvelObjectBase, but it can be passed where one is expected, for example to
/// DisturbObjectFallPenalty, and be told apart by its type.
/// </summary>
public sealed class DisturbOrvelObject : OrvelObjectBase;

public sealed class BumperObject : Component;

public sealed class Skill_CutIn_CharacterManager : Component
{
    public bool isPlayStartCalled => false;
    public void SetUp(OrvelBattleMain driver, PartyMemberCharaManager member) { }
    public void StartAnimation() { }
    public bool isWaitNextSequence() => false;
}

public sealed class AllAttack_CutIn_CharacterManager : Component
{
    public void SetUp(OrvelBattleMain driver) { }
    public void PlayReady() { }
    public void PlayStart() { }
    public bool isPlaying() => false;
    /// <summary>
    /// True while isPlaying is false, so characters do not have to wait for this view before they
    /// move.
    /// </summary>
    public bool isCharaMoveOK() => true;
}
