/*
 * Limits vectors component by component, as an extension call.
 */
using System.Numerics;

namespace Orvel.Game;

public static class VectorExpansion
{
    /// <summary>
    /// Between zeros and threes, (5, -1, 2) becomes (3, 0, 2).
    /// </summary>
    public static Vector3 Clamp(this Vector3 target, Vector3 min, Vector3 max) => Vector3.Clamp(target, min, max);
}
