/*
 * Finds the object under a screen point for pointers, hovering and the wheel, by testing the
 * drawables there and their parents.
 */
using System.Numerics;

namespace Orvel.Engine;

/// <summary>Tells which element a touch meets.</summary>
internal static class TouchMap
{
    private static readonly List<Drawable> Found = [];

    public static SceneObject? Topmost(Vector2 screen)
    {
        Picture.At(screen, Found);
        // The first that passes wins, so the list's order decides; one that fails lets the touch
        // through to the next.
        foreach (var drawable in Found)
            if (IsTouchable(drawable))
                return drawable.Object;
        return null;
    }

    public static bool IsTouchable(Drawable drawable) => drawable is Element { IsTouchable: true } && LetsTouchesIn(drawable.Object);

    /// <summary>Whether all groups and canvases above take touches.</summary>
    private static bool LetsTouchesIn(SceneObject element)
    {
        // Begins with the element's own object. A Group blocks only while awake, an IForShow even
        // when not.
        for (var at = element; at != null; at = at.Parent)
            foreach (var component in at.ComponentSpan)
                if (component is Group { IsTouchable: false, IsAwake: true } or Canvas { IsTouchable: false } or IForShow)
                    return false;
        return true;
    }
}
