/*
 * Checks what is bound to days, weeks, seasons and years by moving the clock of a test server by
 * hand. Arrange changes an account directly to set the scene, and then the player sends the same
 * requests as a game would. Limits show themselves as refusals whose code is compared, missions
 * and items in the player's state. A day begins at four in the morning and a week on Monday at
 * that hour, so the chosen times lie shortly before, at or well after it. For login bonuses,
 * ComeIn and Receive do a login followed by a request for the state.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;
using MissionType = Orvel.Masters.missionmaster_mission_type_DEF;

namespace Orvel.Server.Tests;

public class DayTests
{
    /// <summary>
    /// A quest that can be prepared only once a day after it has been finished.
    /// </summary>
    private const int OnceADay = 14000010;
    /// <summary>
    /// Lines of the exchange: three pieces a day of the first, twenty a week of the second.
    /// </summary>
    private const int ThreeADay = 3001001;
    private const int TwentyAWeek = 3001002;
    /// <summary>
    /// Numbers of login bonuses. Those of special days are higher than Welcome, which one test
    /// relies on.
    /// </summary>
    private const int StartDash = 1, EveryDay = 2, Welcome = 3;

    [Fact]
    public async Task On_Monday_at_four_the_day_and_the_week_begin_anew_and_not_a_second_earlier()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Still belongs to the week that ends on Monday at four, so both limits used up here are
        // due for renewal at the same moment.
        server.Clock.PassTo(DayOfWeek.Sunday, 12, 0, 0);
        server.Arrange(player, account =>
        {
            account.Store(KnownItem.Coin, 100_000);
            // Starts the three missions at 1, so that a return to 0 can be seen for 301 and 302,
            // and its absence for 201.
            foreach (var id in (int[])[301, 302, 201])
                account.Missions.Set(account.Missions.Find(id)! with { progress_count = 1 });
        });
        var log = (await player.Prepare(OnceADay)).quest_log_id;
        await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog(use_skills: [])));
        // Uses up both limits exactly, so that a single further piece is refused.
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay, TwentyAWeek], [3, 20]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));

        // Already Monday by the calendar, but three seconds short of the new day, so everything
        // from Sunday must still count.
        server.Clock.PassTo(DayOfWeek.Monday, 3, 59, 57);
        Assert.Equal(21, await Refused(() => player.Prepare(OnceADay)));
        Assert.Equal(21, await Refused(() => player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [1]))));
        // The 1 set above and one more counted since.
        Assert.Equal(2, Progress(await player.State(), 301));

        server.Clock.PassTo(DayOfWeek.Monday, 4, 0, 0);
        var state = await player.State();
        Assert.Equal((0, 0), (Progress(state, 301), Progress(state, 302)));
        // Belongs neither to a day nor to a week, so it keeps its progress.
        Assert.Equal(1, Progress(state, 201));
        Assert.Equal(1, state.player_missions!.Find(static status => status.mission_master_id == 201)!.progress_state);
        await player.Prepare(OnceADay);
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay, TwentyAWeek], [3, 20]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));
        // The recovery just before succeeded because of the new day. This one shows that the limit
        // was renewed and not lifted.
        Assert.Equal(21, await Refused(() => player.Send(Endpoints.RecoverStaminaApi, new("daily"))));
    }

    [Fact]
    public async Task A_battle_that_lasts_into_the_morning_is_paid_and_burdens_no_new_day()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Clock.PassTo(DayOfWeek.Tuesday, 3, 55, 0);
        var log = (await player.Prepare(OnceADay)).quest_log_id;
        // Leads from 3:55 to 4:05, across the beginning of the new day.
        server.Clock.Pass(TimeSpan.FromMinutes(10));

        await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog()));

        Assert.NotEmpty((await player.Send(Endpoints.GetQuestLogApi, new(log))).quest_log!.clear_rewards!);
        // The battle counts for the day on which it was prepared. If it counted for the day of its
        // end, this would be refused.
        await player.Prepare(OnceADay);
    }

    [Fact]
    public async Task What_is_for_a_day_comes_seven_times_a_week_and_what_is_for_a_week_once()
    {
        const int HotSnack = 10020030; // is eaten on the same day
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // An hour after the week begins, so the seven rounds, the last on Sunday at five, all lie
        // within one week.
        server.Clock.PassTo(DayOfWeek.Monday, 5, 0, 0);
        var missions = server.Masters.Table<_SD_MissionMaster>().Where(static x => x.mission_type is MissionType.DAILY or MissionType.WEEKLY && x.club_master_id == 0);
        var (received, bought) = (new List<long>(), 0);
        for (var day = 0; day < 7; day++)
        {
            // Three were stored in the round before and not eaten. Zero shows that they are gone,
            // and not that they pile up.
            Assert.Equal(0, (await player.State()).CountOf(HotSnack));
            server.Arrange(player, account =>
            {
                account.Store(HotSnack, 3);
                account.Store(KnownItem.Coin, 100_000);
                // Completes only missions that are still open. A weekly one whose reward was taken
                // is no longer at 0 and stays as it is, or it would be paid again.
                foreach (var open in missions.Select(x => account.Missions[x.ID]).Where(static x => x.progress_state == 0))
                    account.Missions.Set(open with { progress_state = 1 });
            });
            // Asks for all of them each day; the answer names only those that were paid.
            received.AddRange((await player.Send(Endpoints.GetMissionRewardApi, new([.. missions.Select(static x => (long)x.ID)]))).received_ids!);
            bought += await Buy(ThreeADay, 3) + await Buy(TwentyAWeek, 20);
            server.Clock.Pass(TimeSpan.FromDays(1));
        }
        Assert.All(missions, x => Assert.Equal(x.mission_type == MissionType.DAILY ? 7 : 1, received.Count(id => id == x.ID)));
        // Three on each of seven days and twenty once make 41. The weekly line is tried every day
        // and adds 0 after the first.
        Assert.Equal(7 * 3 + 20, bought);

        async Task<int> Buy(int line, int count)
        {
            // Only a reached limit counts as nothing bought. Any other refusal fails the test.
            try { await player.Send(Endpoints.ExchangeItemsApi, new([line], [count])); }
            catch (RefusedException refusal) when (refusal.Code == AppErrorCode_DEF.LIMIT_OVER) { return 0; }
            return count;
        }
    }

    /// <summary>Each such item, in the hour after its end.</summary>
    [Fact]
    public async Task What_ends_with_its_season_becomes_something_else_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var now = server.Clock.GetUtcNow().ToUnixTimeSeconds();
        // Sorted by their end, so that the clock reaches one season after the other. What has
        // ended already is left out.
        foreach (var (item, end) in server.Masters.GetAllLimitedItem().Select(x => (x, (long)server.Masters.GetItemData(x.item_master_id)!.end_date)).Where(x => x.Item2 > now).OrderBy(static x => x.Item2))
        {
            server.Arrange(player, account => account.Store(item.item_master_id, 3));
            var before = (await player.State()).CountOf(item.convert_item_master_id);
            // To one minute before the end. If two items share an end, the clock stands 59 minutes
            // behind it after the first, and this step is negative and leads back an hour.
            server.Clock.Pass(DateTimeOffset.FromUnixTimeSeconds(end - 60) - server.Clock.GetUtcNow());
            Assert.Equal(0, await Convert());
            server.Clock.Pass(TimeSpan.FromHours(1));

            // Evaluated from left to right: the first call converts all three, the second finds
            // nothing left.
            Assert.Equal((3 * item.convert_item_count, 0), (await Convert(), await Convert()));

            var state = await player.State();
            Assert.Equal((0, before + 3 * item.convert_item_count), (state.CountOf(item.item_master_id), state.CountOf(item.convert_item_master_id)));

            async Task<int> Convert()
            {
                // The answer has one entry even when nothing is converted, then with a count of 0.
                var converted = (await player.Send(Endpoints.ConvertLimitedItemApi, new([item.item_master_id]))).items!.Single();
                Assert.Equal(item.convert_item_master_id, converted.master_id);
                return converted.count;
            }
        }
    }

    [Fact]
    public async Task Time_goes_on_after_a_clock_that_was_ahead_is_put_right()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        // Everything up to the step back is stored with times that will lie more than a year in
        // the future.
        server.Clock.Pass(TimeSpan.FromDays(400));
        server.Arrange(player, account => account.Store(KnownItem.Coin, 100_000));
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [3]));
        await player.Send(Endpoints.RecoverStaminaApi, new("daily"));
        // Takes away just what is held, so that any later growth can be seen.
        server.Arrange(player, account => Stamina.Add(account, -Stamina.Held(account)));
        var tired = (await player.State()).player_stamina!.stamina;

        server.Clock.Pass(TimeSpan.FromDays(-400));
        var freeRecovery = (await player.State()).player_stamina!.last_free_recovered_at;
        // The time may neither lie in the future nor be lost, hence a lower bound of 1 and not 0.
        Assert.InRange(freeRecovery, 1, server.Clock.GetUtcNow().ToUnixTimeSeconds());
        server.Clock.Pass(TimeSpan.FromDays(1));

        // The limit was used up on a day that is now far ahead. That must not block the present
        // one.
        await player.Send(Endpoints.ExchangeItemsApi, new([ThreeADay], [3]));
        // Stamina grows again from the corrected time; counted from the stored one, it would stand
        // still for 400 days.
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
            // Places run from 0 to 6. On day 6 both bonuses give place 6; on day 7 the first is
            // over and the other begins again at 0.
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
        // One day too few. This visit also ends the absence, so the next one is counted from here.
        Assert.Empty(await Receive(player, Welcome));
        server.Clock.Pass(TimeSpan.FromDays(14));
        for (var day = 0; day < 7; day++)
        {
            Assert.Equal([new(Welcome, day)], await Receive(player, Welcome));
            server.Clock.Pass(TimeSpan.FromDays(1));
        }
        // The eighth day, after places 0 to 6 have been given.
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
            // Months and days are meant in the time zone nine hours ahead of UTC, so the year has
            // to be read there too.
            var now = server.Clock.GetUtcNow().ToOffset(TimeSpan.FromHours(9));
            // Always in the next year, so the clock only goes forward. Noon keeps clear of the
            // beginning of the day.
            var then = new DateTimeOffset(now.Year + 1, month, day, 12, 0, 0, now.Offset);
            server.Clock.Pass(then - now);
            var received = 0;
            // One visit more than there are gifts: for 25 July, 15 visits up to 8 August must
            // bring 14.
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
        // The bonus is in the answer to the login and has to be kept, since the request for the
        // state does not return it here.
        var login = await player.Login();
        await player.State();
        return login.bonus;
    }

    /// <summary>
    /// Fails if the player has no such mission, so a missing one is not mistaken for a progress of
    /// 0.
    /// </summary>
    private static int Progress(GetPlayerResult state, int mission) =>
        state.player_missions!.Find(status => status.mission_master_id == mission)!.progress_count;

    private static async Task<int> Refused(Func<Task> call) => (await Assert.ThrowsAsync<RefusedException>(call)).Code;
}
