using System.Numerics;

namespace Orvel.Engine;

/// <summary>The picture as the game knows it, whatever the window's size: its origin is the lower left corner.</summary>
public static class Screen
{
    public const int Width = 1080, Height = 1920;

    /// <summary>Drawings are made in the units of canvases; so many of them are one unit of the world.</summary>
    public const float UnitsInWorld = 192;

    public static Vector2 Size => new(Width, Height);

    public static Area Area => new(Vector2.Zero, Size);
}
