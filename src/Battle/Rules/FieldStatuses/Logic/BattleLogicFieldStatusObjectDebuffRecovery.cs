namespace Orvel.InGame;

/// <summary>Takes from the party what enemies have weakened it with: the work of one effect, or of all.</summary>
public sealed class BattleLogicFieldStatusObjectDebuffRecovery(bool isFull) : BattleLogicFieldStatusCondition(ConditionType.Buff)
{
    public override RecoverKind RecoverKind => RecoverKind.Status;

    public override void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status) => manager.FreeParty(
        isFull ? manager.CheckEffect_BuffParamDown : x => x.StatusType == OrvelBattleMainObj.EnemyGimmickLogicManager.GetLogic((int)status.SettedEffectPower).StatusType);
}
