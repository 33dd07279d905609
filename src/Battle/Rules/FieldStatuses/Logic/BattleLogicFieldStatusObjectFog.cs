namespace Orvel.InGame;

/// <summary>Fog hides the top of the structure.</summary>
public sealed class BattleLogicFieldStatusObjectFog : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusType(FieldStatusManager manager)
    {
        if (!manager.CheckFieldStatus(Id))
            manager.FogViewOnOFF(false, null);
    }

    public override void OnRefreshFieldView(FieldStatusManager manager, FieldStatusManager.FieldStatus status) => manager.FogViewOnOFF(true, null);
}
