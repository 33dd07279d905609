using System.Collections.Concurrent;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Pages that have been loaded and not been drawn yet. The window hands them to the graphics device while it has nothing else
/// to do; otherwise the frame that first shows a large one would have to wait for that.
/// </summary>
internal static class FreshPages
{
    private static readonly ConcurrentQueue<SKImage> Waiting = new();

    public static void Add(SKImage page)
    {
        if (Surfaces.Device != null)
            Waiting.Enqueue(page);
    }

    /// <summary>Hands over one page. False when none waits.</summary>
    public static bool HandOverNext()
    {
        if (Surfaces.Device == null || !Waiting.TryDequeue(out var page))
            return false;
        // Skia keeps what it has made for a picture and finds it again when that is drawn.
        page.ToTextureImage(Surfaces.Device)?.Dispose();
        return true;
    }
}
