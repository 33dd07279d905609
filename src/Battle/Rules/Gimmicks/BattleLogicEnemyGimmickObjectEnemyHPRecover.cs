/*
 * Chooses by target who is healed and which show goes with it. In each case Heal is not called at
 * once but hangs on a moment of the show, so the gauge moves together with the picture. Heal
 * itself is the same for all targets: it keeps the status if it lasts longer, then recovers once.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>Heals: the weakest enemy, all of them, or even the party. Over several turns it heals again and again.</summary>
public sealed class BattleLogicEnemyGimmickObjectEnemyHPRecover : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        var (enemies, party) = (OrvelBattleMainObj.EnemysManagerObj, OrvelBattleMainObj.PartyMembersManagerObj);
        switch (status.TargetType)
        {
            case EffectTarget.SELF or EffectTarget.ENEMY:
                // Replaces the target by the hurt enemy with the least HP. On a tie the healer
                // comes last, then the higher number wins: with healer 1 and enemies 2 and 3 all
                // at 50, it is 3. If nobody is hurt, the healer itself is taken.
                status.TargetNum = FindWeakest(status.SourceNum);
                var body = enemies.GetEnemyByManageNum(status.TargetNum)?.EnemyForEffectObj;
                // When Play gives nothing, the whole chain is skipped, Heal included. A missing
                // body only drops the pictures.
                Play(EnemyDisturb.EnemyRecovery_Single)?.At(DisturbMoment.ActiveEffectStart, () => body?.PlayEffect(EnemyEffect.recoveryActive))
                    .At(DisturbMoment.EffectStart, () => body?.PlayEffect(EnemyEffect.recoveryEffect))
                    .At(DisturbMoment.HPGaugeRecoveryStart, Heal);
                break;
            case EffectTarget.ENEMYALL:
                Play(EnemyDisturb.EnemyRecovery_All)
                    ?.At(DisturbMoment.ActiveEffectStart, () => OrvelBattleMainObj.uimanager.SkillEffectToEnemyPositionManager.PlaySkillEffect(SkillEffectToEnemyPositionManager.SkillType.recovery_all_active))
                    .At(DisturbMoment.EffectStart, () => enemies.PlayEffectAll(EnemyEffect.recoveryEffect, x => Statuses.TargetCheckEnemyByFieldStatus(x, status)))
                    .At(DisturbMoment.HPGaugeRecoveryStart, Heal);
                break;
            default:
                OrvelBattleMainObj.PlaySEMain(DefineAudio.ASSETNAME_SE_RECOVER_START);
                OrvelBattleMainObj.uimanager.PlayerSkillEffectAnimManager.PlayRecoveryAnimationByEnemy(() =>
                {
                    // Read inside the callback, just before healing, so the number shown is the
                    // real gain: from 300 to 450 HP it is 150.
                    var before = party.GetNowHP();
                    Heal();
                    party.ShowRecovery(party.GetNowHP() - before);
                }, Controller.WaitForDisturbance("a recovery"));
                break;
        }

        void Heal()
        {
            // With one turn the status is not kept and only the recovery below happens. With three
            // it is kept for later turns, and the first recovery still comes now.
            if (status.EffectTurn > 1)
                Statuses.FieldStatusAdd(status);
            Statuses.RunFieldStatus_Recover(status);
        }
    }

    /// <summary>Of those who are hurt, rather another one than the healer itself.</summary>
    private int FindWeakest(int healer) => OrvelBattleMainObj.EnemysManagerObj.GetEnemyAliveList().Where(static x => x.GetNowHP() < x.GetMaxHP())
        .OrderBy(static x => x.GetNowHP()).ThenBy(x => x.manageNum == healer).ThenByDescending(static x => x.manageNum).FirstOrDefault()?.manageNum ?? healer;
}
