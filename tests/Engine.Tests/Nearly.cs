using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Orvel.Engine.Tests;

/// <summary>Compares points that were worked out on different ways.</summary>
internal sealed class Nearly : IEqualityComparer<Vector2>
{
    public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 1e-4f;

    public int GetHashCode([DisallowNull] Vector2 x) => 0;
}
