namespace Orvel.Engine;

/// <summary>
/// A wall clock that goes on with the logic frames, so that dates and frame times agree at any speed. It has the zone of the
/// clock that it replaces, and its time stamps follow that one's: what has been measured from them stays right.
/// </summary>
public sealed class FrameWallClock(DateTimeOffset start) : TimeProvider
{
    private readonly double _begun = Clock.RealTime;
    private readonly long _firstStamp = Clock.Wall.GetTimestamp();

    public override long TimestampFrequency { get; } = Clock.Wall.TimestampFrequency;

    public override TimeZoneInfo LocalTimeZone { get; } = Clock.Wall.LocalTimeZone;

    public override DateTimeOffset GetUtcNow() => start + TimeSpan.FromSeconds(Passed);

    public override long GetTimestamp() => _firstStamp + (long)(Passed * TimestampFrequency);

    private double Passed => Clock.RealTime - _begun;
}
