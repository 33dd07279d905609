namespace Orvel.Server.Tests;

/// <summary>Runs like any clock, and can be put forward.</summary>
public sealed class TestClock : TimeProvider
{
    private TimeSpan _ahead;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + _ahead;

    public override long GetTimestamp() => base.GetTimestamp() + (long)(_ahead.TotalSeconds * TimestampFrequency);

    public void Pass(TimeSpan time) => _ahead += time;

    /// <summary>Goes on to the next moment that reads so in Japan.</summary>
    public void PassTo(DayOfWeek day, int hour, int minute, int second)
    {
        var now = GetUtcNow().ToOffset(TimeSpan.FromHours(9));
        var then = now.Date.AddDays((7 + day - now.DayOfWeek) % 7) + new TimeSpan(hour, minute, second);
        Pass((then > now.DateTime ? then : then.AddDays(7)) - now.DateTime);
    }
}
