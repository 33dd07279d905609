/*
 * Runs the enemy phase as nested coroutines started through battleMain, which SetBattleMain has to
 * supply first. EnemyAttackStart lets charged enemies strike, then lowers the turn counts and
 * sends those at zero through Act. Both ways end in Perform, which sets the effect up, and
 * WaitForAction, which holds the phase until blocks, camera and damage have settled. One
 * EnemyAction travels through the whole phase and carries the delay counter and the mark that
 * somebody has acted. EnemyAttackEnd comes afterwards, because it looks for the counts that the
 * phase has left at zero.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The enemies' part of the turn: charges that are complete, then everybody whose count has run down.</summary>
public partial class OrvelBattleEnemyActionController
{
    /// <summary>
    /// Seconds of rest at the end of both Perform methods, after the background has been told to
    /// light up again.
    /// </summary>
    private const float ENEMY_ONE_ATTACKEDWAITTIME = 0.5f;
    /// <summary>
    /// Act tries the abilities whose ability_timing has this value and passes over the others.
    /// </summary>
    private const int AttackTiming = 1;

    /// <summary>
    /// Null until SetBattleMain has run; the four shortcuts below read through it at each access
    /// and would throw before that.
    /// </summary>
    protected OrvelBattleMain battleMain { get; private set; } = null!;

    /// <summary>Shows of disturbances that the turn waits for.</summary>
    public Holds DisturbHolds { get; } = new();

    /// <summary>
    /// WaitForAction stays in its loop while this is true, so a hold that is not released stops the
    /// enemy phase there.
    /// </summary>
    public bool IsWaitingForDisturbSetting => DisturbHolds.IsHeld;

    /// <summary>
    /// Filled when AttackByCharges begins and emptied when it ends. That method enumerates this
    /// very list across frames, so adding or removing entries meanwhile makes the loop throw.
    /// </summary>
    public List<EnemyManager> ChargeAttackEnemyList { get; } = [];

    private EnemysManager Enemies => battleMain.EnemysManagerObj;
    private PartyMembersManager Party => battleMain.PartyMembersManagerObj;
    private GameUIManager Display => battleMain.uimanager;
    private EnemyDisturbNameViewsManager Names => battleMain.EnemyDisturbNameViewsManagerObj;

    public void SetBattleMain(OrvelBattleMain driver) => battleMain = driver;

    /// <summary>Whether anybody will act in the coming phase.</summary>
    public bool IsEnemyAttackTurn() => Enemies.EnemyList.Exists(x => !x.isHP0() && x.GetTurnNum() <= Party.CheckAccelerate_Enemy_Turn() + 1);

    /// <summary>The whole phase.</summary>
    public IEnumerator EnemyAttackStart()
    {
        // Shared by the charges and the counted enemies, so what one Perform leaves in it is seen
        // by the next.
        var action = new EnemyAction();
        yield return battleMain.Start(AttackByCharges(action));
        // Asked after the charges have struck; on false the phase ends with no count lowered.
        if (!battleMain.isEnemyTurnUpdate())
            yield break;
        var counted = CountDown();
        // Lets a frame pass before the first check, then waits for the count animations of those
        // still living.
        do
            yield return null;
        while (counted.Exists(static x => !x.isHP0() && x.TurnNumCountAnimationPlaying()));
        // The charges have raised the counter too, so it starts anew for the enemies that act by
        // their count.
        action.characountForDelay = 0;
        // Life and count are checked again just before each enemy's turn, since an earlier action
        // may have changed them while this loop was suspended.
        foreach (var enemy in counted)
            if (enemy.IsAlive() && !enemy.isHP0() && enemy.GetTurnNum() == 0)
                yield return battleMain.Start(Act(enemy, action));
    }

    /// <summary>Whoever has acted takes up the next action.</summary>
    public void EnemyAttackEnd()
    {
        // Ends the phase for the names, the buff icons and the counts. A count below 1 marks
        // whoever was due; an enemy still at 2 keeps its 2.
        Names.TurnUpdate();
        battleMain.uiController.UpdateBuffIconAllByFieldStatusUpdate();
        foreach (var enemy in Enemies.EnemyList)
            if (enemy.GetTurnNum() < 1)
                enemy.AddTurnNum();
    }

    /// <summary>The field is dark for an enemy's show.</summary>
    public bool IsBlackBgEnabled { get; private set; }

    public void EnemyBlackBGStart()
    {
        // The flag keeps a second call from starting the clip again while the field is already
        // dark.
        if (IsBlackBgEnabled)
            return;
        IsBlackBgEnabled = true;
        PlayBackground("EnemyDisturb_BlackBG");
    }

    /// <summary>Lights the field again.</summary>
    public void EnemyBlackBGEnd()
    {
        // Both Perform methods call this whether or not the field was darkened; without the flag
        // the closing clip would also play over a lit field.
        if (!IsBlackBgEnabled)
            return;
        IsBlackBgEnabled = false;
        PlayBackground("EnemyDisturb_BlackBG_End");
    }

    /// <summary>
    /// Leaves IsBlackBgEnabled alone, so EnemyBlackBGEnd does not answer this effect with its
    /// closing clip. Nothing happens for a defeated wave.
    /// </summary>
    public void EnemyRunAwayEffectStart()
    {
        if (Enemies.isDefeatWave())
            return;
        PlayBackground("BlackBG_EnemyRunAway");
        battleMain.CameraMoveObj.m_EffectCameraMng.ActiveStart_EnemyRunAwayStreamObj();
    }

    private void PlayBackground(string clip)
    {
        // Without a background or its animation the clip is skipped, but the callers have already
        // changed their flag, so game state does not depend on the picture.
        if (battleMain.CameraMoveObj.m_EffectCameraMng.EnemyBackBG?.BaseAnimation is not { } player)
            return;
        player.Object.IsOn = true;
        player.Play(clip);
    }

    /// <summary>
    /// Lowers the counts of the living and returns them in a list of their own, so the phase goes
    /// on with this selection even if EnemyList changes later.
    /// </summary>
    private List<EnemyManager> CountDown()
    {
        var counted = new List<EnemyManager>();
        var acceleration = Party.CheckAccelerate_Enemy_Turn();
        foreach (var enemy in Enemies.EnemyList)
        {
            if (!enemy.isHP0())
            {
                // A turn takes one, plus the acceleration, and stops at zero. With acceleration 1
                // a count of 3 becomes 1 and waits, while 2 becomes 0 and acts; IsEnemyAttackTurn
                // foretells the same with 2 <= 1 + 1.
                enemy.SetTurnNum(Math.Max(0, enemy.GetTurnNum() - acceleration - 1));
                counted.Add(enemy);
            }
        }
        return counted;
    }

    private IEnumerator Act(EnemyManager enemy, EnemyAction action)
    {
        // The shared action lets this tutorial check through once in a phase, before the first
        // enemy that acts by its count; charges do not set the mark.
        if (!action.hasAnybodyActed)
            battleMain.InGameTutorialManagerObj.CheckBattleEnemyAttackBefore();
        action.hasAnybodyActed = true;
        if (enemy.GetActionStartTextData() is { } text)
        {
            // The text has to be set before the message is shown, and the turn waits until the
            // showing is over.
            Display.SetUpQuestMessage(text.action_text, text.time_display);
            yield return Display.ShowQuestMessage();
        }
        // Counts by index because the place in the list is handed on with the ability. The pattern
        // also passes over null entries.
        for (var i = 0; i < enemy.abilityDatalist.Count; i++)
            if (enemy.abilityDatalist[i] is { ability_timing: AttackTiming } ability
                && enemy.abilityEffectManagerObj.AbilityTriggerCheck(ability, battleMain, false))
                AbilitySetEffectForEnemy(enemy, ability, i, -1);
        // Comes after the abilities, so that the icons can show what they have changed before the
        // attack begins.
        enemy.UpdateBuffIconView();
        yield return Perform(enemy, action);
    }

    private IEnumerator AttackByCharges(EnemyAction action)
    {
        ChargeAttackEnemyList.Clear();
        // Selects before anybody strikes; a charge that becomes active during these attacks is not
        // added to the round.
        ChargeAttackEnemyList.AddRange(Enemies.EnemyList.Where(static x => x.IsChargeAttackActivated && !x.isHP0()));
        foreach (var enemy in ChargeAttackEnemyList)
        {
            // The cut-in needs a boss, a cut-in object and a body whose skeleton it can show; if
            // one is missing, the attack goes on without it.
            if (enemy.IsBoss && battleMain.ActiveSkillCutinObj is { } cutin && enemy.EnemyForEffectObj is { } body)
            {
                cutin.SetActiveType(body.Skeleton, enemy.GetEnemyData.name);
                battleMain.PlaySEMain(AttackType.CutInSound(enemy.GetEnemyData.attribute));
                yield return cutin.StartAnimation();
            }
            // Not waited for here: the alert runs beside the attack, and the wait after Perform
            // catches whatever is left of it before the charge is finished.
            Display.EnemyAlertBg.Play(() =>
            {
                battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_JAMMING_CHARGE_ATTACK);
                enemy.EnemyForEffectObj?.PlayAnimationChargeFinish();
            }, battleMain.CameraShakeOnBlock);
            yield return Perform(enemy, action);
            yield return Display.EnemyAlertBg.WaitWhileAnimationAsync();
            enemy.FinishChargeAttack();
        }
        ChargeAttackEnemyList.Clear();
    }

    /// <summary>A single effect without a skill around it.</summary>
    public IEnumerator Perform(EnemyManager enemy, EnemySkillEffect effect)
    {
        // A fresh action keeps the wait and the recheck mark of this effect apart from those of
        // the running phase.
        var action = new EnemyAction();
        battleMain.EnemyGimmickLogicManager.GetLogic(effect.Data.effect_type).SetDisturbStatusForEnemy(effect, enemy, action);
        yield return battleMain.Start(WaitForAction(action));
        EnemyBlackBGEnd();
        yield return Wait.Seconds(ENEMY_ONE_ATTACKEDWAITTIME);
    }

    private IEnumerator Perform(EnemyManager enemy, EnemyAction action)
    {
        SetDisturbStatusForEnemy(enemy, action);
        // Raised after the set-up, so following the reset to 0 the first enemy is set up with 0
        // and the second with 1.
        action.characountForDelay++;
        Names.ViewStart();
        yield return battleMain.Start(WaitForAction(action));
        EnemyBlackBGEnd();
        yield return Wait.Seconds(ENEMY_ONE_ATTACKEDWAITTIME);
    }

    /// <summary>Waits for everything that an action has set off: its name, its show, what falls, the camera, the damage.</summary>
    private IEnumerator WaitForAction(EnemyAction action)
    {
        // Nothing is counted or moved while a dialog is open or the names of the disturbances are
        // still due.
        while (battleMain.uiController.isDaialogOpen || Names.isDisturbStartWait())
            yield return null;
        // The delay runs out first; holds that are still taken after it prolong the wait.
        yield return Wait.Seconds(action.enemyAttackWait);
        while (IsWaitingForDisturbSetting)
            yield return null;
        // Both rechecks have to be started before the loop below, which waits for the movement
        // they set off.
        if (action.isReCheckRigidMove)
        {
            battleMain.physicsSimulateController.ReCheckRigidMoveStart();
            battleMain.physicsSimulateController.ReCheckMoveStart();
        }
        while (battleMain.blockController.IsReCheckMove)
            yield return null;
        // Asked when the blocks have come to rest, as the new height decides whether the attack
        // line sinks. The camera follows only if it did, and without a recheck the line is not
        // even asked.
        if (action.isReCheckRigidMove && battleMain.LineManagerObj.RefleshRizeLine())
        {
            battleMain.CameraMoveObj.MoveToAttackLineAsyncStart(0);
            while (battleMain.isCameraMove)
                yield return null;
        }
        // Damage comes last, so the caller does not light the field or pass to the next enemy
        // before it has been dealt.
        while (battleMain.isWaitingForDamageDealt)
            yield return null;
    }
}
