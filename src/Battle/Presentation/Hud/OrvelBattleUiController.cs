using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The battle's way to its displays: outcome, speed, aim, and what shows while the player holds a block.</summary>
public partial class OrvelBattleUiController
{
    private const float FASTMODE_SOLOGAME_AUTOMODE_FAST = 3;

    protected OrvelBattleMain battleMain { get; private set; } = null!;

    /// <summary>Displays that come and go with an attack.</summary>
    public event Action<bool>? OnViewOnOffEtcEvent;

    public bool isWinUIView => uiManager.isWinUIView;

    public bool isDaialogOpen => uiManager.isDialogOpen;

    private GameUIManager uiManager => battleMain.uimanager;

    private OrvelBattleBlockController Blocks => battleMain.blockController;

    public void SetBattleMain(OrvelBattleMain driver) => battleMain = driver;

    /// <summary>A retry goes on as the battle before it was played.</summary>
    public void InitAutoMode()
    {
        SetAutoMode(battleMain.Settings.isAutoModeInitSetting);
    }

    public void SetAutoMode(bool on)
    {
        battleMain.isAutoMode = on;
        uiManager.SetAutoModeEnableUI();
    }

    /// <summary>What runs by itself runs at the speed that the player has chosen, until the battle is decided.</summary>
    public void SetFastMode(bool on)
    {
        on &= !battleMain.isSettled;
        if (!battleMain.IsMatchOpponentOrvel && battleMain.isfastMode != on)
            battleMain.SetTimeScale(on, !on ? 1 : battleMain.isAutoMode ? FASTMODE_SOLOGAME_AUTOMODE_FAST : battleMain.fasttimeScale_after);
    }

    public bool IsShowTotalDamageIngame() =>
        !battleMain.isTutorial() && battleMain.IsSoloOrCoop && battleMain.modelData.QuestData is { total_damage_display_flag: > 0 };

    public virtual void SetEnableMenuButton(bool on)
    {
        if (!battleMain.isTutorial() && !battleMain.IsMatchOpponentOrvel)
            battleMain.OrvelBattleTouchManagerObj.menuOpenButton?.SetEnable(on);
    }

    public virtual bool isLoseUIView() => uiManager.isLoseUIView || uiManager.isGameOverUIView || uiManager.isDialogOpen;

    /// <summary>A touch is not meant for the block.</summary>
    public bool isTouchDisplayIgnoreStatus() =>
        isWinUIView || isLoseUIView() || battleMain.isSettled
        || battleMain.PartyMembersManagerObj.isSkillButtonDown() || battleMain.EnemysManagerObj.isTargetButtonDown()
        || uiManager.isTouchDisplayIgnoreStatus()
        || battleMain.playerActionController.isSkillPlaying || battleMain.BeginnerSupportManagerObj.isCutinEffectPlaying();

    public void UIButtonDownReflesh() => uiManager.ButtonDownReflesh();

    public void ResetTargetedEnemy() => battleMain.targetedEnemy = -1;

    /// <summary>Aims at an enemy, or at nobody when it was the aim already.</summary>
    public void OnTargetButtonByEnemyManager(int manageNum)
    {
        battleMain.OrvelBattleTouchManagerObj.isNeedMainButtonRefresh = true;
        if (battleMain.isAutoMode || battleMain.InGameTutorialManagerObj.isTutorialStep_Battle1()
            || battleMain.playerActionController.isPlayerAttackAction || battleMain.isWaveChangeView())
            return;
        if (manageNum == battleMain.targetedEnemy)
            ResetTargetedEnemy();
        else if (battleMain.EnemysManagerObj.GetEnemyByManageNum(manageNum) is { } enemy && !enemy.isHP0())
        {
            battleMain.targetedEnemy = manageNum;
            battleMain.PlaySEMain("se_target_aim");
        }
    }

    /// <summary>Shows the icons of everybody again, once the effects have been seen.</summary>
    public void UpdateBuffIconAllByFieldStatusUpdate()
    {
        if (battleMain.isMatchMode || !battleMain.EnemysManagerObj.IsDefeatLastWave())
            battleMain.Start(UpdateIcons());
    }

    public void ViewOnOff_Etc(bool on)
    {
        uiManager.ViewOnOff_Etc(on);
        battleMain.fieldStatusManagerObj.ViewAll_InBattlePause(!on);
        OnViewOnOffEtcEvent?.Invoke(on);
    }

    public void DisplayUIOnField(bool on) => battleMain.LineManagerObj.Object.IsOn = battleMain.guideManager.Object.IsOn = on;

    /// <summary>What is hidden goes on: a show that was cut short would lie there afterwards, and one that is over would come again.</summary>
    public void DisplayUIMain(bool on)
    {
        foreach (var group in (Group[])[battleMain.UICanvas.Get<Group>()!, battleMain.UIBackCanvas.Get<Group>()!])
            (group.Alpha, group.IsTouchable) = (on ? 1 : 0, on);
        battleMain.PartyMembersManagerObj.Object.Scale = on ? Vector2.One : Vector2.Zero;
        battleMain.BeginnerSupportManagerObj.SetVisibleUI(on);
    }

    /// <summary>A page or a message of a lesson has been read.</summary>
    public void OnCloseTutorialDialog() => battleMain.InGameTutorialManagerObj.CheckTutorialDialogClose();

    private IEnumerator UpdateIcons()
    {
        while (battleMain.isWaitingForBuffIconUpdate)
            yield return null;
        battleMain.PartyMembersManagerObj.UpdateBuffIconViewAll();
        battleMain.EnemysManagerObj.UpdateBuffIconViewAll();
    }
}
