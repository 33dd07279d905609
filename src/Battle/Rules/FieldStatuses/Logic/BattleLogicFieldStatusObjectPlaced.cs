namespace Orvel.InGame;

/// <summary>Something hangs over the field as long as such a status lasts.</summary>
public sealed class BattleLogicFieldStatusObjectPlaced : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusOne(FieldStatusManager manager, FieldStatusManager.FieldStatus status) => manager.FieldStatusViewManagerObj.EndObject(status);

    public override void OnRefreshFieldView(FieldStatusManager manager, FieldStatusManager.FieldStatus status) => manager.FieldStatusViewManagerObj.ResetObject(status);

    public override void Multi_SyncOrvelObjectsPositionHitToFieldObject(FieldStatusManager.FieldStatus status, OrvelObject block) =>
        OrvelBattleMainObj.fieldStatusManagerObj.FieldStatusViewManagerObj.ShareHit(status, block);
}
