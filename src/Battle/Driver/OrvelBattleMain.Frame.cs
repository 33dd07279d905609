using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The work of one frame, in its order: the block and the turn first, then the physics.</summary>
public abstract partial class OrvelBattleMain
{
    public bool isAutoMode { get; set; }

    /// <summary>For the players that the computer plays, and for those who share what they do.</summary>
    protected virtual void PlayAI() { }

    protected virtual void AutoFallOperate() { }

    public virtual void Multi_ShareFallPosStart() { }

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
        trickPlayControllerObj.CalcRollTrickPlay();
        if (Input.BackWentDown)
            uiController.BackKeyFunc(noBattleMainReady: false);
        FixedUpdateEx();
    }

    protected void FixedUpdateEx()
    {
        if (IsStartDirecting || uimanager.isQuestStartMessagePlaying || CheckGameOverObj.isGameOver || isPausedByConnection)
            return;
        GameMainProcess();
        physicsSimulateController.GamePhisicsSimulate();
    }

    /// <summary>What shows round the block comes last: it has to stand where the block is by then.</summary>
    protected void GameMainProcess()
    {
        if (blockController.IsReCheckMove)
            return;
        AdvanceBlock();
        physicsSimulateController.ShadowUpdate();
        uiController.OpeGuideImageUpdate();
        uiController.BlockFallGuideUpdate();
    }

    private void AdvanceBlock()
    {
        if (IsStillFalling())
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

    private void OperateHeldBlock()
    {
        if (blockController.IsBlockStableProcessing)
            return;
        OrvelBattleTouchManagerObj.FallBeforeOperate();
        AutoFallOperate();
        PlayAI();
        PlayAutoMode();
    }
}
