using Orvel.Messages;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public class DayTests
{
    private const int OnceADay = 14000010;
    private const int ThreeADay = 3001001;
    private const int TwentyAWeek = 3001002;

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
        server.Arrange(player, account => Stamina.Add(account, -20));
        var tired = (await player.State()).player_stamina!.stamina;

        server.Clock.Pass(TimeSpan.FromDays(-400));
        await player.State();
        server.Clock.Pass(TimeSpan.FromDays(1));

        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [3]));
        server.Arrange(player, account => Assert.True(Stamina.Held(account) > tired));
    }

    [Fact]
    public async Task Each_day_brings_the_next_login_bonus_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();

        Assert.Empty((await player.Login()).bonus);
        for (var day = 1; day <= 7; day++)
        {
            server.Clock.Pass(TimeSpan.FromDays(1));
            var bonus = (await player.Login()).bonus;
            LoginBonusItem[] expected = day < 7 ? [new(1, day), new(2, day)] : [new(2, 0)];
            Assert.Equal(expected, bonus);
        }
    }

    private static int Progress(GetPlayerResult state, int mission) =>
        state.player_missions!.Find(status => status.mission_master_id == mission)!.progress_count;

    private static async Task<int> Refused(Func<Task> call) => (await Assert.ThrowsAsync<RefusedException>(call)).Code;
}
