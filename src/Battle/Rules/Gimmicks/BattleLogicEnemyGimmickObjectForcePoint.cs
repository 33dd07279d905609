using System.Numerics;

namespace Orvel.InGame;

/// <summary>Something beside the structure that draws falling blocks near or blows them away.</summary>
public sealed class BattleLogicEnemyGimmickObjectForcePoint : BattleLogicEnemyGimmickObjectPlaced
{
    /// <summary>Beside the structure. Farther to the right the next block is shown, and would hide it.</summary>
    private const float Nearest = 1.24f, FarthestLeft = 2.48f, FarthestRight = 1.5f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        var side = Side(characountForDelay);
        var aside = OrvelBattleMainObj.RandamRangeForMultiFloat(Nearest, side > 0 ? FarthestRight : FarthestLeft, characountForDelay * PlaceSeed + PlaceSeed);
        status.SettedPosition = new Vector2(aside * side, OverTop);
    }
}
