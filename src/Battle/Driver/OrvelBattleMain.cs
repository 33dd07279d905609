/*
 * Builds the parts of a battle, ties them to this driver and takes it from creation to its end.
 * OnCreated takes over the settings; OnFirstFrame makes and connects the controllers, then starts
 * the loading and hands it Init. Init sets up blocks, camera, field, fighters and displays in that
 * order and starts StartGameWhenReady, which a derived driver fills in. OnDestroyed stops the
 * sounds and unloads the assets.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame.Ability;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// Drives one battle: it owns the controllers, steps everything once a frame and runs the turn. Each kind of battle
/// has a driver of its own, which overrides what goes another way there.
/// </summary>
public abstract partial class OrvelBattleMain : Component
{
    /// <summary>
    /// Turns whole numbers of the stage data into scene units: a base_height of 25 puts the ground
    /// at 2.5.
    /// </summary>
    public const float STAGEDATA_TOFLOAT_FACTOR = 0.1f;

    /// <summary>
    /// The last state told, so that a repeated call changes nothing.
    /// </summary>
    private bool _isBackground;

    /// <summary>
    /// The managers exist by now, as property initialisers run before this body, but the
    /// controllers made in SetController are still null.
    /// </summary>
    protected OrvelBattleMain()
    {
        FieldStatusLogicManager.Init(this);
        CharaSkillLogicManager.Init(this);
        EnemyGimmickLogicManager.Init(this);
        AbilityLogicManager.Init(this);
    }

    /// <summary>What whoever opened the battle has given it, and then what it has brought.</summary>
    public SettingParameter.FromOutGameParamator Settings { get; set; } = null!;

    /// <summary>
    /// This and the next four are null until SetController has run on the first frame. A derived
    /// driver may set its own kinds.
    /// </summary>
    public OrvelBattleBlockController blockController { get; protected set; } = null!;
    public OrvelBattlePlayerActionController playerActionController { get; protected set; } = null!;
    public OrvelBattleEnemyActionController enemyActionController { get; protected set; } = null!;
    public OrvelBattlePhysicsSimulateController physicsSimulateController { get; protected set; } = null!;
    public OrvelBattleUiController uiController { get; protected set; } = null!;
    /// <summary>
    /// Made with the driver, but it learns of it only in ConnectControllers, which must come before
    /// DataLoading.
    /// </summary>
    public OrvelBattleDataLoadController dataLoadController { get; } = new();

    public BattleLogicFieldStatusManager FieldStatusLogicManager { get; } = new();
    public BattleLogciCharaSkillManager CharaSkillLogicManager { get; } = new();
    public BattleLogicEnemyGimmickManager EnemyGimmickLogicManager { get; } = new();
    public BattleLogciAbilityManager AbilityLogicManager { get; } = new();

    public OrvelBattleModel modelData { get; } = new();
    public TrickPlayController trickPlayControllerObj { get; } = new();
    public BeginnerSupportManager BeginnerSupportManagerObj { get; } = new();
    public InGameTutorialManager InGameTutorialManagerObj { get; } = new();
    public InGameMainQuakeController inGameMainQuakeControllerObj { get; } = new();

    /// <summary>Who fights in a place of the party; nobody where it is empty.</summary>
    public virtual CharaDataPool? FindMember(int place) => CharaDataUtil.Find(Settings, place);

    /// <summary>Ends what would outlive the scene: speed, music and sounds.</summary>
    public void FinishedScene()
    {
        FinishInGameTimeScale();
        // Without an audio manager this is passed over, and the sounds are still unloaded.
        AudioManager.InstanceOrNone?.StopBGM(0.5f);
        dataLoadController.UnloadSound();
    }

    /// <summary>False when nothing has changed.</summary>
    public virtual bool ChangeBackgroundStatus(bool isBackground)
    {
        if (_isBackground == isBackground)
            return false;
        // Only a solo game resumes the touches, and only on the way back from the background.
        if (!isBackground && isSoloGame)
            OrvelBattleTouchManagerObj.ResumeBackGround();
        _isBackground = isBackground;
        return true;
    }

    protected override void OnCreated() => Settings = SettingParameter.HandedOver;

    protected override void OnFirstFrame()
    {
        MineActorNumber = new ActorNumber(1, 1);
        // Must come before the loading, since Init uses the controllers made here.
        SetController();
        Start(dataLoadController.DataLoading(Init));
    }

    protected override void OnPaused(bool paused) => ChangeBackgroundStatus(paused);

    protected override void OnDestroyed()
    {
        FinishedScene();
        dataLoadController.UnloadAssetInGame();
    }

    /// <summary>
    /// An override that makes other controllers has to call ConnectControllers itself, or they do
    /// not know their driver.
    /// </summary>
    protected virtual void SetController()
    {
        blockController = new OrvelBattleBlockController();
        playerActionController = new OrvelBattlePlayerActionController();
        enemyActionController = new OrvelBattleEnemyActionController();
        physicsSimulateController = new OrvelBattlePhysicsSimulateController();
        uiController = new OrvelBattleUiController();
        ConnectControllers();
    }

    protected void ConnectControllers()
    {
        blockController.SetBattleMain(this);
        blockController.SetFallPosController();
        playerActionController.SetBattleMain(this);
        enemyActionController.SetBattleMain(this);
        physicsSimulateController.SetBattleMain(this);
        uiController.SetBattleMain(this);
        dataLoadController.SetBattleMain(this);
    }

    /// <summary>Otherwise the battle lifts the curtain itself.</summary>
    protected virtual bool BeginsWhenLoaded => true;

    /// <summary>Everything is loaded: sets the battle up, then waits for the start direction.</summary>
    protected virtual void Init()
    {
        // Only the driver registered as the scene's main one lifts the curtain, and only if
        // BeginsWhenLoaded allows it.
        IsOwnBattle = DefineNetwork.IngameMainSceneObj == this;
        if (IsOwnBattle && BeginsWhenLoaded)
            LiftCurtain();
        blockController.Init(modelData, STAGEDATA_TOFLOAT_FACTOR, GetFallNeedMoveY(), uimanager.RockBlockAllStartEffect);
        InitTimeScale();
        uiController.InitAutoMode();
        physicsSimulateController.ResetGravity();
        InitCamera();
        InitField();
        InitFighters();
        baseGroundManager.Init(this);
        LineManagerObj.Init(this);
        // Read after blockController.Init, which is given the fall height.
        MainCameraSizeUp_CompareTop = blockController.GetFallPosY();
        trickPlayControllerObj.SetBattleMain(this);
        uimanager.Init(!isMatchMode);
        fieldStatusManagerObj.Setup(this);
        EnemyDisturbNameViewsManagerObj.Setup();
        playerActionController.AllAttack_CutIn_Character_SetUp();
        // Not waited for: Init returns while the start is still going on.
        Start(StartGameWhenReady());
    }

    protected virtual IEnumerator StartGameWhenReady()
    {
        // Lets one frame pass and starts nothing; the solo driver waits for the voices here and
        // then plays the start direction.
        yield return null;
    }

    protected static void LiftCurtain()
    {
        FadeManager.InstanceOrNone?.WhiteSetFader();
        // EndLoading is called only while a loading display is active.
        if (FadeManager.InstanceOrNone is { IsActive_Loading: true } fades)
            fades.EndLoading();
    }

    private void InitField()
    {
        // Keeps the ground's X and sets its Y from the stage data, which must be loaded by now.
        baseGroundManager.Object.WorldPosition = new(baseGroundManager.Object.WorldPosition.X, modelData.StageData!.base_height * STAGEDATA_TOFLOAT_FACTOR);
        CheckGameOverObj.isGameOver = false;
        isSettled = false;
        // Taken after the ground has been moved, as it is the lower bound that the camera size is
        // compared with.
        MainCameraSizeUp_CompareButtom = baseGroundManager.Object.WorldPosition.Y;
        orvelObjectLogManager.ResetLog();
    }

    private void InitFighters()
    {
        blockController.MakeSpawnObjectTable(isSeedSet: false, 0, InGameTutorialManagerObj.isTutorialStep_Battle2Start());
        EnemysManagerObj.Init(this);
        // The wave numbers are read only after EnemysManagerObj.Init; the first wave itself comes
        // last, when the displays are filled.
        uimanager.UpdateWaveNum(EnemysManagerObj.NowWaveCount(), EnemysManagerObj.wavecountmax);
        uimanager.UpdateTurnNum(TurnCount);
        GameStartObj.UpdateWaveProgressNum(EnemysManagerObj.NowWaveCount(), EnemysManagerObj.wavecountmax);
        EnemysManagerObj.InitFirstWaveEnemy();
    }
}
