using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class DayTests
{
    private const int OnceADay = 14000010;
    private const int ThreeADay = 3001001;
    private const int TwentyAWeek = 3001002;
    private const int StartDash = 1, EveryDay = 2, Welcome = 3;

    [Fact]
    public async Task On_Monday_at_four_the_day_and_the_week_begin_anew_and_not_a_second_earlier()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Clock.PassTo(DayOfWeek.Sunday, 12, 0, 0);
        server.Arrange(player, account =>
        {
            account.Store(KnownItem.Coin, 100_000);
            foreach (var id in (int[])[301, 302, 201])
                account.Missions.Set(account.Missions.Find(id)! with { progress_count = 1 });
        });
        var log = (await player.Prepare(OnceADay)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog(use_skills: [])));
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay, TwentyAWeek], [3, 20]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));

        server.Clock.PassTo(DayOfWeek.Monday, 3, 59, 57);
        Assert.Equal(21, await Refused(() => player.Prepare(OnceADay)));
        Assert.Equal(21, await Refused(() => player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [1]))));
        Assert.Equal(2, Progress(await player.State(), 301));

        server.Clock.PassTo(DayOfWeek.Monday, 4, 0, 0);
        var state = await player.State();
        Assert.Equal((0, 0), (Progress(state, 301), Progress(state, 302)));
        Assert.Equal(1, Progress(state, 201));
        await player.Prepare(OnceADay);
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay, TwentyAWeek], [3, 20]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));
        Assert.Equal(21, await Refused(() => player.Send(Endpoints.RecoverStaminaApi, new("daily"))));
    }

    [Fact]
    public async Task Time_goes_on_after_a_clock_that_was_ahead_is_put_right()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Clock.Pass(TimeSpan.FromDays(400));
        server.Arrange(player, account => account.Store(KnownItem.Coin, 100_000));
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [3]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));
        server.Arrange(player, account => Stamina.Add(account, -Stamina.Held(account)));
        var tired = (await player.State()).player_stamina!.stamina;

        server.Clock.Pass(TimeSpan.FromDays(-400));
        var freeRecovery = (await player.State()).player_stamina!.last_free_recovered_at;
        Assert.InRange(freeRecovery, 1, server.Clock.GetUtcNow().ToUnixTimeSeconds());
        server.Clock.Pass(TimeSpan.FromDays(1));

        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [3]));
        server.Arrange(player, account => Assert.True(Stamina.Held(account) > tired));
    }

    [Fact]
    public async Task Each_day_brings_the_next_login_bonus_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        await player.State();

        Assert.Empty((await player.Login()).bonus);
        for (var day = 1; day <= 7; day++)
        {
            server.Clock.Pass(TimeSpan.FromDays(1));
            LoginBonusItem[] expected = day < 7 ? [new(StartDash, day), new(EveryDay, day)] : [new(EveryDay, 0)];
            Assert.Equal(expected, await Receive(player, StartDash, EveryDay));
        }
    }

    [Fact]
    public async Task Whoever_comes_back_after_two_weeks_is_welcomed_for_a_week()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Clock.Pass(TimeSpan.FromDays(13));
        Assert.Empty(await Receive(player, Welcome));
        server.Clock.Pass(TimeSpan.FromDays(14));
        for (var day = 0; day < 7; day++)
        {
            Assert.Equal([new(Welcome, day)], await Receive(player, Welcome));
            server.Clock.Pass(TimeSpan.FromDays(1));
        }
        Assert.Empty(await Receive(player, Welcome));
        Assert.Contains((await player.State()).player_titles!, title => title.player_badge_master_id == 8);
    }

    /// <summary>Such a bonus begins anew each year, under another number.</summary>
    [Theory]
    [InlineData(1, 2, 1)]
    [InlineData(7, 25, 14)]
    public async Task Special_days_have_their_own_bonus_every_year(int month, int day, int days)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        await player.State();
        for (var year = 1; year <= 2; year++)
        {
            var now = server.Clock.GetUtcNow().ToOffset(TimeSpan.FromHours(9));
            var then = new DateTimeOffset(now.Year + 1, month, day, 12, 0, 0, now.Offset);
            server.Clock.Pass(then - now);
            var received = 0;
            for (var date = 0; date < days + 1; date++)
            {
                received += (await ComeIn(player)).Count(static bonus => bonus.login_bonus_master_id > Welcome);
                server.Clock.Pass(TimeSpan.FromDays(1));
            }
            Assert.Equal(days, received);
        }
    }

    private static async Task<IEnumerable<LoginBonusItem>> Receive(TestPlayer player, params int[] bonuses) =>
        (await ComeIn(player)).Where(bonus => bonuses.Contains(bonus.login_bonus_master_id));

    /// <summary>As the game does it: after the login it asks for the player's data.</summary>
    private static async Task<IEnumerable<LoginBonusItem>> ComeIn(TestPlayer player)
    {
        var login = await player.Login();
        await player.State();
        return login.bonus;
    }

    private static int Progress(GetPlayerResult state, int mission) =>
        state.player_missions!.Find(status => status.mission_master_id == mission)!.progress_count;

    private static async Task<int> Refused(Func<Task> call) => (await Assert.ThrowsAsync<RefusedException>(call)).Code;
}
