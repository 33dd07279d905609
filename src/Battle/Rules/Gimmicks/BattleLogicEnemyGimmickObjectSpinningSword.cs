/*
 * Places the wheel at exactly 0.9 or −0.9 from the middle; only the side is drawn, and the second
 * value becomes its factor.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>A wheel of fans at one side of the structure.</summary>
public sealed class BattleLogicEnemyGimmickObjectSpinningSword : BattleLogicEnemyGimmickObjectPlaced
{
    private const float FromMiddle = 0.9f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        SetDamage(status, effect);
        status.FactorSetting = effect.Value(1);
        status.SettedPosition = new Vector2(FromMiddle * Side(characountForDelay), Middle);
    }
}
