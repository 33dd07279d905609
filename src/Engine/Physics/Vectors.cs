/*
 * Converts between the two Vector2 types component by component and rotates vectors by an angle in
 * degrees.
 */
using System.Numerics;
using LibraryVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Orvel.Engine;

internal static class Vectors
{
    public static Vector2 ToNumerics(this LibraryVector x) => new(x.X, x.Y);

    public static LibraryVector ToLibrary(this Vector2 x) => new(x.X, x.Y);

    /// <summary>
    /// Turning (1, 0) by 90 gives about (0, 1).
    /// </summary>
    public static Vector2 Turned(this Vector2 x, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * (MathF.PI / 180));
        return new Vector2(x.X * cos - x.Y * sin, x.X * sin + x.Y * cos);
    }
}
