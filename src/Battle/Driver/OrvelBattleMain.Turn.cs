/*
 * Runs one turn as a routine. GenerateFallObject settles the structure, checks the lines, goes
 * through a fixed list of steps and at last arms the next block. The steps share _isTurnOver: once
 * one of them sets it, the steps after it and the next block are left out. IsBlockStableProcessing
 * is raised at the start and lowered only in HandOut, so it spans a run that reaches its end. Most
 * waits ask a flag of another object once a frame.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// The turn: everything between a block at rest and the next one in the player's hand. Each step is a routine of its own,
/// so that an error in one of them is told and the turn goes on with the next.
/// </summary>
public abstract partial class OrvelBattleMain
{
    private const string NEXT_BLOCK_IN_ANIM_NAME = "UI_NextBlock_In";

    /// <summary>
    /// Cleared at the start of a run, set by CheckHp after a continue or by EndTurn at the turn
    /// limit, and read after each step.
    /// </summary>
    private bool _isTurnOver;

    /// <summary>One run. The first one of a battle, and the one after a continue, only hand out a block.</summary>
    protected IEnumerator GenerateFallObject()
    {
        _isTurnOver = false;
        blockController.IsBlockStableProcessing = true;
        yield return Start(Settle());
        if (uimanager.isNeedQuestStartMessagePlay)
        {
            yield return Wait.While(() => isTutorialTimeStop);
            yield return Start(AsRoutine(uimanager.ShowQuestStartMessage));
        }
        yield return Start(CheckLines());
        // ArmNextBlock sets the actor number to TURNACTORNUM_SOLO, so a battle's first run takes
        // this short way and the next takes the full list, unless isFieldResetTurn holds. The
        // short way logs the positions but leaves TurnCount alone.
        if (isFieldResetTurn || TurnActorNetworkNumber == TURNACTORNUM_NOT_INIT)
            orvelObjectLogManager.AddSavePositionLog(this, isSoloMode: true);
        else
            foreach (var step in (Func<IEnumerator>[])[UpdateField, PlayTricks, AttackByParty, ReleaseDisturbances, ActBeforeEnemies, AttackByEnemies, EndTurn, CountTurn])
            {
                yield return Start(step());
                // Leaves before ArmNextBlock too, so a run cut short here hands out no block and
                // lowers no flag.
                if (_isTurnOver)
                    yield break;
            }
        yield return Start(ArmNextBlock());
    }

    /// <summary>The structure is at rest: it becomes solid, and its height is taken.</summary>
    public void OnBlockStableEvent()
    {
        physicsSimulateController.ReCheckRigidMoveEnd();
        blockController.LastSpawnOrvelObject?.ShowRest();
        // When no turn is being counted, the battle has only begun: the abilities of the start are
        // checked and the player may act at once. The height is taken in both cases.
        if (isTurnUpdate())
            InGameTutorialManagerObj.CheckBattleTurnNext();
        else
        {
            playerActionController.AbilityActivateCheck_BattleStart();
            InGameTutorialManagerObj.CheckBattleStart();
            CurrentPhase = DefineEtc.PhaseType.PlayerOperatable;
        }
        UpdateStableOrvelMax();
    }

    public void UpdateStableOrvelMax()
    {
        // Background and disturbing blocks do not count. With no other block there is no top, and
        // the height falls back to that of zero metres while the maximum stays. Tops of 4, 6 and 5
        // in turn leave 5 as the present height and 6 as the maximum.
        if (blockController.GetOrvelMaxPos(isBackGroundIncluded: false, isDisturbBlockIncluded: false) is { } top)
        {
            stabledNowBlockY = top.Y;
            stabledMaxBlockY = Math.Max(stabledMaxBlockY, top.Y);
        }
        else
            stabledNowBlockY = LineManagerObj.GetZeroMeterHeight();
        OnOrvelHeightChangeEvent?.Invoke(LineManagerObj.GetNowOrvelHeightMeter(), stabledNowBlockY);
    }

    public void FieldStatusUpdate()
    {
        fieldStatusManagerObj.FieldStatusTurnUpdate_BlockStable();
        blockController.OrvelBlocksTurnUpdate();
        physicsSimulateController.ResetGravity();
    }

    public void FieldStatusTurnUpdate_BattleEnd() => fieldStatusManagerObj.FieldStatusTurnUpdate_BattleEnd();

    public void FieldStatusTurnUpdate_SkillAttackEnd() => fieldStatusManagerObj.FieldStatusTurnUpdate_SkillAttackEnd();

    /// <summary>
    /// Wraps a plain call, so that it can be started as a step like the others.
    /// </summary>
    private IEnumerator Settle()
    {
        OnBlockStableEvent();
        yield break;
    }

    private IEnumerator CheckLines()
    {
        blockController.FixedOrvelMaxY = blockController.GetOrvelMaxY();
        if (LineManagerObj.isHitOrvelObject_Goal())
        {
            // If the tutorial has something to say first, the goal waits until its dialog is
            // closed.
            if (InGameTutorialManagerObj.CheckOrvelFixBefore())
                yield return Wait.While(() => uiController.isDaialogOpen);
            ReachGoal();
        }
        else if (LineManagerObj.RefleshRizeLine())
            CameraMoveObj.MoveToAttackLineAsyncStart(0);
    }

    private void ReachGoal()
    {
        PlaySEMain(DefineAudio.ASSETNAME_SE_ORVELFIX);
        isGoalTurn = true;
        LineManagerObj.RiseLine_Goal();
        LineManagerObj.PosUpdate();
        blockController.RockBlockAll(isSettled);
        fieldStatusManagerObj.LineOverRemoveFieldStatus();
        foreach (var member in PartyMembersManagerObj.partyCharas)
            member.badStatusEffectManagerObj.EffectUpdateRuleByLineOver();
    }

    private IEnumerator UpdateField()
    {
        FieldStatusUpdate();
        yield return CheckHp();
    }

    /// <summary>Waits for the end of the battle, a change of wave or a continue; after a continue the turn is over.</summary>
    private IEnumerator CheckHp()
    {
        // Starts the check and waits while its sequence runs; if none is running, the wait is over
        // at once. Without a continue _isTurnOver stays untouched and the next step follows.
        CheckGameOverHPStart();
        while (isGameOverHPCheckSequence)
            yield return null;
        if (!isContinuedTurn)
            yield break;
        continuedCancelSetting();
        _isTurnOver = true;
    }

    private IEnumerator PlayTricks()
    {
        BeginnerSupportManagerObj.AddPoint_ByBlockSetOK();
        trickPlayControllerObj.CalcTurnEndAll();
        uimanager.UpdateOrvelStatus_TrickPlayPointOnly();
        while (TrickPointEffectPlaying)
            yield return null;
        InGameTutorialManagerObj.CheckTrickPlayEnd();
        // Only the second tutorial battle waits for an open dialog here; elsewhere the turn goes
        // on.
        while (InGameTutorialManagerObj.isTutorialStep_Battle2() && uiController.isDaialogOpen)
            yield return null;
    }

    private IEnumerator AttackByParty()
    {
        AbilityActivateCheck_BlockSet();
        CurrentPhase = DefineEtc.PhaseType.NormalAttack;
        playerActionController.PlayerAttackStart();
        while (playerActionController.isPlayerAttackAction)
            yield return null;
        // Comes before the enemies' steps, so that a battle won, a new wave or a continue is dealt
        // with before they act.
        yield return CheckHp();
    }

    private IEnumerator ReleaseDisturbances()
    {
        playerActionController.AbilityActivateCheck_OverKill();
        CurrentPhase = DefineEtc.PhaseType.GenerateDisturbObjectPhase;
        // The outer call both starts a pass and tells whether there was one; the inner loop waits
        // for that pass. Two passes run as true, wait, true, wait, false. The call must come to
        // return false, or the turn stays here.
        while (physicsSimulateController.FieldStatusRigidMoveEffectUpdateStart())
            while (physicsSimulateController.IsFieldStatusRigidMoveEffectUpdateWait)
                yield return null;
    }

    private IEnumerator ActBeforeEnemies()
    {
        CurrentPhase = DefineEtc.PhaseType.EnemyPhase;
        fieldStatusManagerObj.ActivateAfterPlayerAndBeforeEnemyTurnSkill();
        yield return fieldStatusManagerObj.ThemeBombManager.UpdateAllBombsAsync();
        yield return ShowChargesAsync();
    }

    protected virtual IEnumerator AttackByEnemies()
    {
        EnemysManagerObj.PlayBossVoicePlayFlagReset();
        EnemysManagerObj.PlayBossDamageVoice();
        yield return Start(enemyActionController.EnemyAttackStart());
        enemyActionController.EnemyAttackEnd();
    }

    private IEnumerator EndTurn()
    {
        InGameTutorialManagerObj.CheckEnemyAttackEnd();
        FieldStatusTurnUpdate_BattleEnd();
        EffectTurnUpdateAll();
        AbilityActivateCheck_GimmickPlay();
        BeginnerSupportManagerObj.AddPoint_ByHPDown();
        // TurnCount rises only in CountTurn, so the solo driver compares TurnCount + 1: with a
        // limit of 10 the battle ends here while the count is 9. If holding out would win but the
        // party has no HP left, it returns false and CheckHp takes over.
        _isTurnOver = CheckGameEndTurnLimit();
        if (!_isTurnOver)
            yield return CheckHp();
    }

    private IEnumerator CountTurn()
    {
        CameraMoveObj.MoveToAttackLineAsyncStart(0);
        while (isCameraMove)
            yield return null;
        TurnCount++;
        uimanager.UpdateTurnNum(TurnCount);
        orvelObjectLogManager.AddSavePositionLog(this, isSoloMode: true);
        AbilityActivateCheck_TurnUpdate();
        CurrentPhase = DefineEtc.PhaseType.PlayerOperatable;
    }

    /// <summary>Ends when the player holds the next block.</summary>
    protected IEnumerator ArmNextBlock()
    {
        TurnActorNetworkNumber = TURNACTORNUM_SOLO;
        blockController.MoveFallPos(GetFallNeedMoveY());
        // Spawning waits for the enemies' performances and for the clip of the next block. If the
        // spawn point has no ClipPlayer, the comparison is false and nothing is waited for.
        while (EnemysManagerObj.IsEnemyPerformingProcess())
            yield return null;
        while (NextBlockSpawnPointObj.Get<ClipPlayer>()?.IsPlayingClip(NEXT_BLOCK_IN_ANIM_NAME) == true)
            yield return null;
        // Stays raised until HandOut, over the frames in which the new block is still in its spawn
        // action.
        blockController.isGenerateBlockSetting = true;
        var block = blockController.NextGenerate();
        while (blockController.isSpawnedBlockAction)
            yield return null;
        HandOut(block);
    }

    /// <summary>
    /// The listeners are told last, so they find the block in hand and both flags lowered.
    /// </summary>
    private void HandOut(OrvelObject block)
    {
        blockController.PutInHand(block);
        blockController.isGenerateBlockSetting = false;
        blockController.IsBlockStableProcessing = false;
        uiController.SetFastMode(false);
        uiController.SetEnableMenuButton(true);
        onBlockGeneratedSubject.OnNext(default);
    }

    private static IEnumerator AsRoutine(Func<Task> work)
    {
        // The work starts only when the routine is first advanced, not when AsRoutine is called.
        yield return work();
    }
}
