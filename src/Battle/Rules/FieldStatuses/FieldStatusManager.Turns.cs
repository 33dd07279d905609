/*
 * Counts down, runs and removes field statuses at the moments of a turn, and clears them when a
 * wave or battle ends. The logic of a status names its moment, and the method for that moment
 * takes a turn from each status found there or, after a skill's attack, removes them outright.
 * Timed statuses are checked against the turn's clock instead, from OnFrame. Removals here end in
 * Remove, which calls the hooks, shortens the shared FieldStatusList and refreshes the icons.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>When statuses lose their turns, act, and end.</summary>
public sealed partial class FieldStatusManager
{
    /// <summary>
    /// The turn is taken first, and a status that loses its last one no longer heals. A recovery
    /// with 3 turns that counts here heals when placed and at the next two stable moments, then
    /// goes at the third.
    /// </summary>
    public void FieldStatusTurnUpdate_BlockStable()
    {
        var gone = new List<FieldStatus>();
        foreach (var status in At(FieldStatusMoment.BlockStable))
        {
            if (CheckRemoveStatus(status))
                gone.Add(status);
            else if (CheckEffectType_Recover(status.StatusType) is RecoverKind.Hp or RecoverKind.Status)
                RunFieldStatus_Recover(status);
        }
        Remove(gone);
    }

    public void FieldStatusTurnUpdateForSpawnBlock()
    {
        // Then the player's thinking time stops; the measured seconds stay readable until the next
        // StartFallCount.
        Remove(At(FieldStatusMoment.SpawnBlock).FindAll(CheckRemoveStatus));
        SetFallCountEnd();
    }

    /// <summary>Heals, then counts what ends before the enemies act.</summary>
    public void ActivateAfterPlayerAndBeforeEnemyTurnSkill()
    {
        // Healing comes before the count, so a regeneration in its last turn still heals once
        // more. It is looked for by its kind, not by its moment.
        if (battlemainobj.PartyMembersManagerObj.CheckActivatePartyBuff())
            foreach (var status in FieldStatusList.FindAll(x => CheckEffectType_Recover(x.StatusType) == RecoverKind.Regenerate))
                RunFieldStatus_Recover(status);
        // CheckRemoveStatus has to stay first: it takes the turn as it checks, and a condition
        // placed before it could skip that. Accomplished bombs and broken charges go even with
        // turns left.
        Remove(At(FieldStatusMoment.BeforeEnemies).FindAll(x => CheckRemoveStatus(x) || IsThemeBombAccomplished(x) || IsChargeAttackCanceled(x)));
    }

    /// <summary>What an enemy has just placed keeps its first turn.</summary>
    public void FieldStatusTurnUpdate_BattleEnd() => Remove(At(FieldStatusMoment.BattleEnd).FindAll(x =>
        (x.SourceType == FieldStatus.FIELD_SOURCETYPE_PLAYER || x.SpawnedTurnCount != battlemainobj.TurnCount) && CheckRemoveStatus(x)));

    /// <summary>
    /// No turns are counted here; these statuses last for one skill attack, whatever their
    /// EffectTurn says.
    /// </summary>
    public void FieldStatusTurnUpdate_SkillAttackEnd() => Remove(At(FieldStatusMoment.SkillAttackEnd));

    /// <summary>The structure has passed a line.</summary>
    public void LineOverRemoveFieldStatus() => Remove(FieldStatusList.FindAll(x => Logic.GetLogic(x.StatusType).isLineOverRemove));

    /// <summary>What struck or strengthened the beaten wave must not reach the next one.</summary>
    public void WaveClearRemoveFieldStatus()
    {
        RemoveWithoutEffect(FieldStatusList.FindAll(x => x.TargetType is EffectTarget.ENEMYALL or EffectTarget.ENEMY
            || x is { TargetType: EffectTarget.SELF, SourceType: FieldStatus.FIELD_SOURCETYPE_ENEMY }
            || Logic.GetLogic(x.StatusType).IsWaveClearRemove));
        ThemeBombManager.RemoveAllBombs();
    }

    /// <summary>
    /// Hands over a copy, because Remove takes entries out of FieldStatusList while it walks the
    /// list it was given.
    /// </summary>
    public void SetContinueReset() => RemoveWithoutEffect([.. FieldStatusList]);

    /// <summary>The battle is over.</summary>
    public void ClearedReset() => Remove([.. FieldStatusList]);

    /// <summary>A block that waits above the structure goes with the enemy who has aimed it.</summary>
    public void EnemyDefeatRemoveFieldStatus() => Remove(FieldStatusList.FindAll(x =>
        x is { StatusType: FieldStatus.FIELDSTATUS_LOCKON_FALLBLOCK, SourceType: FieldStatus.FIELD_SOURCETYPE_ENEMY }
        && !(battlemainobj.EnemysManagerObj.GetEnemyByManageNum(x.SourceNum)?.GetNowHP() > 0)));

    /// <summary>Takes from the party what weakens it, as far as it is meant.</summary>
    public void FreeParty(Predicate<FieldStatus> isMeant) =>
        Remove(FieldStatusList.FindAll(x => x.TargetType is EffectTarget.CHARAALL or EffectTarget.CHARA or EffectTarget.PLAYER && isMeant(x)));

    public RecoverKind CheckEffectType_Recover(int statusType) => Logic.GetConditionLogic(statusType)?.RecoverKind ?? RecoverKind.None;

    public void RunFieldStatus_Recover(FieldStatus status)
    {
        // Leaves both for statuses without a condition logic and for conditions that give nothing
        // back, so callers need not check the kind.
        if (Logic.GetConditionLogic(status.StatusType) is not { RecoverKind: not RecoverKind.None } logic)
            return;
        battlemainobj.PlaySEMain(logic.RecoverKind == RecoverKind.Status ? DefineAudio.ASSETNAME_SE_STATUSRECOVERY : DefineAudio.ASSETNAME_SE_HEAL_HP);
        logic.RunFieldStatus_Recover(this, status);
    }

    /// <summary>
    /// Reaching the goal is enough: 3 of 3 tasks count as done.
    /// </summary>
    public static bool IsThemeBombAccomplished(FieldStatus status) =>
        status.StatusType == FieldStatus.FIELDSTATUS_THEME_BOMB && status.TaskDone >= status.TaskGoal;

    /// <summary>
    /// Broken when the damage reaches the limit, as 500 against 500 does, or when the status has
    /// been marked as without effect.
    /// </summary>
    public static bool IsChargeAttackCanceled(FieldStatus status) =>
        status.StatusType == FieldStatus.FIELDSTATUS_CHARGE_ATTACK && (status.IsNoEffect || status.DamageTaken >= status.DamageToBreak);

    /// <summary>Takes a turn; true when it was the last one. Timed and lasting statuses keep theirs.</summary>
    private static bool CheckRemoveStatus(FieldStatus status) => status is { EffectTurnEternal: false, EffectSecond: 0 } && --status.EffectTurn < 1;

    /// <summary>
    /// FindAll builds a new list, so callers may remove statuses while they go through the result.
    /// </summary>
    private List<FieldStatus> At(FieldStatusMoment moment) => FieldStatusList.FindAll(x => Logic.GetLogic(x.StatusType).Moment == moment);

    private void FieldStatusSecondUpdate()
    {
        var now = battlemainobj.uimanager.TurnTimeElapseTotal;
        // An EffectSecond of 0 marks a status that is not timed. One set at second 4 for 6 seconds
        // ends once the clock shows 10.
        Remove(FieldStatusList.FindAll(x => x.EffectSecond > 0 && now >= x.SettedEffectSecond + x.EffectSecond));
    }

    private void RemoveWithoutEffect(List<FieldStatus> gone)
    {
        // All are marked before the first is removed, so the hooks that Remove calls can already
        // see that the status ends without its effect.
        foreach (var status in gone)
            status.IsNoEffect = true;
        Remove(gone);
    }

    /// <summary>
    /// For each status its view hook and its end event run while it is still in FieldStatusList.
    /// The hook for a type runs once all the given ones are out, so it sees only what remains. The
    /// given list must not be FieldStatusList itself.
    /// </summary>
    private void Remove(List<FieldStatus> gone)
    {
        if (gone.Count == 0)
            return;
        foreach (var status in gone)
        {
            Errors.Guard(() => Logic.GetLogic(status.StatusType).OnFieldViewRemoveAtStatusOne(this, status));
            Errors.Guard(() => DoRemoveEvent(status));
            FieldStatusList.Remove(status);
            if (status.StatusType == FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE && !battlemainobj.IsMatchOpponentOrvel)
                battlemainobj.NextBlockSpawnPointObj.HideBlockAttributeLock();
        }
        // Once for each type: three removed statuses of two types make two calls.
        foreach (var statusType in gone.Select(static x => x.StatusType).Distinct())
            Logic.GetLogic(statusType).OnFieldViewRemoveAtStatusType(this);
        // The icons show conditions only, so other removals need no refresh, and one refresh
        // serves the whole batch.
        if (gone.Exists(isCondition))
            battlemainobj.uiController.UpdateBuffIconAllByFieldStatusUpdate();
    }
}
