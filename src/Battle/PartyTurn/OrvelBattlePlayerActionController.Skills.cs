using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Active skills: cut-in, strike, and what they do to the field and the held block.</summary>
public partial class OrvelBattlePlayerActionController
{
    public void ActiveSkillUse(int num)
    {
        if (Party.GetMember(num) is { } member && member.badStatusEffectManagerObj.CheckStop_Skill())
            member.CharacterInactiveEffectActive();
        else
            ActiveSkillUseImpl(num);
    }

    /// <summary>False when the skill cannot start.</summary>
    protected virtual bool ActiveSkillUseImpl(int num)
    {
        if (Party.GetMember(num) is not { } member || !member.isUseActiveSkill())
            return false;
        if (battleMain.isTutorialFocusSkill)
            battleMain.SetTutorialFocusSkill(false);
        battleMain.SetWaveHistory_UpdateUseSKillForSub(num);
        isSkillPlaying = true;
        battleMain.Start(UseSkill(member));
        battleMain.orvelObjectLogManager.RemoveLogOneTurn_ForUndo();
        battleMain.orvelObjectLogManager.AddSavePositionLog(battleMain, isSoloMode: true);
        return true;
    }

    /// <summary>The cut-in calls this at the moment of the strike.</summary>
    public virtual void SkillUseJumpUpStart(PartyMemberCharaManager user)
    {
        Party.UpdateSpecialAttackViewStart();
        user.AddSpecialAttackUseCount();
        Aim();
        var strike = new Strike(EvaluateAttack(user));
        if (strike.Target is not { } target)
        {
            Log.Info("SkillUseJumpUpStart() targetenemyone is null");
            OnSkillAttackStartEvent?.Invoke(0);
            return;
        }
        foreach (var member in Party.partyCharas)
            member.ResetAttackMotionSetting();
        UpdateDamegeHistory(battleMain.GetNowWaveCountForWaveHistory(), strike.DamageToAll, OrvelBattleMain.HistoryAttackDamageType.Skill);
        strike.ShareTotals();
        foreach (var record in strike.Records)
        {
            record.damage = strike.TotalAttackDamage;
            SendSkillUser(record);
        }
        ReflectDamage(strike, user, user.badStatusEffectManagerObj.CheckRefrect_Skill_Damage_Rate());
        Display.EnemyTargetCursorViewOnOff(false);
        Lines.UnvisibleLine(false);
        isPlayerAttackAction = true;
        battleMain.Start(SkillAttackEffectWait(strike));
        OnSkillAttackStartEvent?.Invoke(strike.DamageToAll);
    }

    private IEnumerator UseSkill(PartyMemberCharaManager member)
    {
        while (!battleMain.CheckFallPosSetting() && Blocks.GeneOrvelObject == null)
            yield return null;
        battleMain.uiController.SetFastMode(true);
        foreach (var step in (Func<PartyMemberCharaManager, IEnumerator>[])[ShowSkill, ApplySkill, EndSkill])
            yield return battleMain.Start(step(member));
        battleMain.uiController.SetFastMode(false);
        isSkillPlaying = false;
        if (battleMain.isContinuedTurn)
            battleMain.SkillUseGameOverContinueSetting();
    }

    /// <summary>The icon lights up, and in the cut-in the strike begins.</summary>
    protected virtual IEnumerator CallSkill(PartyMemberCharaManager member)
    {
        Skill_CutIn_Character_SetUp(member);
        member.SkillUseCountAnimation();
        while (Display.isSkillCutinView())
            yield return null;
    }

    protected virtual void SendSkillUser(MiniCharaSkelController.DamageData record) => record.attacker.SkillAttackMotionStart(record);

    /// <summary>Conditions of the skill ask whom it strikes, some of them before the blow.</summary>
    private void Aim()
    {
        var target = ChooseTarget();
        battleMain.m_SkillAttackTarget = target?.manageNum ?? -1;
        skillAttackTargetHPRate = target == null ? 0 : BattleSituation.Percent(target.GetNowHP(), target.GetMaxHP());
    }

    private IEnumerator ShowSkill(PartyMemberCharaManager member)
    {
        Display.PlayerSkillEffectAnimManager.EnableDelayedBlackBG_End();
        battleMain.GiveDamageOneTurnReset();
        Aim();
        Statuses.SetUpFieldStatusByActiveSkillForSkillDamageBefore(member);
        yield return battleMain.Start(CallSkill(member));
        member.SkillUse();
        while (member.isSkillUseWait || member.isSkillAttackMotionPlaying() || isPlayerAttackAction)
            yield return null;
    }

    private IEnumerator ApplySkill(PartyMemberCharaManager member)
    {
        battleMain.CheckGameOverHPMoment();
        var set = Statuses.SetUpFieldStatusByActiveSkill(member);
        member.SkillUseCountUp();
        battleMain.SetGiveDamageMax();
        if (!battleMain.isSettled)
            AbilityActivateCheck_OverKill();
        if (set.Exists(static x => x.StatusType == FieldStatusManager.FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE) && Blocks.GeneOrvelObject != null)
            yield return Blocks.ActiveSkillBlockChangeBlockGenerateWait();
        while (Blocks.isSpawnedBlockAction)
            yield return null;
        battleMain.LockHeldBlockInAir(set);
    }

    private IEnumerator EndSkill(PartyMemberCharaManager member)
    {
        yield return Display.PlayerSkillEffectAnimManager.WaitForBlackBG_End();
        battleMain.FieldStatusTurnUpdate_SkillAttackEnd();
        battleMain.uiController.UpdateBuffIconAllByFieldStatusUpdate();
        battleMain.CheckGameOverHPStart();
        while (battleMain.isGameOverHPCheckSequence)
            yield return null;
    }

    private IEnumerator SkillAttackEffectWait(Strike strike)
    {
        yield return WaitForLastBlow();
        UpdateEnemyHpViews();
        yield return WaitForBeatenBoss(strike.Target);
        yield return MoveCamera(0);
        if (strike.ReflectedDamage > 0)
            yield return TakeReflected(strike, battleMain.RefrectSkillDamagePenalty);
        if (!Enemies.IsDefeatLastWave())
        {
            Lines.VisibleLine();
            Display.EnemyTargetCursorViewOnOff(true);
        }
        foreach (var enemy in Enemies.EnemyList)
            enemy.SetStatusDefeat(strike.Records[0].charamanageid); // also those beside the target
        isPlayerAttackAction = false;
        OnSkillAttackEndEvent?.Invoke();
    }
}
