using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// The displays of a battle, and the way to everything else that the player sees besides blocks and fighters. The battle's
/// scene holds its parts.
/// </summary>
public partial class GameUIManager : Component
{
    private readonly WaveUIView _waves = null!;
    private readonly TimeViewManager _time = null!;
    private readonly TimeScaleButtonManager _speedButton = null!;
    private readonly AutoModeButtonManager _autoButton = null!;
    private readonly TotalDamageDisplayer _totalDamage = null!;
    private readonly SceneObject _lockedEffect = null!;
    private readonly SceneObject _bombLayer = null!;

    /// <summary>One for each category.</summary>
    private readonly List<ThemeBomb> _bombPrefabs = [];
    private readonly BeginnerSupportUI _support = null!;
    private readonly BeginnerSupportCutin _supportCutin = null!;
    private bool _areOthersIn = true;

    public OrvelBattleMain battleMain { get; set; } = null!;
    public EnemyDisturbEffectManager EnemyDisturbEffectManager { get; set; } = null!;
    public FieldStatusViewManager FieldStatusViewManagerObj { get; set; } = null!;
    public PlayerSkillEffectAnimManager PlayerSkillEffectAnimManager { get; set; } = null!;
    public SkillEffectToPlayerPositionManager SkillEffectToPlayerPositionManager { get; set; } = null!;
    public SkillEffectToEnemyPositionManager SkillEffectToEnemyPositionManager { get; set; } = null!;
    public EnemyAlertBg EnemyAlertBg { get; set; } = null!;

    /// <summary>Where bombs hang, from the oldest on.</summary>
    public List<SceneObject> ThemeBombPlaces { get; } = [];

    /// <summary>Seconds left of the turn, and those that the player has used in the battle.</summary>
    public float TurnTime { get; private set; }
    public float TurnTimeElapseTotal { get; private set; }

    protected SettingParameter.FromOutGameParamator Settings => battleMain.Settings;

    /// <summary>Loads what the battle's scene does not hold.</summary>
    public virtual async Task SceneSetAssetsLoad() =>
        battleMain.blockController.SpawnSetDatas_ForLoad =
            await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<OrvelObjectSpawnSetList>(DefinePaths.INGAME_UI_PREFABPATH(DefinePaths.INGAME_UI_PREFABNAME_SPAWNSETDATAS), Object);

    public void SceneSetAssetsLoadedSetup()
    {
        _speedButton.SetUp(battleMain);
        _autoButton.SetUp(battleMain);
        battleMain.BeginnerSupportManagerObj.SceneSetUIPrefab(_support);
        battleMain.BeginnerSupportManagerObj.CutinObject = _supportCutin;
        battleMain.SetQuestOpeningTextData();
        SetUpQuestStartMessage();
    }

    /// <summary>A lesson has no menu and goes at its own pace.</summary>
    public void SetUpViewForTutorial()
    {
        battleMain.OrvelBattleTouchManagerObj.menuOpenButton?.SetEnable(false);
        HideSoloButtons();
    }

    /// <summary>What is held there leaves and comes back with the header.</summary>
    protected SceneObject Header => _speedButton.Object.Parent!;

    protected void ShowPlayer(int seat, string name) => _waves.ShowPlayer(seat, name);

    protected void HideSoloButtons() => _speedButton.Object.IsOn = _autoButton.Object.IsOn = false;

    public void Init(bool isWaveDisplay)
    {
        SetTurnTimeReset();
        _trickPoints.Init(battleMain);
        _waves.Object.IsOn = isWaveDisplay;
        _speedButton.ResetView();
        _totalDamage.Initialize();
        _totalDamage.Object.IsOn = battleMain.uiController.IsShowTotalDamageIngame();
    }

    public ThemeBomb CreateThemeBomb(BombCategory category) => _bombPrefabs[(int)category].Copy(_bombLayer);

    public void UpdateWaveNum(int now, int max) => _waves.UpdateWaveUIView(now, max);

    /// <param name="turn">Completed turns.</param>
    public void UpdateTurnNum(int turn) => _waves.UpdateTurnText(turn + 1, battleMain.modelData.QuestData?.limit_turn ?? 0);

    public void SetTurnTime(float seconds) => TurnTime = seconds;

    public void SetContinueReset() => SetTurnTimeReset();

    /// <summary>The battle's time as the server takes it, in ten thousandths of a second.</summary>
    public int GetTurnTimeInt() => (int)MathF.Ceiling(TurnTimeElapseTotal * 10000);

    /// <summary>All blocks have been locked.</summary>
    public void RockBlockAllStartEffect()
    {
        _lockedEffect.IsOn = false;
        _lockedEffect.IsOn = true;
    }

    /// <summary>A button is held, or a cut-in fills the screen: a touch is not meant for the block.</summary>
    public virtual bool isTouchDisplayIgnoreStatus() =>
        isSkillCutinView() || battleMain.BeginnerSupportManagerObj.isUseButtonDown() || _speedButton.isButtonDown() || _autoButton.isButtonDown();

    public virtual void ButtonDownReflesh()
    {
        battleMain.BeginnerSupportManagerObj.UIObject?.UseButtonDownReflesh();
        _speedButton.UseButtonDownReflesh();
        _autoButton.UseButtonDownReflesh();
    }

    public bool isSkillCutinView() => battleMain.Skill_CutIn_CharacterManagerObj?.isWaitNextSequence() == true;

    /// <summary>While the battle plays by itself, its speed cannot be chosen.</summary>
    public void SetAutoModeEnableUI()
    {
        ButtonDownReflesh();
        _speedButton.SetEnable(!battleMain.isAutoMode);
        _autoButton.ResetView();
    }

    /// <summary>False when no stamps lie open; among people they do.</summary>
    public virtual bool CloseStamps() => false;

    /// <summary>Displays that come and go with the others, but not always.</summary>
    public virtual void ViewOnOff_Etc(bool on)
    {
        _announcements.IsOn = !on;
        if (on)
            _totalDamage.UpdateDamage(battleMain.TotalDamage);
        else
            ButtonDownReflesh();
        if (on == _areOthersIn)
            return; // Their clips begin at the other end, where they would flash up.
        _areOthersIn = on;
        battleMain.BeginnerSupportManagerObj.UIObject?.ViewOnOff(on);
        if (battleMain.uiController.IsShowTotalDamageIngame())
            _totalDamage.ViewOnOff(on, battleMain.initFinished);
    }

    protected override void OnFrame()
    {
        _damageTimeLeft -= Clock.FrameTime;
        if (battleMain.initFinished && PassedTime is > 0 and var seconds)
            PassTime(seconds);
    }

    /// <summary>What this frame adds to the battle's time.</summary>
    protected virtual float PassedTime => IsTimeRunning() ? Clock.FrameTime : 0;

    private void SetTurnTimeReset() => SetTurnTime(battleMain.GetResetTurnTime());

    /// <summary>Only the time counts in which the player handles a block, and none while he is taught how, or asked whether he gives up.</summary>
    private bool IsTimeRunning()
    {
        var blocks = battleMain.blockController;
        return (blocks.GeneOrvelObject != null || blocks.isFall)
            && battleMain is { isSettled: false, isTutorialTimeStop: false, isfastMode: false, IsStartDirecting: false }
            && !battleMain.OrvelBattleTouchManagerObj.IsInGameMenuOpen()
            && !(battleMain.isTutorial() && isDialogOpen)
            && TopDialog is not GiveupWindowManager;
    }

    /// <summary>When the turn's time is over, it begins anew.</summary>
    private void PassTime(float seconds)
    {
        TurnTimeElapseTotal += seconds;
        SetTurnTime(TurnTime - seconds);
        if (TurnTime <= 0)
            SetTurnTime(TurnTime + battleMain.GetResetTurnTime());
        _time.SetTimeText(TurnTimeElapseTotal);
    }
}
