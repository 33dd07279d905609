/*
 * Carries a strike from the reached attack line to the return of the camera. PlayerAttackStart
 * works out the damage at once and then starts a coroutine that waits for the animations, so hit
 * points are already taken while the members still jump. AttackEffectWait is the outer routine: it
 * settles reflected damage, lets SameTurnPlayerAttackStart strike for further lines and then
 * cleans up. The flag _isSameTurnAttack links them and stays up while further strikes run;
 * isPlayerAttackAction spans the whole action.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The strike that follows when the structure has reached the attack line, once for every line.</summary>
public partial class OrvelBattlePlayerActionController
{
    private const float EnemyRunAwayDelay = 0.05f, BarRest = 0.1f;

    public void PlayerAttackStart()
    {
        Party.UpdateSpecialAttackViewStart();
        battleMain.GiveDamageOneTurnReset();
        if (!Lines.isHitOrvelObject_Attack())
        {
            Lines.RefleshRizeLine();
            battleMain.SetGiveDamageMax();
            return;
        }
        if (!battleMain.isGoalTurn)
            EndStatusesOfTheLine();
        // Abilities come before the damage is computed, so that their effects can count in it, and
        // before AnnounceAttack raises the line, since the number of passed lines is read here.
        AbilityActivateCheck_CharaAttack(Lines.GetAttackLineOverCount());
        // Set before the calculation, which copies this flag into each damage record and uses it
        // to choose the leader's number.
        battleMain.isGoalTurnForAttack = Lines.CheckGoalLineMeter(Lines.GetHeightMeter_Attack());
        isPlayerAttackAction = true;
        var strike = CalcNormalAttackDamage();
        AnnounceAttack();
        if (strike.Records.Count == 0)
        {
            battleMain.Start(NoAttackerEffectWait());
            return;
        }
        battleMain.Start(AttackEffectWait(strike));
    }

    /// <summary>A strike for a further line that the same block has reached.</summary>
    protected void SameTurnPlayerAttackStart()
    {
        // The abilities for an attack are not run again here: PlayerAttackStart already ran them
        // once for each passed line.
        battleMain.GiveDamageOneTurnReset();
        battleMain.isGoalTurnForAttack = Lines.CheckGoalLineMeter(Lines.GetHeightMeter_Attack());
        var strike = CalcNormalAttackDamage();
        Lines.RiseLine_Attack();
        // Without records no new coroutine takes over, so the flag must fall here to end the wait
        // in StrikeAgain.
        _isSameTurnAttack = strike.Records.Count > 0;
        if (_isSameTurnAttack)
            battleMain.Start(SameTurnAttackEffectWait(strike));
    }

    private void EndStatusesOfTheLine()
    {
        Statuses.LineOverRemoveFieldStatus();
        foreach (var member in Party.partyCharas)
            member.badStatusEffectManagerObj.EffectUpdateRuleByLineOver();
    }

    private void AnnounceAttack()
    {
        Lines.RiseLine_Attack();
        Display.EnemyTargetCursorViewOnOff(false);
        battleMain.PlaySEMain(battleMain.isGoalTurn ? DefineAudio.ASSETNAME_SE_ATTACKLINEOVER_UNVISIBLELINE_GOAL : DefineAudio.ASSETNAME_SE_ATTACKLINEOVER_UNVISIBLELINE_ATTACK);
        Lines.UnvisibleLine(true);
        var meter = Lines.CheckOrvelOverLineAttackMetor();
        Display.OpenAttackText_OrvelHeight(meter, Lines.CheckGoalLineMeter(meter));
        Display.OpenAttackText_TrickPlayPoint(battleMain.trickPlayControllerObj.GetTrickPlayTotalPoint());
    }

    /// <summary>Computes the damage and sends the members off: one leads, the others follow.</summary>
    private Strike CalcNormalAttackDamage()
    {
        // EvaluateAttack has already taken the hit points from the target; what follows records,
        // shows and reflects the result.
        var strike = new Strike(EvaluateAttack(null));
        if (strike.Target == null)
            return strike;
        UpdateDamegeHistory(battleMain.GetNowWaveCountForWaveHistory(), strike.TotalDamage, OrvelBattleMain.HistoryAttackDamageType.Line);
        if (strike.Records.Count == 0)
            return strike;
        strike.ShareTotals();
        var leader = ChooseLeader(strike.Records);
        foreach (var member in Party.partyCharas)
            member.ResetAttackMotionSetting();
        SendOff(strike, leader);
        // The leader's ailment alone decides the reflected share, though it is taken from the
        // whole party's damage.
        ReflectDamage(strike, leader.attacker, leader.attacker.badStatusEffectManagerObj.CheckRefrect_Normal_Damage_Rate());
        OnPlayerAttackStartEvent?.Invoke(strike.TotalDamage);
        return strike;
    }

    private protected virtual void SendOff(Strike strike, MiniCharaSkelController.DamageData leader)
    {
        if (battleMain.isGoalTurnForAttack)
            AllAttack_CutIn_Character_AnimationReady();
        var points = battleMain.GetOrvelJumpUpPointList();
        // Followers are numbered from 0 and the leader takes the last number: with four records
        // they get 0, 1 and 2, and he gets 3.
        var followers = 0;
        foreach (var record in strike.Records)
        {
            if (record != leader)
            {
                record.attackcount = followers++;
                record.attacker.WarpAttackMotionStart(record, attack_app_Rand);
                continue;
            }
            // The leader's number stands for the whole party's attack, except on a goal strike,
            // where each record keeps its own.
            if (!battleMain.isGoalTurnForAttack)
                record.damage = strike.TotalAttackDamage;
            record.attackcount = strike.Records.Count - 1;
            record.attacker.JumpUpAttackMotionStart(record, attack_app_Rand, points);
            battleMain.ChangeLayerBlocksToEffect(true);
        }
    }

    /// <summary>Whose turn it is to lead, among those who strike.</summary>
    private protected virtual MiniCharaSkelController.DamageData ChooseLeader(List<MiniCharaSkelController.DamageData> records)
    {
        // The drawn member may be unable to strike and so have no record, hence the repeated draw,
        // at most as often as the party has members. The fallback to the first record relies on
        // the caller never passing an empty list.
        for (var i = 0; i < Party.partyCharas.Count; i++)
        {
            var drawn = MakeAndGetFocusAttackChara();
            if (records.Find(x => x.charamanageid == drawn) is { } record)
                return record;
        }
        return records[0];
    }

    /// <summary>Under such a bad status a member's blow comes back in part, unless it has won the battle.</summary>
    private void ReflectDamage(Strike strike, PartyMemberCharaManager member, float rate)
    {
        if (rate <= 0 || battleMain.EnemysManagerObj.IsDefeatLastWave())
            return;
        // The cast drops the fraction: a rate of 0.25 on 1010 damage gives 252. A result of 0
        // counts as no reflection in the waiting coroutines.
        strike.ReflectedDamage = (int)(rate * strike.TotalDamage);
        strike.ReflectedMember = member.manageNum;
    }

    private IEnumerator AttackEffectWait(Strike strike)
    {
        yield return WaitForLastBlow();
        var isOver = false;
        // Reflected damage is settled before further strikes, since it can end the battle, and
        // then no further line is struck for.
        if (strike.ReflectedDamage > 0)
        {
            yield return TakeReflected(strike, battleMain.RefrectNormalDamagePenalty);
            battleMain.ShowGameOverIfHp0();
            isOver = battleMain.isSettled;
        }
        if (!isOver && Lines.isHitOrvelObject_Attack())
            yield return StrikeAgain();
        // Once the battle is settled, reached lines may be left that nobody strikes for; the
        // attack line is still raised past them.
        if (battleMain.isSettled)
            RaiseLineOverStructure();
        Lines.PosUpdate();
        UpdateEnemyHpViews();
        yield return WaitForBeatenBoss(strike.Target);
        yield return ReturnToLine();
        battleMain.SetGiveDamageMax();
        foreach (var member in Party.partyCharas)
            member.TweenAlpha(1, 1, 0);
        isPlayerAttackAction = false;
        OnPlayerAttackEndEvent?.Invoke();
    }

    private IEnumerator SameTurnAttackEffectWait(Strike strike)
    {
        yield return WaitForLastBlow();
        if (strike.ReflectedDamage > 0)
        {
            yield return TakeReflected(strike, battleMain.RefrectNormalDamagePenalty);
            battleMain.ShowGameOverIfHp0();
        }
        // Either the chain ends here, or the next strike starts its own coroutine and keeps the
        // flag up. With three lines reached one by one, AttackEffectWait covers the first strike
        // and two runs of this routine cover the others, the second of which lowers the flag.
        if ((strike.ReflectedDamage > 0 && battleMain.isSettled) || !Lines.isHitOrvelObject_Attack())
            _isSameTurnAttack = false;
        else
            yield return StrikeOnceMore();
    }

    private IEnumerator StrikeAgain()
    {
        yield return StrikeOnceMore();
        while (_isSameTurnAttack)
            yield return null;
    }

    private IEnumerator StrikeOnceMore()
    {
        while (battleMain.isLayerBlocksEffect3D)
            yield return null;
        SameTurnPlayerAttackStart();
    }

    private IEnumerator NoAttackerEffectWait()
    {
        // No start event was raised, as CalcNormalAttackDamage returned early, and so no end event
        // is raised either.
        Display.CloseAttackText_TrickPlayPoint();
        Lines.PosUpdate();
        if (!Enemies.IsDefeatLastWave())
            yield return MoveCamera(0);
        Lines.VisibleLine();
        battleMain.SetGiveDamageMax();
        isPlayerAttackAction = false;
    }

    /// <summary>Ends when the leader's blow lands, or when nobody strikes any more.</summary>
    private IEnumerator WaitForLastBlow()
    {
        while (Party.partyCharas.Any(static x => x.isAttackMotionPlaying()) && !Party.partyCharas.Any(static x => x.isLastAttackDamageStart()))
            yield return null;
        Display.CloseAttackText_TrickPlayPoint();
    }

    private IEnumerator TakeReflected(Strike strike, Action<float, int> penalty)
    {
        while (!Cameras.m_EffectCameraMng.PartyMembersIN_Finish())
            yield return null;
        // The wait after the penalty lets the damage be dealt before the caller checks for game
        // over.
        penalty(strike.ReflectedDamage, strike.ReflectedMember);
        while (battleMain.isWaitingForDamageDealt)
            yield return null;
    }

    private static IEnumerator WaitForBeatenBoss(EnemyManager? target)
    {
        if (target is not { IsBoss: true } || !target.isHP0())
            yield break;
        target.BeginBossBreak();
        while (target.IsAlive() && target.isBossBreakAnimPlaying)
            yield return null;
    }

    private IEnumerator ReturnToLine()
    {
        if (Enemies.IsDefeatLastWave())
            yield break;
        yield return WaitForEnemyHp();
        Enemies.StartRunAwayEffect();
        yield return MoveCamera(Enemies.isDefeatWave() ? 0 : EnemyRunAwayDelay);
        Lines.VisibleLine();
        Display.EnemyTargetCursorViewOnOff(true);
    }

    /// <summary>One sees what the strike has taken before the enemies make room for the tower.</summary>
    private IEnumerator WaitForEnemyHp()
    {
        while (battleMain.isLayerBlocksEffect3D || Cameras.IsFocusCenterProcess || Enemies.isHPBarMove())
            yield return null;
        if (Enemies.GetEnemyAliveCount() > 0)
            yield return Wait.Seconds(BarRest);
    }

    private IEnumerator MoveCamera(float enemyRunAwayDelay)
    {
        Cameras.MoveToAttackLineAsyncStart(enemyRunAwayDelay);
        while (battleMain.isCameraMove)
            yield return null;
    }

    private void RaiseLineOverStructure()
    {
        // It also stops when the line no longer rises, which would otherwise loop forever: at
        // heights 10, 20, 20 the third reading is not above the second.
        for (var before = -1; Lines.isHitOrvelObject_Attack() && Lines.GetHeightMeter_Attack() > before;)
        {
            before = Lines.GetHeightMeter_Attack();
            Lines.RiseLine_Attack();
        }
    }
}
