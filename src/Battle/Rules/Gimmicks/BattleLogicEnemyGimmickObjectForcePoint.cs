using System.Numerics;

namespace Orvel.InGame;

/// <summary>Something beside the structure that draws falling blocks near or blows them away.</summary>
public sealed class BattleLogicEnemyGimmickObjectForcePoint : BattleLogicEnemyGimmickObjectPlaced
{
    private const float Nearest = 1.24f, Farthest = 2.48f;

    protected override void Set(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay) => status.SettedPosition = new Vector2(
        OrvelBattleMainObj.RandamRangeForMultiFloat(Nearest, Farthest, characountForDelay * PlaceSeed + PlaceSeed) * Side(characountForDelay), OverTop);
}
