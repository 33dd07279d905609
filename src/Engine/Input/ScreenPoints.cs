using System.Numerics;

namespace Orvel.Engine;

/// <summary>Leads between pixels of the <see cref="Screen"/> and the space of an object, whether it lies on a canvas or in the world.</summary>
public static class ScreenPoints
{
    public static Vector2 FromScreen(this SceneObject x, Vector2 screen)
    {
        var world = x.Above<Canvas>() is { } canvas ? canvas.FromScreen(screen) : Camera.Main?.FromScreen(screen) ?? screen;
        return x.FromWorld(world);
    }

    public static Vector2 ToScreen(this SceneObject x, Vector2 own)
    {
        var world = x.ToWorld(own);
        return x.Above<Canvas>() is { } canvas ? canvas.ToScreen(world) : Camera.Main?.ToScreen(world) ?? world;
    }

    /// <summary>The upright rectangle of the screen around an object's rectangle, or its place where it has none.</summary>
    public static Area AreaOnScreen(this SceneObject x)
    {
        var area = x.Rectangle?.Area ?? default;
        var (a, b) = (x.ToScreen(area.Min), x.ToScreen(area.Max));
        var (c, d) = (x.ToScreen(new Vector2(area.Min.X, area.Max.Y)), x.ToScreen(new Vector2(area.Max.X, area.Min.Y)));
        return Area.Between(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
    }
}
