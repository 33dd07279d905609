using System.Diagnostics;
using System.Globalization;

namespace Orvel.Engine;

/// <summary>What the logic frames since the last start have cost.</summary>
public static class FrameStatistics
{
    private const double Megabyte = 1024 * 1024;

    private static readonly List<double> Milliseconds = new(capacity: 4096);
    private static bool _isStarted;
    private static long _begun, _allocatedBefore;
    private static double _memoryBefore;

    /// <summary>On one line: frames, median and 99th percentile of their work, bytes allocated a frame, memory and its growth.</summary>
    public static string Summary()
    {
        var allocated = GC.GetTotalAllocatedBytes() - _allocatedBefore;
        var memory = MemoryInMegabytes;
        return string.Create(CultureInfo.InvariantCulture,
            $"frames {Milliseconds.Count}, work {Percentile(0.5):0.00} ms median {Percentile(0.99):0.00} ms p99, allocated {allocated / Math.Max(1, Milliseconds.Count)} bytes a frame, memory {memory:0} MB ({memory - _memoryBefore:+0;-0;+0})");
    }

    public static void Restart()
    {
        _isStarted = true;
        Milliseconds.Clear();
        _allocatedBefore = GC.GetTotalAllocatedBytes();
        _memoryBefore = MemoryInMegabytes;
    }

    /// <summary>Milliseconds of work that such a share of the frames has not exceeded.</summary>
    public static double Percentile(double share)
    {
        Milliseconds.Sort();
        return Milliseconds.Count == 0 ? 0 : Milliseconds[(int)Math.Min(Milliseconds.Count - 1, Milliseconds.Count * share)];
    }

    /// <summary>How long the present frame has taken until now.</summary>
    internal static double MillisecondsOfFrame => Stopwatch.GetElapsedTime(_begun).TotalMilliseconds;

    internal static void Begin() => _begun = Stopwatch.GetTimestamp();

    internal static void End()
    {
        if (_isStarted)
            Milliseconds.Add(MillisecondsOfFrame);
    }

    private static double MemoryInMegabytes => Environment.WorkingSet / Megabyte;
}
