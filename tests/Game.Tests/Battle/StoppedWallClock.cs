namespace Orvel.Game.Tests.Battle;

/// <summary>A wall clock that tells one moment, however many frames it takes to load what is asked for then.</summary>
/// <param name="ahead">How far its time stamps, which go on, are ahead of the machine's.</param>
internal sealed class StoppedWallClock(DateTimeOffset now, TimeSpan ahead = default) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => now;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long GetTimestamp() => base.GetTimestamp() + (long)(ahead.TotalSeconds * TimestampFrequency);
}
