/*
 * Carries out what a skill does to enemies outside a normal strike, and runs the beginner support
 * from its button to its effect. The button's handler checks whether support is allowed,
 * BeginnerSupportUsedStatusSet raises isSkillPlaying, and the coroutine UseBeginnerSupport waits
 * for a block, plays the cut-in and sets the field statuses. While isSkillPlaying is up,
 * HoldsBlock is false.
 */
using System.Collections;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What skills do through the driver, and the support of ロッカ.</summary>
public abstract partial class OrvelBattleMain
{
    private const int VoiceStep = 10;

    /// <summary>Damage that a skill deals without a strike.</summary>
    public void OnActiveSkillDamageToEnemy(PartyMemberCharaManager user, EnemyManager enemy, float skilldamage)
    {
        // This one value goes to the enemy, the wave history, the text on screen and the turn's
        // total. It is not cut here to the hit points that the enemy has left.
        var damage = playerActionController.CalcDirectSkillDamage(user, enemy, skilldamage);
        enemy.DamageHP(damage);
        UpdateDamageData(GetTurnActor(), GetNowWaveCountForWaveHistory(), damage, HistoryAttackDamageType.Skill);
        uimanager.ShowTotalDamageText(damage);
        enemy.HPViewUpdate();
        // An enemy already being defeated can be hit again; the second condition keeps its defeat
        // from starting twice.
        if (enemy.isHP0() && !enemy._isDefeating)
        {
            enemy.m_FliedAngle = ChooseFlight(enemy);
            enemy.SetStatusDefeat(user.manageNum);
        }
        AddGiveDamageOneTurn(damage);
    }

    public virtual void OnActiveSkill_ActTurnCountAdd_ToEnemy(PartyMemberCharaManager user, EnemyManager enemy, int skillid, int turnupnum) =>
        enemy.SetTurnNum(enemy.GetTurnNum() + turnupnum);

    /// <summary>In a match a skill weakens nobody here, but the other party.</summary>
    public virtual void OnActiveSkillEffectToMatchPlayer(FieldStatusManager.FieldStatus status) { }

    /// <summary>The support's button.</summary>
    public void OnBeginnerSupportUse()
    {
        if (isAutoMode || !CanUseSkillorSupport() || !BeginnerSupportManagerObj.CheckRunSupport())
            return;
        PlaySEMain(DefineAudio.ASSETNAME_SE_SUPPORTHEXABTN_TAP);
        BeginnerSupportUsedStatusSet();
    }

    /// <summary>
    /// Checks nothing itself, so a caller other than the button must know that support may run. The
    /// flag goes up before the coroutine starts, which closes HoldsBlock at once.
    /// </summary>
    public void BeginnerSupportUsedStatusSet()
    {
        playerActionController.isSkillPlaying = true;
        Start(UseBeginnerSupport());
    }

    public void SetOperateBlockSupportBlock(bool on)
    {
        if (blockController.GeneOrvelObject is not { } held)
            return;
        PlaySEMain(DefineAudio.ASSETNAME_SE_SUPPOTBLOCKFIX);
        held.SetSupportBlock(on);
    }

    /// <summary>Beaten enemies fly off to their side, or straight past the tower.</summary>
    private float ChooseFlight(EnemyManager enemy)
    {
        var isLeft = enemy.positionSettingData.BasePosition.X < 0;
        // Values 0 to 49 of 0 to 99 choose the first angle: an enemy at X -2 gets 0 with a draw of
        // 30 and 45 with 70, one at X 2 gets 180 or 135. Enemies beaten in the same turn at the
        // same attack line share the draw.
        return RandamRangeForMultiInt(0, 100, 0) <= 49 ? isLeft ? 0 : 180 : isLeft ? 45 : 135;
    }

    /// <summary>Her cut-in marks the block.</summary>
    protected virtual IEnumerator ShowBeginnerSupport()
    {
        BeginnerSupportManagerObj.RunCutinEffect();
        while (BeginnerSupportManagerObj.isCutinEffectPlaying())
            yield return null;
    }

    private IEnumerator UseBeginnerSupport()
    {
        try
        {
            // Either a block hanging ready or one already in hand ends the wait.
            while (!CheckFallPosSetting() && blockController.GeneOrvelObject == null)
                yield return null;
            uiController.SetFastMode(true);
            // The remainder is 0, 1 or 2, which picks one of three voices ten apart: a draw of
            // 5000 leaves 2 and plays HelperVoice + 20.
            PlayVoiceMain(BeginnerSupportManager.Helper, BeginnerSupportManager.HelperVoice + VoiceStep * (RandamRangeForMultiInt(0, 10000, 0) % 3));
            yield return Start(ShowBeginnerSupport());
            BeginnerSupportManagerObj.ResetPoint(true);
            LockHeldBlockInAir(fieldStatusManagerObj.SetUpFieldStatusByBeginnerSupport());
        }
        finally
        {
            // Runs even if a step above throws; with the flag left up, HoldsBlock would stay
            // false.
            playerActionController.isSkillPlaying = false;
            uiController.UpdateBuffIconAllByFieldStatusUpdate();
            uiController.SetFastMode(false);
        }
    }

    /// <summary>A status that was just set may hold the block where it first touches something.</summary>
    internal void LockHeldBlockInAir(List<FieldStatusManager.FieldStatus> set)
    {
        // Only the first matching status counts, and its power loses its fraction, 3.7 becoming 3.
        // Without a block in hand nothing happens.
        if (set.Find(x => x.StatusType == FieldStatusManager.FieldStatus.FIELDSTATUS_AERIALROCK) is { } status)
            blockController.GeneOrvelObject?.SetAerialRock((int)status.SettedEffectPower);
    }
}
