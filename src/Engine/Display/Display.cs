namespace Orvel.Engine;

/// <summary>How the player wants to see the picture. A window follows these at once; without one they only answer.</summary>
public static class Display
{
    private static float _renderScale = 1;

    /// <summary>Whether the picture is made for a screen that is held sideways, its left edge down: a window turns it upright, and lies itself.</summary>
    public static bool IsTurned { get; set; }

    /// <summary>
    /// How finely the picture is drawn: at most this share of 1080 × 1920 pixels, which a larger window enlarges, so that a
    /// weak machine has less to do. At 1 every pixel of the window is drawn.
    /// </summary>
    public static float RenderScale
    {
        get => _renderScale;
        set => _renderScale = Math.Clamp(value, 0.25f, 1);
    }

    /// <summary>The share of the pixels that is drawn of a picture of this width.</summary>
    internal static float ShareDrawnOf(int width) => _renderScale < 1 ? MathF.Min(1, _renderScale * Screen.Width / width) : 1;

    internal static void Reset() => (IsTurned, RenderScale) = (false, 1);
}
