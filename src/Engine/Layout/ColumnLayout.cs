using System.Numerics;

namespace Orvel.Engine;

/// <summary>Stands its active children one below the other, from the top down.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override float Along(Vector2 x) => x.Y;

    private protected override float Across(Vector2 x) => x.X;

    private protected override Vector2 Sized(float along, float across) => new(across, along);
}
