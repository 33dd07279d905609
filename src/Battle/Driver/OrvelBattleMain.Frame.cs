using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The work of one frame, in its order: the block and the turn first, then the physics.</summary>
public abstract partial class OrvelBattleMain
{
    private const float SYNC_BUFFER_TIME = 0.5f;

    public double syncStartTime { get; private set; }

    /// <summary>In online play: when the structure came to rest, and the wait for what others still send.</summary>
    protected double stabledTime { get; set; }
    protected bool isWaitingForBufferDelay { get; set; }

    public bool isAutoMode { get; set; }

    public void SetSyncStartTime() => syncStartTime = Clock.Time;

    public double GetSyncTime(bool isBufferedTime) => Clock.Time - syncStartTime - (isBufferedTime ? SYNC_BUFFER_TIME : 0);

    public virtual bool isMulti_GameMainProcessRunnable() => true;

    /// <summary>For the players that the computer plays, and for those who share what they do.</summary>
    protected virtual void PlayAI() { }

    protected virtual void AutoFallOperate() { }

    protected virtual void Multi_ShareFallPos() { }

    public virtual void Multi_ShareFallPosStart() { }

    protected virtual void CheckResetFieldTimeOverUpdate(bool isGeneBeforeForce) { }

    /// <summary>A dropped block and the structure have come to rest.</summary>
    protected virtual void OrvelObjectsStabled() => fieldStatusManagerObj.DisturbHorizonLaser_ViewPause(true);

    protected override void OnFrame()
    {
        if (!IsMatchOpponentOrvel)
            OrvelBattleTouchManagerObj.ReadTouches();
        if (!initFinished || IsStartDirecting)
        {
            if (Input.BackWentDown)
                uiController.BackKeyFunc(noBattleMainReady: true);
            return;
        }
        if (Input.BackWentDown && uimanager.IsShowingQuestMessage())
            uimanager.SkipQuestMessage();
        uiController.UpdateBlockWarning();
        if (inGameMainQuakeControllerObj.QuakePosUpdate())
            CameraMoveObj.SetCameraPositionALL(mainCameraPositionBase);
        CheckResetFieldTimeOverUpdate(false);
        trickPlayControllerObj.CalcRollTrickPlay();
        if (Input.BackWentDown)
            uiController.BackKeyFunc(noBattleMainReady: false);
        FixedUpdateEx();
    }

    protected virtual void FixedUpdateEx()
    {
        if (IsStartDirecting || uimanager.isQuestStartMessagePlaying || CheckGameOverObj.isGameOver || isPausedByConnection)
            return;
        GameMainProcess();
        physicsSimulateController.GamePhisicsSimulate();
    }

    /// <summary>What shows round the block comes last: it has to stand where the block is by then.</summary>
    protected virtual void GameMainProcess()
    {
        if (!isMulti_GameMainProcessRunnable() || blockController.IsReCheckMove)
            return;
        AdvanceBlock();
        physicsSimulateController.ShadowUpdate(Clock.FrameTime);
        uiController.OpeGuideImageUpdate();
        uiController.BlockFallGuideUpdate();
    }

    private void AdvanceBlock()
    {
        if (IsStillFalling() || IsWaitingForOthers() || isPhysicsSim)
            return;
        if (blockController.IsGene)
            OperateHeldBlock();
        else if (!isContinuedTurn)
        {
            blockController.IsGene = true;
            Start(GenerateFallObject());
        }
        OrvelBattleTouchManagerObj.RefleshUIButtonDown();
    }

    /// <summary>Follows a dropped block until the structure is at rest, which makes way for the next turn.</summary>
    private bool IsStillFalling()
    {
        var wasFalling = blockController.isFall;
        physicsSimulateController.GameMainProcess_PhysicsCheckOnly();
        if (blockController.isFall)
        {
            OrvelBattleTouchManagerObj.RefleshUIButtonDown();
            return true;
        }
        blockController.MakeWay();
        if (wasFalling)
            OrvelObjectsStabled();
        return false;
    }

    private bool IsWaitingForOthers()
    {
        if (isWaitingForBufferDelay && Clock.Time >= stabledTime + SYNC_BUFFER_TIME)
            isWaitingForBufferDelay = false;
        return isWaitingForBufferDelay;
    }

    private void OperateHeldBlock()
    {
        if (blockController.IsBlockStableProcessing)
            return;
        OrvelBattleTouchManagerObj.FallBeforeOperate();
        AutoFallOperate();
        PlayAI();
        PlayAutoMode();
        Multi_ShareFallPos();
    }
}
