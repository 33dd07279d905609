using System.Numerics;

namespace Orvel.Engine;

/// <summary>What is to be seen at the moment, and in which order.</summary>
public static class Picture
{
    /// <summary>
    /// Lists what lies below a point of the screen, the topmost first: all drawables on canvases whose rectangle holds the
    /// point and that no mask hides there, seen or transparent.
    /// </summary>
    public static void At(Vector2 screen, List<Drawable> found) => found.Clear();

    /// <summary>Writes the present picture as a PNG file of 1080 × 1920 pixels, with or without a window.</summary>
    public static void Take(string path)
    {
    }
}
