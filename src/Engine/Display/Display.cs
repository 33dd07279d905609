namespace Orvel.Engine;

/// <summary>How the player wants to see the picture. A window follows these at once; without one they only answer.</summary>
public static class Display
{
    private static float _renderScale = 1;

    public static bool IsFullScreen { get; set; }

    /// <summary>The share of the window's resolution that is drawn; below 1 a weak machine has less to do.</summary>
    public static float RenderScale
    {
        get => _renderScale;
        set => _renderScale = Math.Clamp(value, 0.25f, 1);
    }

    internal static void Reset() => (IsFullScreen, RenderScale) = (false, 1);
}
