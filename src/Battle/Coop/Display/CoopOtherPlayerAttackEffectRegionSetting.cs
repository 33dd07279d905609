using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Where the others' blows meet the boss, and from where they come: so that he, his damage and all figures can be seen.</summary>
public sealed class CoopOtherPlayerAttackEffectRegionSetting : Component
{
    private readonly Region hitEffectRegion = new();
    private readonly AttackRegion normalAttackRegion = new(), spAttackRegion = new();

    private static RandomSource Random => RandomSource.Shared;

    public Vector2 GetRandomHitEffectPosition()
    {
        var (from, to) = (hitEffectRegion.Min.WorldPosition, hitEffectRegion.Max.WorldPosition);
        return new Vector2(Random.Next(from.X, to.X), Random.Next(from.Y, to.Y));
    }

    /// <summary>Where he stands who strikes, and how steeply. From the right he is mirrored.</summary>
    public Placement GetRandomAttack(bool isSkill)
    {
        var sides = isSkill ? spAttackRegion : normalAttackRegion;
        var isFromLeft = Random.Next(0, 2) == 0;
        var (from, to) = isFromLeft ? (sides.FromLeft.Min, sides.FromLeft.Max) : (sides.FromRight.Min, sides.FromRight.Max);
        return new Placement(Vector2.Lerp(from.WorldPosition, to.WorldPosition, Random.Next(0f, 1f)), Random.Next(from.Angle, to.Angle), new Vector2(isFromLeft ? 1 : -1, 1));
    }

    /// <summary>Two opposite ends.</summary>
    [Serializable]
    public sealed class Region
    {
        public SceneObject Min = null!, Max = null!;
    }

    [Serializable]
    public sealed class AttackRegion
    {
        public Region FromLeft = new(), FromRight = new();
    }
}
