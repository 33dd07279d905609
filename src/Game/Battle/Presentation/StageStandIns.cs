/*
 * Gives the battle the display, effect and camera types that it calls, many of them with empty
 * bodies, finished tasks or fixed answers. The rest keeps a battle running: callbacks of skill
 * effects are run, trick points credited, the start sequence completed, and the camera led along
 * the line. Results are written to the OrvelBattleMain that a type has been given, which must
 * therefore be set before such methods are called.
 */
#pragma warning disable CA1822
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Quiet stand-ins for cameras, displays and dialogs, until these have landed.</summary>
public sealed class GameUIManager : Component
{
    /// <summary>
    /// These two are null until somebody assigns them, while the four below are created together
    /// with this object.
    /// </summary>
    public EnemyDisturbEffectManager EnemyDisturbEffectManager { get; set; } = null!;
    public FieldStatusViewManager FieldStatusViewManagerObj { get; set; } = null!;
    public PlayerSkillEffectAnimManager PlayerSkillEffectAnimManager { get; } = new();
    public SkillEffectToPlayerPositionManager SkillEffectToPlayerPositionManager { get; } = new();
    public SkillEffectToEnemyPositionManager SkillEffectToEnemyPositionManager { get; } = new();
    public EnemyAlertBg EnemyAlertBg { get; } = new();
    public float TurnTime { get; private set; }
    public float TurnTimeElapseTotal { get; private set; }
    public bool isNeedQuestStartMessagePlay => false;
    public bool isQuestStartMessagePlaying => false;
    public bool isWinLoseOpened => false;
    public OrvelBattleMain battleMain { get; set; } = null!;

    /// <summary>Loads all parts of the display; fails when one of them is missing without which there is no battle.</summary>
    public async Task SceneSetAssetsLoad() => battleMain.blockController.SpawnSetDatas_ForLoad =
        await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<OrvelObjectSpawnSetList>(DefinePaths.INGAME_UI_PREFABPATH(DefinePaths.INGAME_UI_PREFABNAME_SPAWNSETDATAS), Object);

    public void SceneSetAssetsLoadedSetup() { }
    public void SetUpViewForTutorial() { }
    public void Init(bool isNotMatch) { }
    /// <summary>
    /// Only writes to the log and returns at once, so the caller has to end the loading itself.
    /// </summary>
    public void OpenLoadErrorDialog(string message) => Log.Error(message);
    public void RockBlockAllStartEffect() { }
    public void SetTutorialFocusSkill(bool isOn) { }
    public bool IsShowingQuestMessage() => false;
    public void SkipQuestMessage() { }
    public void SetUpQuestMessage(string text, int time) { }
    /// <summary>
    /// An already finished task lets an await go on without a pause.
    /// </summary>
    public Task ShowQuestMessage() => Task.CompletedTask;
    public Task ShowQuestStartMessage() => Task.CompletedTask;
    public void UpdateWaveNum(int now, int max) { }
    public void UpdateTurnNum(int turn) { }
    public void UpdateOrvelStatus() { }
    public void UpdateOrvelStatus_TrickPlayPointOnly() { }
    public bool isTouchDisplayIgnoreStatus() => false;
    public bool isSkillCutinView() => battleMain.playerActionController.Skill_CutIn_Character_AnimationPlayingCheck();
    public void CloseLose() { }
    public void SetContinueReset() { }
    /// <summary>
    /// Keeps four decimals in a whole number and cuts off the rest: 12.5 becomes 125000. Above
    /// about 214748 the product no longer fits an int.
    /// </summary>
    public int GetTurnTimeInt() => (int)(TurnTimeElapseTotal * 10000);
    public void EnemyTargetCursorViewOnOff(bool on) => battleMain.EnemysManagerObj.IsTargetCursorShown = on;
    public void OpenAttackText_OrvelHeight(int meter, bool isGoal) { }
    public void OpenAttackText_TrickPlayPoint(int points) { }
    public void CloseAttackText_TrickPlayPoint() { }
    public void ShowTotalDamageText(int damage) { }
    public void ShowTotalDamageText(MiniCharaSkelController.DamageData record) { }
    public void ShowHitDamageText(MiniCharaSkelController.DamageData record) { }
    public void OpenSkillDetail(PartyMemberCharaManager member) { }
    public void CloseDialog(string name) { }
    public void SetComboText(int combo) { }
    public void OpenTutorialDialog(string name) { }
    public void OpenTutorialNavi(string name) { }

    /// <summary>Credits the points and shows one banner for each trick.</summary>
    public void StartTrickPlayEffectAndCombo(List<int> effects, List<int> points, int trickActor, int nowPoint, int addPoint)
    {
        // The credit comes from addPoint alone, not from the list of points. It is added before
        // the update, so that the update can take it in.
        battleMain.trickPlayControllerObj.AddTrickPlayTotalPointForInner(trickActor, addPoint);
        battleMain.trickPlayControllerObj.TrickPlayTotalPointUpdateByInner();
    }
}

/// <summary>
/// Runs the given callback before the method returns, so what it shows or changes is done when the
/// caller goes on. The callback must be called exactly once: left out, its change would be lost,
/// and called twice, it would be applied twice.
/// </summary>
public sealed class PlayerSkillEffectAnimManager
{
    public void PlayRecoveryAnimation(Action show) => show();
    public void PlayRegenerateAnimation(Action show) => show();
    public void PlayCdtnReoveryAnimation(Action show) => show();
    public void PlayPlayerBuffSingleAnimation(IReadOnlyList<int> members, Action show) => show();
    public void PlayPlayerBuffAllAnimation(Action show) => show();
    public void PlayPlayerRegenerateBuffAllAnimation(Action show) => show();
    public void PlayEnemyDebuffSingleAnimation(int enemy, Action show) => show();
    public void PlayEnemyDebuffAllAnimation(Action show) => show();
    public void PlayBlockAttributeLock(int attribute, int turns, FieldStatusManager.FieldStatus status) { }
    public void PlayBlockChangeCommon(Action change) => change();
    public void EnableDelayedBlackBG_End() { }
    /// <summary>
    /// The yield break makes this an iterator that ends at its first step, so a coroutine waiting
    /// for it is not held up.
    /// </summary>
    public IEnumerator WaitForBlackBG_End() { yield break; }
}

public sealed class SkillEffectToPlayerPositionManager
{
    public enum SkillType
    {
        /// <summary>
        /// Numbered by position, from poison as 0 to theme_bomb_character as 17; a name put in
        /// between shifts the numbers after it.
        /// </summary>
        poison, sleep, ban, ban_all, buff_all, debuff_all, recovery_all, cdtn_recovery_all, cursed, paralyzed, frightened, nihility, confused, feeble,
        skillrecovery_all, electric, bleeding, theme_bomb_character,
    }

    public void PlaySkillEffect(SkillType type) { }
    public void PlayEnemyAttackEffect(int attackType) { }
}

/// <summary>
/// Its SkillType is a type apart from the one in SkillEffectToPlayerPositionManager, so the values
/// cannot be mixed, even where the numbers agree.
/// </summary>
public sealed class SkillEffectToEnemyPositionManager
{
    public enum SkillType
    {
        poison_active, sleep_active, ban_active, debuff_all_active, recovery_all_active, cdtn_recovery_all_active, skill_buff_all_active,
    }

    public void PlaySkillEffect(SkillType type) { }
}

public static class AttackDamageText
{
    /// <summary>
    /// Plain ints, like the text type that PlayerDamageTextEffect.PlayStart takes, so the compiler
    /// does not catch a number outside 0 to 4.
    /// </summary>
    public const int DAMAGETYPE_NORMAL = 0, DAMAGETYPE_RESIST = 1, DAMAGETYPE_WEAK = 2, DAMAGETYPE_RECOVERY = 3, DAMAGETYPE_FINISHATTACK = 4;
}

public sealed class PlayerDamageEffect : Component
{
    public void PlayStart(int damage, float waitTime) { }
}

public sealed class PlayerDamageTextEffect : Component
{
    public void PlayStart(int damage, float waitTime, int attackDamageTextType) { }
}

/// <summary>The icons of what helps and harms somebody.</summary>
public sealed class BuffIconViewManager : Component
{
    /// <summary>
    /// Positions in an icon list, from 0 to 27. BUFFICON_NUM_NONE is -1 and no valid index, so it
    /// has to be ruled out before a list is accessed.
    /// </summary>
    public const int BUFFICON_NUM_NONE = -1, BUFFICON_NUM_ATK_Up = 0, BUFFICON_NUM_TAKEN_DMG_Down = 1, BUFFICON_NUM_HP_Heal_Up = 2, BUFFICON_NUM_TP_Up = 3;
    public const int BUFFICON_NUM_TA_Up = 4, BUFFICON_NUM_ATK_Down = 5, BUFFICON_NUM_TAKEN_DMG_Up = 6, BUFFICON_NUM_HP_Heal_Down = 7;
    public const int BUFFICON_NUM_BADSTATUS_Stun = 8, BUFFICON_NUM_BADSTATUS_Curse = 9, BUFFICON_NUM_BADSTATUS_Fear = 10, BUFFICON_NUM_BADSTATUS_Oblivion = 11;
    public const int BUFFICON_NUM_BADSTATUS_Palalysis = 12, BUFFICON_NUM_BADSTATUS_Poison = 13, BUFFICON_NUM_BADSTATUS_Sealed = 14, BUFFICON_NUM_BADSTATUS_Sick = 15;
    public const int BUFFICON_NUM_BADSTATUS_Silence = 16, BUFFICON_NUM_BADSTATUS_Sleep = 17, BUFFICON_NUM_SpecialATK_DMG_Up = 18, BUFFICON_NUM_DMG_Up = 19;
    public const int BUFFICON_NUM_DMG_Down = 20, BUFFICON_NUM_TA_Down = 21, BUFFICON_NUM_BADSTATUS_Void = 22, BUFFICON_NUM_BADSTATUS_Confusion = 23;
    public const int BUFFICON_NUM_BADSTATUS_Weakness = 24, BUFFICON_NUM_BADSTATUS_Bleeding = 25, BUFFICON_NUM_BADSTATUS_Electric = 26, BUFFICON_NUM_HP_REGENERATE = 27;
    /// <summary>
    /// One past the last position, and so the length of a list. It has to grow with each new icon,
    /// together with ICONNAMELIST.
    /// </summary>
    public const int BUFFICON_NUM_MAX = 28;

    /// <summary>
    /// Holds 28 names, as many as BUFFICON_NUM_MAX, and their order must stay that of the
    /// constants. D4 pads to four digits: position 14 holds 8 and gives cmn_skill_icon_0008.
    /// </summary>
    public static readonly string[] ICONNAMELIST =
    [
        .. new[] { 55, 45, 43, 107, 75, 50, 48, 44, 122, 70, 116, 120, 94, 14, 8, 114, 118, 12, 5, 37, 104, 124, 140, 142, 144, 180, 182, 185 }
            .Select(static x => $"cmn_skill_icon_{x:D4}"),
    ];

    public static void BuffIconViewListAllOff(List<bool> icons)
    {
        // Refills the caller's own list, so whoever else holds it sees the change. Emptying it
        // first makes the length 28 whatever it was before, and a new bool array is all false.
        icons.Clear();
        icons.AddRange(new bool[BUFFICON_NUM_MAX]);
    }

    public void Show(List<bool> icons) { }
}

public sealed class EnemyAlertBg
{
    public void Play(Action chargeFinish, Action screenShake) { }
    public Task WaitWhileAnimationAsync() => Task.CompletedTask;
}

public sealed class EnemyChargeCancelBar : Component
{
    /// <summary>
    /// Null, so callers must check for it before they ask for a countdown.
    /// </summary>
    public EnemyChargeCountDown? ChargeCountDown => null;
}

/// <summary>
/// Both tasks are finished from the start and none of the callbacks is called, unlike in
/// PlayerSkillEffectAnimManager.
/// </summary>
public sealed class EnemyChargeCountDown
{
    public Task ShowBreak(Action onChargeBreak, Action? onBgStart, Action? onBgEnd) => Task.CompletedTask;
    public Task ShowCountDownAsync(int number, Action? onBgStart, Action? onBgEnd) => Task.CompletedTask;
}

/// <summary>
/// Passes the choices made in the display on to the battle. SetBattleMain must come before the
/// other calls that touch _battle, which is null until then.
/// </summary>
public sealed class OrvelBattleUiController
{
    private OrvelBattleMain _battle = null!;

    public bool isDaialogOpen => false;
    public bool isWinUIView => false;

    public void SetBattleMain(OrvelBattleMain driver) => _battle = driver;
    public void Init() { }
    public void InitAutoMode() => SetAutoMode(SettingParameter.FromOutGameParamator.isAutoModeInitSetting);
    public void SetAutoMode(bool on) => _battle.isAutoMode = on;
    /// <summary>
    /// Off gives a scale of 1; on gives 3 in auto mode and fasttimeScale_after otherwise. The mode
    /// is read at the moment of the call, and SetAutoMode does not call this again, so the order of
    /// the two matters.
    /// </summary>
    public void SetFastMode(bool on) => _battle.SetTimeScale(on, on ? _battle.isAutoMode ? 3 : _battle.fasttimeScale_after : 1);
    public bool IsShowTotalDamageIngame() => false;
    public void SetEnableMenuButton(bool on) { }
    public bool isLoseUIView() => false;
    public bool isTouchDisplayIgnoreStatus() => false;
    public void UIButtonDownReflesh() { }
    public void OnTargetButtonByEnemyManager(int manageNum) => _battle.targetedEnemy = manageNum;
    public void OpenWinAfterBoss() { }
    /// <summary>
    /// The value -1 stands for no target; OnTargetButtonByEnemyManager puts an enemy's number in
    /// its place.
    /// </summary>
    public void ResetTargetedEnemy() => _battle.targetedEnemy = -1;
    public void OpeGuideImageUpdate() { }
    public void BlockFallGuideUpdate() { }
    public void UpdateBlockWarning() { }
    /// <summary>
    /// Win, loss and game over alike only mark the battle as settled; which of them it was is not
    /// recorded here.
    /// </summary>
    public void SetWin() => _battle.SetSettled(true);
    public void SetLose() => _battle.SetSettled(true);
    public void SetGameOver() => _battle.SetSettled(true);
    public void UpdateBuffIconAllByFieldStatusUpdate() { }
    public void RotBanViewStart() { }
    public void DisplayUIOnField(bool on) { }
    public void DisplayUIMain(bool on) { }
    public void BackKeyFunc(bool noBattleMainReady) { }
}

public sealed class InGameStartManager : Component
{
    public OrvelBattleMain m_BattleObj { get; set; } = null!;

    public void SetUpMiniCharas(PartyMembersManager party) { }
    public void UpdateWaveProgressNum(int now, int max) { }

    /// <summary>
    /// The body runs when the coroutine is stepped and not when the method is called, so
    /// initFinished stays as it was until then.
    /// </summary>
    public IEnumerator SetStartDirecting(bool isWaveDisplay, bool isMatchMode)
    {
        m_BattleObj.initFinished = true;
        yield break;
    }

    /// <summary>
    /// Brings the enemies onto the field and then ends the start phase. IsStartDirecting is cleared
    /// last, so the phase lasts until a boss has finished its entrance.
    /// </summary>
    public IEnumerator StartDirectingASync()
    {
        var enemies = m_BattleObj.EnemysManagerObj;
        // Waits a frame at a time, since the kind of wave and the positions are asked of enemies
        // that must be loaded.
        while (!enemies.isEnemysLoaded)
            yield return null;
        if (enemies.isBossWave())
            enemies.FirstWaveStartBossAppear();
        else
            enemies.InitUpdatePosition(true);
        // Passes at once when no entrance is playing, as in a wave without a boss.
        while (enemies.isFirstWaveStartBossAppearPlaying)
            yield return null;
        m_BattleObj.IsStartDirecting = false;
    }

    public IEnumerator StartWaveProgressAnimation(int now, int max, NextBlockManager nextBlock) { yield break; }
}

public sealed class UISwitchController : Component
{
    public void SetBattleMain(OrvelBattleMain driver) { }
}

public sealed class InGameMenuManager : Component
{
    public bool isOpen => false;
    public bool isButtonDownIgnore => false;
    public void OpenWindow() { }
    public void BackKey() { }
    public void OnButtonRetry() { }
}

public sealed class BG2DsManager : Component
{
    public void Init(OrvelBattleMain battleMain) { }
    public void BGEffectHidden(bool isHidden) { }
}

public sealed class BlackBG_CanvasUIBackManager : Component
{
    public void PlayAnimation() { }
    public void SetSkillEndImage() { }
}

/// <summary>
/// Moves and sizes the main camera for the battle. Size and position should be set through the two
/// ALL methods, which keep the battle's stored values in step with the camera.
/// </summary>
public sealed class CameraMoveManager : Component
{
    public enum ZOOM_STATE
    {
        NONE,
    }

    /// <summary>
    /// The camera size that distances are measured against; 0 means that it has not been taken yet.
    /// </summary>
    private float _firstSize;

    public OrvelBattleMain _battlemainobj { get; set; } = null!;
    public CameraEffectManager m_EffectCameraMng { get; set; } = null!;
    public ZOOM_STATE ZoomState => ZOOM_STATE.NONE;
    public bool IsLineMove { get; set; }
    public bool IsFocusCenterProcess { get; set; }
    public bool IsMainCameraCorrection { get; set; }
    public bool IsPlayingCameraEffect => false;
    public float EffectCamSizeBeforeFocus { get; set; }
    public Vector2 m_EffectCamPosBeforeFocus { get; set; }

    public float GetNextLineHeight(float cameraSize)
    {
        // Taken at the first call and then kept, so the size at that moment decides the later
        // results.
        if (_firstSize == 0)
            _firstSize = _battlemainobj.MainCameraSize;
        // The distance below the line grows with the camera size. With a line at 20, a first
        // distance of 4 and a first size of 5, a size of 10 gives 20 - 4 * 10 / 5 = 12.
        return _battlemainobj.LineManagerObj.MovePos.WorldPosition.Y - _battlemainobj.LineManagerObj.DistanceLineToCameraFirst * cameraSize / _firstSize;
    }

    public void SetCameraSizeALL(float size) => _battlemainobj.SettedMainCameraSize = _battlemainobj.mainCamera.Size = size;

    public void SetCameraPositionALL(Vector2 position)
    {
        // The base is stored without the quake, which is added only to the camera's own position.
        // Otherwise each call that starts from the base would add the shaking once more.
        _battlemainobj.mainCameraPositionBase = position;
        _battlemainobj.mainCamera.Object.WorldPosition = position + _battlemainobj.inGameMainQuakeControllerObj.cameraQuakePostion;
    }

    public void SetCanvasOriginalRenderMode(Canvas uiCanvas, Canvas uiBackCanvas, EnemysManager enemies) { }
    public void CameraShakeOnBlock() { }
    public void CameraAnimeSetting(OrvelBattleMain battle, MiniCharaSkelForEffect body, EnemyForEffect target) { }
    public void NormalAttackCameraAnimeStart() { }
    public void EndAttackCameraAnime() { }
    public void StartSPAttackCameraShakeAnime(string clip) { }
    public void StartSPAttackCameraAnime2() { }
    public void FocusCenter(Vector2 top, EnemyManager enemy, float seconds) { }
    public void CameraShake(Canvas uiCanvas, Canvas uiBackCanvas, EnemysManager enemies) { }

    public void MoveToAttackLineAsyncStart(float enemyRunAwayDelay)
    {
        // Follow holds isCameraMove while it runs, so a call in the meantime starts no second one
        // that would move the camera too.
        if (!_battlemainobj.isCameraMove)
            Start(Follow());
    }

    /// <summary>
    /// Updates the camera once a frame until it comes to rest or IsLineMove is cleared from
    /// outside.
    /// </summary>
    private IEnumerator Follow()
    {
        _battlemainobj.isCameraMove = IsLineMove = true;
        // Starts the sums of the camera update afresh, before the first update uses them.
        _battlemainobj.Init_MainCameraTransformUpdate_SumParam();
        while (IsLineMove)
        {
            // Taken before the update and compared a frame later, so any change in between counts
            // as movement. A size going from 5 to 5.2 keeps the loop running; position and size
            // both unchanged end it.
            var before = (_battlemainobj.mainCameraPositionBase, _battlemainobj.mainCamera.Size);
            _battlemainobj.MainCameraTransformUpdate(OrvelBattleMain.CAMERASIZESUM_HOSEI_WAIT);
            yield return null;
            if (before == (_battlemainobj.mainCameraPositionBase, _battlemainobj.mainCamera.Size))
                break;
        }
        // Reached by both ways out of the loop; if isCameraMove stayed set,
        // MoveToAttackLineAsyncStart would start nothing any more.
        _battlemainobj.isCameraMove = IsLineMove = false;
    }
}

public sealed class CameraEffectManager : Component
{
    /// <summary>
    /// Null, so callers need a check before they use the background.
    /// </summary>
    public BlackBG_Manager? EnemyBackBG => null;
    public void SetBattleMain(OrvelBattleMain driver) { }
    /// <summary>
    /// Hands out this component's own object, so moving the result moves the manager's object
    /// itself.
    /// </summary>
    public SceneObject GetCameraMovePositionObject() => Object;
    /// <summary>
    /// True from the start, so a loop that waits for the party ends at its first check.
    /// </summary>
    public bool PartyMembersIN_Finish() => true;
    public void ActiveStart_EnemyRunAwayStreamObj() { }
    public void BlackBG_SupportEffectStart() { }
    public void AttackAnimation_UI_OUT() { }
    public void SPBlackBG_Start() { }
    public void SetActive_Red_BGImage(bool on) { }
    public void CameraHitShakeOnly(string clip) { }
}

public sealed class BlackBG_Manager : Component
{
    public ClipPlayer? BaseAnimation => null;
}
