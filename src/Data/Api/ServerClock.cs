using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// The game's clock: the server's time at the last login, the device's before it, and the real time that has passed since.
/// Changing the device's clock does not change it.
/// </summary>
public sealed class ServerClock
{
    /// <summary>Every moment of the clock is told in this offset, wherever the player is.</summary>
    public static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    private DateTimeOffset _baseTime;
    private long _setAt;

    private ServerClock() => SetFromDeviceTime();

    public static ServerClock Instance { get; private set; } = new();

    public ServerClockKind Kind { get; private set; }

    public static void CreateInstance() => Instance = new ServerClock();

    public static ServerClockKind KindFromMode(int mode) => mode switch
    {
        2 => ServerClockKind.PERSONAL,
        3 => ServerClockKind.GLOBAL,
        _ => ServerClockKind.NORMAL,
    };

    public void SetFromDeviceTime() => SetTime(Clock.Wall.GetUtcNow().ToUnixTimeSeconds(), ServerClockKind.NORMAL);

    public void SetTime(long unixSeconds, ServerClockKind kind)
    {
        Kind = kind;
        _baseTime = DateTimeOffset.FromUnixTimeSeconds(unixSeconds).ToOffset(Offset);
        _setAt = Clock.Wall.GetTimestamp();
        Log.Debug($"SystemTime : {_baseTime} [{kind}]");
    }

    public DateTimeOffset GetNow() => _baseTime + Clock.Wall.GetElapsedTime(_setAt);

    public long GetNowUnixSeconds() => GetNow().ToUnixTimeSeconds();
}
