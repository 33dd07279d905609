using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Orvel.Engine;

/// <summary>
/// Pages that have been read and are not known to the graphics device yet. It takes them one after the other between the
/// pictures, so that no frame has to wait until it has many of them. The program keeps no pixels besides those of the device.
/// </summary>
internal static class FreshPages
{
    /// <summary>Milliseconds that a picture may wait for them.</summary>
    private const double Patience = 4;

    private static readonly ConcurrentQueue<(SKImage Pixels, TaskCompletionSource<SKImage> Taken)> Waiting = new();
    private static readonly ConcurrentQueue<SKImage> Replaced = new();

    /// <summary>Answers what is to be drawn instead of the pixels, which are given away; themselves where there is no device.</summary>
    public static Task<SKImage> HandOver(SKImage pixels)
    {
        if (Surfaces.Device == null)
            return Task.FromResult(pixels);
        var taken = new TaskCompletionSource<SKImage>(TaskCreationOptions.RunContinuationsAsynchronously);
        Waiting.Enqueue((pixels, taken));
        return taken.Task;
    }

    /// <summary>Takes what is shown no longer from the device, when no picture is being drawn.</summary>
    public static void LetGo(SKImage replaced) => Replaced.Enqueue(replaced);

    /// <summary>Lets the device take as many pages as a picture may wait for, and at least one.</summary>
    public static void TakeSome()
    {
        while (Replaced.TryDequeue(out var replaced))
            replaced.Dispose();
        for (var begun = Stopwatch.GetTimestamp(); TakeNext() && Stopwatch.GetElapsedTime(begun).TotalMilliseconds < Patience;)
        {
        }
    }

    /// <summary>False when none waits.</summary>
    public static bool TakeNext()
    {
        if (!Waiting.TryDequeue(out var next))
            return false;
        var (pixels, taken) = next;
        var texture = Surfaces.Device is { } device ? pixels.ToTextureImage(device) : null;
        if (texture != null)
            pixels.Dispose();
        taken.SetResult(texture ?? pixels);
        return true;
    }
}
