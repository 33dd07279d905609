using System.Numerics;

namespace Orvel.Engine;

/// <summary>A drawable on a canvas, as it is seen at the moment.</summary>
/// <param name="ToScreen">From its own space to the screen.</param>
/// <param name="Window">What the masks around it let through.</param>
internal readonly record struct Sight(Drawable Drawable, Matrix3x2 ToScreen, Area Window, float Alpha)
{
    public Area Area { get; } = Drawable.Bounds.Transformed(ToScreen);

    public bool Holds(Vector2 screen) => Area.Contains(screen) && Window.Contains(screen);
}
