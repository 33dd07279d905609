/*
 * Measures drawing with BattleScene: the time to the first picture, then busy and quiet frames in
 * a narrow and a wide window. Each measurement resets the engine and opens its own window, and the
 * window's Drawn event collects the picture times in a list. Run clears that list, so figures must
 * be read from it before the next call.
 */
using System.Diagnostics;
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>A full battle in a window, at two sizes. Leaves a picture of it behind.</summary>
internal sealed class DrawBenchmark : IBenchmark
{
    private const int Frames = 150, WarmUp = 45, Cores = 8;

    public string Name => "draw";

    /// <summary>
    /// The start must be measured first, as its time counts from the start of the process and would
    /// otherwise include the other measurements.
    /// </summary>
    public IEnumerable<Measurement> Run() =>
        [MeasureStart(), .. Measure(width: 608, limit: 12), .. Measure(width: 1080, limit: 25)];

    /// <summary>From the start of the process, its runtime included, to a battle on the screen.</summary>
    private static Measurement MeasureStart()
    {
        EngineState.Reset();
        using var window = new GameWindow("Orvel", 608);
        BattleScene.Make();
        Run(window, [], frames: 1);
        var passed = DateTime.Now - Process.GetCurrentProcess().StartTime;
        return new Measurement("process to first picture", passed.TotalMilliseconds, "ms", 1500);
    }

    private static IEnumerable<Measurement> Measure(int width, double limit)
    {
        EngineState.Reset();
        using var window = new GameWindow("Orvel", width);
        var pictures = new List<double>(capacity: Frames * 10);
        window.Drawn += pictures.Add;
        var scene = BattleScene.Make();
        // Leaves loading and first-time costs behind; the next Run throws these times away.
        Run(window, pictures, WarmUp);
        var processor = Process.GetCurrentProcess().TotalProcessorTime;
        Run(window, pictures, Frames);
        processor = Process.GetCurrentProcess().TotalProcessorTime - processor;
        yield return new Measurement($"median picture of a busy battle, {width} wide", Median(pictures), "ms", limit);
        // Divided by the pictures really drawn, not by the frames asked for. The limit allows for
        // eight cores that are busy at once.
        yield return new Measurement("processor time of a picture, all cores", processor.TotalMilliseconds / pictures.Count, "ms", limit * Cores);

        // The switch itself costs frames as well, so a second warm-up follows before allocations
        // are counted.
        scene.IsBusy = false;
        Run(window, pictures, WarmUp);
        var allocated = Run(window, pictures, Frames);
        // The limit is 0: a quiet frame may not allocate anything on this thread.
        yield return new Measurement("allocated in quiet frames", allocated, "B", 0);
        yield return new Measurement($"median picture of a quiet battle, {width} wide", Median(pictures), "ms", limit);
        Picture.Take(Path.Combine("artifacts", $"battle_{width}.png"));
    }

    /// <summary>Answers the bytes that the frames have allocated.</summary>
    private static long Run(GameWindow window, List<double> pictures, int frames)
    {
        pictures.Clear();
        var last = Clock.Frame + frames;
        // Made before the count begins, so the delegate isn't counted among the frames' own bytes.
        Func<bool> goesOn = () => Clock.Frame < last;
        var before = GC.GetAllocatedBytesForCurrentThread();
        window.Run(goesOn);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// Sorts the given list in place and needs at least one value. With an even number it takes the
    /// upper of the two in the middle: of 150 the one at index 75.
    /// </summary>
    private static double Median(List<double> values)
    {
        values.Sort();
        return values[values.Count / 2];
    }
}
