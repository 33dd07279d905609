/*
 * Sets damage, block keeping and place for both kinds of mine; the status type decides between
 * them.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>A firework that floats over the structure, or swings beside it.</summary>
public sealed class BattleLogicEnemyGimmickObjectMine(bool isBlockKept) : BattleLogicEnemyGimmickObjectPlaced
{
    private const float FloatingWidth = 1.5f, SwingingWidth = 1.25f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        SetDamage(status, effect);
        status.KeepsBlock = isBlockKept;
        // The effect's number goes into the seed, so mines with the same count but different
        // numbers are drawn with different seeds.
        var seed = characountForDelay + status.effectNum;
        status.SettedPosition = StatusType == FieldStatusManager.FieldStatus.FIELDSTATUS_FLOATMINE
            ? new Vector2(Aside(FloatingWidth, seed), OverTop) : new Vector2(Aside(SwingingWidth, seed), Middle);
    }
}
