/*
 * Holds one measured value with its unit and limit; Time gets such a value from a single run of an
 * action on the calling thread.
 */
using System.Diagnostics;

namespace Orvel.Benchmarks;

/// <param name="Limit">The highest value that is good enough.</param>
internal readonly record struct Measurement(string What, double Value, string Unit, double Limit)
{
    public static Measurement Time(string what, double limitInMilliseconds, Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return new Measurement(what, Stopwatch.GetElapsedTime(start).TotalMilliseconds, "ms", limitInMilliseconds);
    }
}
