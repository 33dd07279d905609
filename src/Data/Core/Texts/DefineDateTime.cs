namespace Orvel.Game;

/// <summary>
/// Times, periods and how they are told. The game lives in Japanese time wherever the player is, and its day turns at four
/// in the morning.
/// </summary>
public static class DefineDateTime
{
    public const int CHANGE_DATE_HOUR = 4;
    public const int CHANGE_DATE_MINUTES = 0;
    public const string CHANGE_DATE_HOUR_MARK = "AM";
    public const int DAILY_START_AM = 4;
    public const int DAILY_START_PM = 16;

    public static readonly TimeSpan TIME_ONE_MINUTES = TimeSpan.FromMinutes(1);
    public static readonly TimeSpan TIME_ONE_HOURS = TimeSpan.FromHours(1);
    public static readonly TimeSpan TIME_ONE_DAY = TimeSpan.FromDays(1);
    public static readonly TimeSpan TIME_ONE_YEARS = TimeSpan.FromDays(366);
    public static readonly DateTimeOffset UNIXEPOCH = DateTimeOffset.UnixEpoch;

    public static DateTimeOffset AddUnixTime_Seconds(long sec) => DateTimeOffset.FromUnixTimeSeconds(sec).ToOffset(ServerClock.Offset);

    public static DateTimeOffset AddUnixTime_MilliSeconds(long sec) => DateTimeOffset.FromUnixTimeMilliseconds(sec).ToOffset(ServerClock.Offset);

    /// <summary>Whether a period contains the moment; both its ends belong to it.</summary>
    public static bool IsBetweenTime(DateTimeOffset now, DateTimeOffset start, DateTimeOffset end) => start <= now && now <= end;

    /// <inheritdoc cref="IsBetweenTime(DateTimeOffset, DateTimeOffset, DateTimeOffset)"/>
    public static bool IsBetweenTime(DateTimeOffset now, int start, int end) => IsBetweenTime(now.ToUnixTimeSeconds(), start, end);

    /// <inheritdoc cref="IsBetweenTime(DateTimeOffset, DateTimeOffset, DateTimeOffset)"/>
    public static bool IsBetweenTime(long now, int start, int end) => start <= now && now <= end;

    /// <inheritdoc cref="IsBetweenTime(DateTimeOffset, DateTimeOffset, DateTimeOffset)"/>
    /// <param name="timeLeft">None outside the period.</param>
    public static bool IsBetweenTime(DateTimeOffset now, DateTimeOffset start, DateTimeOffset end, out TimeSpan timeLeft)
    {
        var isBetween = IsBetweenTime(now, start, end);
        timeLeft = isBetween ? end - now : TimeSpan.Zero;
        return isBetween;
    }

    /// <inheritdoc cref="IsBetweenTime(DateTimeOffset, DateTimeOffset, DateTimeOffset, out TimeSpan)"/>
    public static bool IsBetweenTime(DateTimeOffset now, int start, int end, out TimeSpan timeLeft) =>
        IsBetweenTime(now, AddUnixTime_Seconds(start), AddUnixTime_Seconds(end), out timeLeft);

    public static string GetLastPlayTime(DateTimeOffset now, DateTimeOffset lastLogin) =>
        "最終プレイ " + GetLastPlayTime_TextOnly(now, lastLogin);

    public static string GetLastPlayTime_TextOnly(DateTimeOffset now, DateTimeOffset lastLogin)
    {
        var span = now - lastLogin;
        if (span < TIME_ONE_MINUTES)
            return "1分未満";
        if (span < TIME_ONE_HOURS)
            return $"{span.Minutes}分前";
        if (span < TIME_ONE_DAY)
            return $"{span.Hours}時間前";
        return span < TIME_ONE_YEARS ? $"{span.Days}日前" : "1年以上前";
    }

    public static string GetPlayTime(DateTimeOffset createTime, DateTimeOffset now)
    {
        var span = now - createTime;
        return span < TIME_ONE_DAY ? $"{span.Hours}時間" : $"{span.Days}日{span.Hours}時間";
    }

    /// <summary>Whether an end is so far away that no player has to know it.</summary>
    public static bool IsFarAway(long unixSeconds) => AddUnixTime_Seconds(unixSeconds) - ServerClock.Instance.GetNow() > TIME_ONE_YEARS;

    /// <summary>The time that is left.</summary>
    public static string GetLimitTime(DateTimeOffset now, DateTimeOffset checkTime) => GetLimitTime(checkTime - now);

    /// <inheritdoc cref="GetLimitTime(DateTimeOffset, DateTimeOffset)"/>
    public static string GetLimitTime(TimeSpan span)
    {
        if (span < TIME_ONE_MINUTES)
            return "1分未満";
        if (span < TIME_ONE_DAY)
            return GetLimitTime_Short(span);
        return span.Hours > 0 ? $"{span.Days} 日と{span.Hours} 時間" : $"{span.Days} 日";
    }

    /// <summary>The time that is left, in its largest unit only.</summary>
    public static string GetLimitTime_Short(TimeSpan span)
    {
        if (span < TIME_ONE_MINUTES)
            return "1分";
        if (span < TIME_ONE_HOURS)
            return $"{span.Minutes}分";
        return span < TIME_ONE_DAY ? $"{span.Hours}時間" : $"{span.Days}日";
    }

    /// <summary>As long as <see cref="GetLimitTime(DateTimeOffset, DateTimeOffset)"/>, for the screens that ask for it by this name.</summary>
    public static string GetLimitTime_Short(DateTimeOffset now, DateTimeOffset checkTime) => GetLimitTime(now, checkTime);

    /// <summary>How long the player still has for something.</summary>
    public static string GetLimitString(DateTimeOffset end) => (end - ServerClock.Instance.GetNow()) switch
    {
        { TotalHours: < 1 } left => $"あと{Math.Max(left.Minutes, 1)}分",
        { TotalDays: < 1 } left => $"あと{left.Hours}時間",
        { Hours: > 0 } left => $"あと{left.Days}日と{left.Hours}時間",
        var left => $"あと{left.Days}日",
    };

    public static string GetLimitDateTime(DateTimeOffset date) => date.ToString("yyyy/MM/dd(ddd) HH:mmまで");

    /// <summary>The time left until the game day turns.</summary>
    public static TimeSpan GetResetPeriodTimeSpan()
    {
        var now = ServerClock.Instance.GetNow();
        return ExpiredDate(now, new DateTimeOffset(now.Date.AddHours(CHANGE_DATE_HOUR), now.Offset));
    }

    /// <summary>The time left until a reset that comes every day.</summary>
    public static TimeSpan ExpiredDate(DateTimeOffset now, DateTimeOffset reset) =>
        (now.Day == reset.Day && now >= reset ? reset.AddDays(1) : reset) - now;
}
