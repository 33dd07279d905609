using System.Numerics;

namespace Orvel.Engine;

/// <summary>Stands its active children side by side, from left to right.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override float Along(Vector2 x) => x.X;

    private protected override float Across(Vector2 x) => x.Y;

    private protected override Vector2 Sized(float along, float across) => new(along, across);
}
