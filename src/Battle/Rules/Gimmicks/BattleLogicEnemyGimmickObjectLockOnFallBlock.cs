/*
 * Draws a place up to 1.75 to either side and stores the damage for the block that falls later.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>Aims at the structure; after the next drop a block falls from there.</summary>
public sealed class BattleLogicEnemyGimmickObjectLockOnFallBlock : BattleLogicEnemyGimmickObjectPlaced
{
    private const float Width = 1.75f, Above = 0.5f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        var battle = OrvelBattleMainObj;
        (status.FallDamageRateType, status.FallDamage, status.EffectTurn) = (effect.RateType(1), effect.Value(1), 1);
        // The height counts from the fall point plus the move still needed for the fall, so it
        // follows the structure as it grows.
        status.SettedPosition = new Vector2(Aside(Width, characountForDelay), battle.fallPosControllerObj.FallPosPoint.WorldPosition.Y + battle.GetFallNeedMoveY() + Above);
    }
}
