namespace Orvel.InGame;

/// <summary>Exchanges the coming blocks.</summary>
public sealed class BattleLogicEnemyGimmickObjectBlockChange : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        (status.FallDamageRateType, status.FallDamage) = (effect.RateType(1), effect.Value(1));
        Statuses.FieldStatusAdd(status);
        var battle = OrvelBattleMainObj;
        var place = battle.AddgeneOrvelObjectPosition with { Y = battle.fallPosControllerObj.FallPosPoint.WorldPosition.Y + battle.GetFallNeedMoveY() };
        if (Play(EnemyDisturbEffectManager.EnemyDisturb.Blockchange) is { } show)
            show.Object.WorldPosition = place;
    }
}
