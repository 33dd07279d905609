namespace Orvel.Game.Tests.Battle;

/// <summary>A wall clock that tells one moment, however many frames it takes to load what is asked for then.</summary>
internal sealed class StoppedWallClock(DateTimeOffset now) : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => now;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
}
