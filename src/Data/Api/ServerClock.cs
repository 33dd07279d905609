using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// The game's clock: the server's time at the last login, the device's before it, and the real time that has passed since.
/// Changing the device's clock does not change it.
/// </summary>
public sealed class ServerClock
{
    /// <summary>Every moment of the clock is told in this offset, wherever the player is.</summary>
    public static readonly TimeSpan Offset = TimeSpan.FromHours(9);

    private static readonly TimeSpan LongestDrift = TimeSpan.FromMinutes(1);

    private DateTimeOffset _baseTime, _deviceTime;
    private long _setAt;

    private ServerClock() => SetFromDeviceTime();

    public static ServerClock Instance { get; private set; } = new();

    public ServerClockKind Kind { get; private set; }

    /// <summary>
    /// Elapsed time leaves out a machine's sleep, its clock does not. Where the two disagree, either it has slept, or somebody has
    /// set its clock: only the server knows what time it is.
    /// </summary>
    public bool IsInDoubt => (Clock.Wall.GetUtcNow() - _deviceTime - Clock.Wall.GetElapsedTime(_setAt)).Duration() >= LongestDrift;

    public static void CreateInstance() => Instance = new ServerClock();

    public static ServerClockKind KindFromMode(int mode) => mode switch
    {
        2 => ServerClockKind.PERSONAL,
        3 => ServerClockKind.GLOBAL,
        _ => ServerClockKind.NORMAL,
    };

    public void SetFromDeviceTime() => SetTime(Clock.Wall.GetUtcNow().ToUnixTimeSeconds(), ServerClockKind.NORMAL);

    public void SetTime(TimeResult told) => SetTime(told.time, KindFromMode(told.mode));

    public void SetTime(long unixSeconds, ServerClockKind kind)
    {
        Kind = kind;
        _baseTime = DateTimeOffset.FromUnixTimeSeconds(unixSeconds).ToOffset(Offset);
        (_deviceTime, _setAt) = (Clock.Wall.GetUtcNow(), Clock.Wall.GetTimestamp());
        Log.Debug($"SystemTime : {_baseTime} [{kind}]");
    }

    public DateTimeOffset GetNow() => _baseTime + Clock.Wall.GetElapsedTime(_setAt);

    public long GetNowUnixSeconds() => GetNow().ToUnixTimeSeconds();
}
