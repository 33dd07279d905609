using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Pages that have been read and are not known to the graphics device yet. It takes them one after the other between the
/// pictures, so that no frame has to wait until it has many of them.
/// </summary>
internal static class FreshPages
{
    /// <summary>Milliseconds that a picture may wait for them.</summary>
    private const double Patience = 4;

    private static readonly ConcurrentQueue<(SKImage Page, TaskCompletionSource Taken)> Waiting = new();

    /// <summary>Completes when the page can be drawn at once.</summary>
    public static Task HandOver(SKImage page)
    {
        if (Surfaces.Device == null)
            return Task.CompletedTask;
        var taken = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        Waiting.Enqueue((page, taken));
        return taken.Task;
    }

    /// <summary>Lets the device take as many pages as a picture may wait for, and at least one.</summary>
    public static void TakeSome()
    {
        for (var begun = Stopwatch.GetTimestamp(); TakeNext() && Stopwatch.GetElapsedTime(begun).TotalMilliseconds < Patience;)
        {
        }
    }

    /// <summary>False when none waits.</summary>
    public static bool TakeNext()
    {
        if (!Waiting.TryDequeue(out var next))
            return false;
        // Skia keeps what it has made for a picture, and finds it again when that is drawn.
        if (Surfaces.Device is { } device)
            next.Page.ToTextureImage(device)?.Dispose();
        next.Taken.SetResult();
        return true;
    }
}
