namespace Orvel.InGame;

/// <summary>Wind that blows falling blocks aside.</summary>
public sealed class BattleLogicFieldStatusObjectCrossWind : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusType(FieldStatusManager manager)
    {
        if (!manager.CheckFieldStatus(Id))
            manager.DisturbCrossWindViewOnOFF(false, null);
    }

    public override void OnRefreshFieldView(FieldStatusManager manager, FieldStatusManager.FieldStatus status)
    {
        manager.DisturbCrossWindViewOnOFF(true, null);
        manager.DisturbCrossWind_SetPosAndFrip(status.SettedPosition);
    }
}
