/*
 * Makes three statuses, one for each height, and gives each its own column out of seven.
 * MakeStatuses sets the place in the grid first; Set then adds the damage, the delay and a small
 * shift to that place.
 */
using System.Numerics;

namespace Orvel.InGame;

/// <summary>A row of fireworks; no two hang over the same place.</summary>
public sealed class BattleLogicEnemyGimmickObjectFireWallBall : BattleLogicEnemyGimmickObjectPlaced
{
    private const float ColumnWidth = 0.8f, Width = 0.3f;
    private const int Columns = 7;

    private static readonly float[] Heights = [-0.2f, 0.1f, 0.4f];

    protected override IEnumerable<FieldStatusManager.FieldStatus> MakeStatuses(EnemyManager enemy, EnemySkillEffect effect)
    {
        var free = Enumerable.Range(0, Columns).ToList();
        for (var i = 0; i < Heights.Length; i++)
        {
            // The column is taken out of the list after the draw, so the next draw cannot return
            // it.
            var column = free[OrvelBattleMainObj.RandamRangeForMultiInt(0, free.Count, PlaceSeed + i)];
            free.Remove(column);
            var status = Controller.SetDisturbStatusBaseSettingByEnemy(enemy, effect, StatusType);
            status.PlaceInRow = i;
            // Columns 0 to 6 lie round the middle one, 3: column 5 gives (5 − 3) × 0.8 = 1.6.
            status.SettedPosition = new Vector2((column - Columns / 2) * ColumnWidth, Middle + Heights[i]);
            yield return status;
        }
    }

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        SetDamage(status, effect);
        (status.KeepsBlock, status.SkillDelay) = (true, effect.Value(1));
        // Added to the grid place, not put in its stead.
        status.SettedPosition += new Vector2(Aside(Width, characountForDelay), 0);
    }
}
