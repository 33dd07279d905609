/*
 * Plays a night's sleep of the device against a fake server and checks which clock the game goes
 * by afterwards. The constructor sets a hand-moved wall clock, starts the server clock at a known
 * second and adds a ClockKeeper; the tests then move the device's time and run frames so that the
 * keeper can notice. With a session token the time comes from the server and the player data is
 * asked for again, without one the device's date is taken.
 */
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
    public void After_a_sleep_the_server_tells_the_time_and_what_it_has_brought()
    {
        ApiCrypto.SessionToken = "token";
        // The server notes a request before it asks for the answer, so a count of 1 means the very
        // first one, which is cut off. The later time is 3 hours awake plus 6 asleep after
        // Evening.
        _server.Answer = request => _server.Requests.Count == 1 ? (0, "") : (200, request.Path == "/v1/time"
            ? $$"""{"time":{{Evening + 9 * Hour}},"mode":0}"""
            : """{"player":{},"player_stamina":{"stamina":60,"max_stamina":50},"player_titles":[],"player_club":{}}""");
        var shownStamina = 0;
        void Show() => shownStamina = OutGameUserData.Instance.PlayerStamina;
        OutGameUserData.Instance.Init(Show);
        _device.Pass(TimeSpan.FromHours(3));
        FinishOutsideWork();
        // Three hours awake move date and counter alike, so there is nothing to ask the server
        // about.
        Assert.Empty(_server.Requests);
        Assert.Equal(Evening + 3 * Hour, ServerClock.Instance.GetNowUnixSeconds());

        _device.Sleep(TimeSpan.FromHours(6));
        // A round is one second of frames followed by the network's work, so that an answer can
        // arrive before the next second is played.
        for (var second = 0; second < 10; second++)
        {
            Frames(Clock.FramesPerSecond);
            FinishOutsideWork();
        }
        OutGameUserData.Instance.Leave(Show);

        // The lost question and its repetition come first; the player is asked for once the time
        // is known.
        Assert.Equal(["/v1/time", "/v1/time", "/v1/getPlayer"], _server.Paths);
        Assert.Equal(Evening + 9 * Hour, ServerClock.Instance.GetNowUnixSeconds());
        Assert.Equal(60, shownStamina);
    }

    [Fact]
    public void Before_the_login_the_device_tells_it()
    {
        _device.Sleep(TimeSpan.FromHours(6));
        Frames(1);
        // The device's date lies in 2010 and Evening in 2023, so the two agree only if the keeper
        // has really taken the device's time over.
        Assert.Equal(_device.GetUtcNow().ToUnixTimeSeconds(), ServerClock.Instance.GetNowUnixSeconds());
    }

    /// <summary>What it counts stands still while the machine sleeps, its date does not.</summary>
    private sealed class SleepyClock : TimeProvider
    {
        private TimeSpan _awake, _asleep;

        /// <summary>
        /// Must fit GetTimestamp, which counts in ticks: 3 hours awake are 108,000,000,000 ticks,
        /// which at 10,000,000 a second make 10,800 seconds.
        /// </summary>
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddYears(40) + _awake + _asleep;

        public override long GetTimestamp() => _awake.Ticks;

        public void Pass(TimeSpan time) => _awake += time;

        public void Sleep(TimeSpan time) => _asleep += time;
    }
}
