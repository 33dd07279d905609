namespace Orvel.Engine;

/// <summary>A wall clock that goes on with the logic frames, so that dates and frame times agree at any speed.</summary>
public sealed class FrameWallClock(DateTimeOffset start) : TimeProvider
{
    private readonly double _begun = Clock.RealTime;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => start + Passed;

    public override long GetTimestamp() => Passed.Ticks;

    private TimeSpan Passed => TimeSpan.FromSeconds(Clock.RealTime - _begun);
}
