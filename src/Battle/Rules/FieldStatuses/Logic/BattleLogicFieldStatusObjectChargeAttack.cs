namespace Orvel.InGame;

/// <summary>An enemy gathers for a great blow. At the end it either strikes, or has been broken off.</summary>
public sealed class BattleLogicFieldStatusObjectChargeAttack : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusOne(FieldStatusManager manager, FieldStatusManager.FieldStatus status)
    {
        if (OrvelBattleMainObj.EnemysManagerObj.GetEnemyByManageNum(status.TargetNum) is not { } enemy)
            return;
        enemy.HideChargeCancelBar();
        if (FieldStatusManager.IsChargeAttackCanceled(status))
            manager.ChargeCanceledEnemyList.Add(enemy);
        else
            enemy.ActivateChargeAttack(status.SettedEffectPower);
    }
}
