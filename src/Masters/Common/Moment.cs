namespace Orvel.Masters;

/// <summary>
/// A point in time as the game's periods and days are measured.
/// The game day turns at 04:00 in Japan, wherever the player is.
/// </summary>
/// <param name="Grace">Seconds for which a period that has just ended still counts.</param>
public readonly record struct Moment(long UnixSeconds, int Grace = 0)
{
    private const int SecondsADay = 86400;
    private const int DayTurn = 5 * 3600;

    /// <summary>The number of the game day; it rises by one at every turn.</summary>
    public long Day => Turns(SecondsADay);

    /// <summary>The number of the half day, which turns at 04:00 and 16:00.</summary>
    public long HalfDay => Turns(SecondsADay / 2);

    /// <summary>The number of the week, which turns on Mondays.</summary>
    public long Week => (Day + 3) / 7;

    /// <summary>The turn at which the next week begins, in Unix seconds.</summary>
    public long NextWeek => StartOfDay((Week + 1) * 7 - 3);

    public DayOfWeek Weekday => (DayOfWeek)((Day + 4) % 7);

    /// <summary>The earliest moment that still counts as this one.</summary>
    public Moment Earliest => new(UnixSeconds - Grace);

    public static implicit operator Moment(long unixSeconds) => new(unixSeconds);

    /// <summary>The turn at which a game day begins, in Unix seconds.</summary>
    public static long StartOfDay(long day) => day * SecondsADay - DayTurn;

    /// <summary>Whether a period contains the moment; both its ends belong to it.</summary>
    public bool IsWithin(long start, long end) => start <= UnixSeconds && Earliest.UnixSeconds <= end;

    private long Turns(int seconds) => (UnixSeconds + DayTurn) / seconds;
}
