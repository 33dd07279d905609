using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Gathers for a great blow over some turns. Enough damage in the meantime breaks it off.</summary>
public sealed class BattleLogicEnemyGimmickObjectChargeAttack : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        if (OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(status.TargetNum) is not { } enemy)
            return;
        (status.SettedEffectPower, status.DamageToBreak) = (effect.Value(0) / FieldStatusManager.Whole, effect.Value(1));
        enemy.OnDamageHpEvent += CountDamage;
        Statuses.AddRemoveEvent(status, () => enemy.OnDamageHpEvent -= CountDamage);
        Statuses.FieldStatusAdd(status);
        Play(EnemyDisturbEffectManager.EnemyDisturb.ChargeAttack)?.At(DisturbMoment.ChargeEffectStart, () =>
        {
            enemy.EnemyForEffectObj?.PlayAnimationChargeStart();
            enemy.ShowChargeCancelBar(status.DamageToBreak);
            enemy.ChargeCancelBar?.ChargeCountDown.ShowCountDownAsync(status.EffectTurn, null, null).Forget(enemy);
        });

        void CountDamage(int damage)
        {
            status.DamageTaken += damage;
            enemy.ChargeCancelBar?.UpdateCancelDamage(status.DamageTaken);
        }
    }
}
