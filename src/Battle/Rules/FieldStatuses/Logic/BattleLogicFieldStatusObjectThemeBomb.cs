namespace Orvel.InGame;

/// <summary>A bomb's time is over: it vanishes when its task is done, else it explodes.</summary>
public sealed class BattleLogicFieldStatusObjectThemeBomb : BattleLogicFieldStatusObjectBase
{
    public override void OnFieldViewRemoveAtStatusOne(FieldStatusManager manager, FieldStatusManager.FieldStatus status)
    {
        if (status.IsNoEffect)
            return;
        if (FieldStatusManager.IsThemeBombAccomplished(status))
            manager.ThemeBombManager.ReserveClear(status);
        else
            manager.ThemeBombManager.ReserveExplosion(status);
    }
}
