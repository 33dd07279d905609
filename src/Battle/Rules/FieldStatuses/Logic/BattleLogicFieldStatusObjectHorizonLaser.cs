namespace Orvel.InGame;

/// <summary>Lightning runs across the field.</summary>
public sealed class BattleLogicFieldStatusObjectHorizonLaser : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusType(FieldStatusManager manager)
    {
        if (!manager.CheckFieldStatus(Id))
            manager.FieldStatusViewManagerObj.DisturbHorizonLaserViewOnOFF(false);
    }

    public override void OnRefreshFieldView(FieldStatusManager manager, FieldStatusManager.FieldStatus status) => manager.DisturbHorizonLaser_InitSet(status);

    public override void Multi_SyncOrvelObjectsPositionHitToFieldObject(FieldStatusManager.FieldStatus status, OrvelObject block) =>
        OrvelBattleMainObj.fieldStatusManagerObj.FieldStatusViewManagerObj.ShareHorizonLaserHit(block);
}
