using Orvel.Engine;

namespace Orvel.Game.Tests.Api;

public sealed class ClockKeeperTests : GameTest, IDisposable
{
    private const long Evening = 1_700_000_000, Hour = 3600;

    private readonly FakeServer _server = new();
    private readonly SleepyClock _device = new();

    public ClockKeeperTests()
    {
        Clock.Wall = _device;
        ServerClock.Instance.SetTime(Evening, ServerClockKind.NORMAL);
        new SceneObject("clock").Add<ClockKeeper>();
    }

    public void Dispose() => _server.Dispose();

    /// <summary>The first answer is lost, as the network wakes up last.</summary>
    [Fact]
    public void After_a_sleep_the_server_tells_the_time()
    {
        ApiCrypto.SessionToken = "token";
        _server.Answer = _ => _server.Requests.Count == 1 ? (0, "") : (200, $$"""{"time":{{Evening + 9 * Hour}},"mode":0}""");
        _device.Pass(TimeSpan.FromHours(3));
        FinishOutsideWork();
        Assert.Empty(_server.Requests);
        Assert.Equal(Evening + 3 * Hour, ServerClock.Instance.GetNowUnixSeconds());

        _device.Sleep(TimeSpan.FromHours(6));
        for (var second = 0; second < 10; second++)
            {
            Frames(Clock.FramesPerSecond);
            FinishOutsideWork();
        }

        Assert.Equal(["/v1/time", "/v1/time"], _server.Paths);
        Assert.Equal(Evening + 9 * Hour, ServerClock.Instance.GetNowUnixSeconds());
    }

    [Fact]
    public void Before_the_login_the_device_tells_it()
    {
        _device.Sleep(TimeSpan.FromHours(6));
        Frames(1);
        Assert.Equal(_device.GetUtcNow().ToUnixTimeSeconds(), ServerClock.Instance.GetNowUnixSeconds());
    }

    /// <summary>What it counts stands still while the machine sleeps, its date does not.</summary>
    private sealed class SleepyClock : TimeProvider
    {
        private TimeSpan _awake, _asleep;

        public override long TimestampFrequency => TimeSpan.TicksPerSecond;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddYears(40) + _awake + _asleep;

        public override long GetTimestamp() => _awake.Ticks;

        public void Pass(TimeSpan time) => _awake += time;

        public void Sleep(TimeSpan time) => _asleep += time;
    }
}
