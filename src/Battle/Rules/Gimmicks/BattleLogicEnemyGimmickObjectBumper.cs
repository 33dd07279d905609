using System.Numerics;

namespace Orvel.InGame;

/// <summary>A cloud that throws blocks back.</summary>
public sealed class BattleLogicEnemyGimmickObjectBumper : BattleLogicEnemyGimmickObjectPlaced
{
    private const float Width = 1.25f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        status.FactorSetting = effect.Value(0);
        status.SettedPosition = new Vector2(Aside(Width, characountForDelay + status.effectNum), Middle);
    }
}
