/*
 * Checks that the content stays playable in later years and that seasonal things return. Some
 * tests read the master tables alone, by reflection over their date columns or through World; the
 * others start a server, move its clock by days or years and play as a client would. World is
 * loaded once and shared by all tests, while each server test has a server and a player of its
 * own. Time only moves forward, so what a player needs is stored before the clock is moved.
 */
using System.Reflection;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Content;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

/// <summary>The content in the years to come: what is always there stays, and what has its season comes round.</summary>
public class SeasonTests
{
    private const int TenCards = 102, DailyCard = 103, FirstTenCards = 203;
    private const int EggOfThisYear = 10000091;

    /// <summary>
    /// Names of start and end columns that belong together. A table is checked for each pair it has
    /// in full and passed over for the rest.
    /// </summary>
    private static readonly (string Start, string End)[] Periods =
    [
        ("start_date", "end_date"), ("start_date", "close_date"), ("start_at", "end_at"), ("start_at", "close_at"), ("sale_start", "sale_end"),
        ("event_start_at", "event_end_at"), ("beginner_start_at", "beginner_end_at"), ("quest_holding_start", "quest_holding_end"),
    ];

    private static readonly World World = World.Load(TestServer.ContentFolder);

    /// <summary>On the same day of each year every table has as many rows that run.</summary>
    [Fact]
    public void Nothing_ends_for_good()
    {
        foreach (var table in MasterTableList.All)
            foreach (var (start, end) in Periods)
                if (Column(table, start) is { } from && Column(table, end) is { } until)
                    for (var month = 1; month <= 12; month++)
                    {
                        // Counts the rows running on the same day in 2026 to 2032. Seven equal
                        // numbers pass, while 3, 3, 2 and so on would mean that something ended
                        // without a successor. It compares numbers, not which rows they are.
                        var running = Enumerable.Range(2026, 7).Select(year => Rows(table).Count(row => Runs(row, from, until, Day(year, month)))).ToArray();
                        Assert.True(running.Distinct().Count() == 1, $"{table.Name}, in month {month} from 2026 on: {string.Join(", ", running)} rows run");
                    }
    }

    /// <summary>They come at each start, so they tell what has just begun.</summary>
    [Fact]
    public void Notices_come_with_what_they_announce_and_are_soon_over()
    {
        var masters = World.Masters;
        // Every moment at which a gacha or a campaign starts; a notice must begin at exactly one
        // of these seconds.
        int[] beginnings = [.. masters.Table<_SD_GachaCoreMaster>().ToArray().Select(static x => x.start_date), .. masters.GetAllCampaignMaster().Select(static x => x.start_at)];
        Assert.All(masters.Table<_SD_NoticeMaster>().ToArray(), notice =>
        {
            Assert.Contains(notice.start_at, beginnings);
            // At least a second and at most a week, 604800 seconds.
            Assert.InRange(notice.end_at - notice.start_at, 1, 7 * 86_400);
        });
    }

    [Fact]
    public void A_campaign_gives_its_own_area_its_own_effects_as_long_as_it_lasts()
    {
        var masters = World.Masters;
        foreach (var campaign in masters.GetAllCampaignMaster())
        {
            // Fails if a campaign has two effects of the same type, as the type is the key.
            var effects = masters.GetCampaignEffects(campaign.ID).ToDictionary(static x => x.effect_type, static x => x.effect_value);
            Assert.NotEmpty(effects);
            foreach (var effect in (int[])[campaign_effect_type_DEF.QUEST_PLAY_COST, campaign_effect_type_DEF.QUEST_DROP_ITEM])
            {
                // One second before the start and one after the end the rate must be 1. It is
                // asked by area, not by campaign, so another campaign with the same effect in that
                // area at those moments would fail this too.
                Assert.Equal((1, effects.GetValueOrDefault(effect, 1), 1), (RateAt(campaign.start_at - 1L), RateAt(campaign.start_at), RateAt(campaign.end_at + 1L)));

                int RateAt(long time) => masters.GetCampaignRate(campaign.quest_area_master_id, effect, new Moment(time));
            }
        }
    }

    /// <summary>
    /// The last row, 1826 days, is five years with one leap day.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(31)]
    [InlineData(365)]
    [InlineData(5 * 365 + 1)]
    public async Task A_player_who_comes_back_later_finds_everything_open(int days)
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account =>
        {
            account.Store(KnownItem.Orbs[1], 10_000);
            account.Store(KnownItem.Coin, 10_000);
        });
        server.Clock.Pass(TimeSpan.FromDays(days));

        Assert.Contains((await player.Login()).bonus, bonus => bonus.login_bonus_master_id == 2);
        var (masters, now) = (World.Masters, new Moment(server.Clock.GetUtcNow().ToUnixTimeSeconds()));
        // No result is looked at: a quest counts as open if preparing it does not throw.
        foreach (var quest in (int[])[11000010, 12000010, 12000110, 12000210, 14000010])
            await player.Prepare(quest);
        Assert.All(masters.GetAllEventMaster(), held => Assert.True(masters.IsEventRunning(held.ID, now)));
        // Each shop needs at least one line on offer at this time; the last argument answers yes
        // to whatever it is asked.
        Assert.All(masters.GetAllExchangeShopGroup(), shop => Assert.Contains(masters.GetAllExchangeShopMaster(),
            line => line.exchange_shop_group_master_id == shop.ID && MasterTables.IsExchangeOpen(line, now, static _ => true)));
        await player.Send(Endpoints.ExchangeItemsApi, new([3001001], [1]));
        Assert.Single(masters.Table<_SD_EventBannerMaster>().Where(banner => now.IsWithin(banner.start_at, banner.end_at)));

        // Only the last two digits, 91, are compared, so an egg whose id differs in the others is
        // found as well. There must be exactly one.
        var egg = Assert.Single((await player.Send(Endpoints.RollGachaApi, new(TenCards, 1, false, null))).option.button_bonus, bonus => bonus.master_id % 100 == EggOfThisYear % 100);
        Assert.True(masters.GetItemData(egg.master_id)!.end_date > now.UnixSeconds);
        // Longer than any year, leap years included. The egg must then still be convertible, into
        // one kind of item with a count of 2.
        server.Clock.Pass(TimeSpan.FromDays(366));
        Assert.Equal(2, (await player.Send(Endpoints.ConvertLimitedItemApi, new([egg.master_id]))).items!.Single().count);
    }

    [Fact]
    public async Task A_cheap_card_comes_every_day_and_cheap_ten_only_once()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        server.Arrange(player, account => account.Store(KnownItem.Orbs[1], 10_000));
        foreach (var button in (int[])[DailyCard, FirstTenCards])
        {
            // The first roll must succeed and the second be refused with code 21, for both buttons
            // alike. A day later only the daily one is open again.
            await Roll(button);
            Assert.Equal(21, (await Assert.ThrowsAsync<RefusedException>(() => Roll(button))).Code);
        }

        server.Clock.Pass(TimeSpan.FromDays(1));
        await Roll(DailyCard);
        await Assert.ThrowsAsync<RefusedException>(() => Roll(FirstTenCards));

        Task Roll(int button) => player.Send(Endpoints.RollGachaApi, new(button, 1, false, null));
    }

    [Fact]
    public async Task Who_sets_out_under_a_campaign_gets_what_it_promises_however_late_he_wins()
    {
        const int quest = 14000010, doubled = 2 * 6;
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var now = server.Clock.GetUtcNow();
        // Has to start in the future, because the clock cannot be moved back to it.
        var campaign = World.Masters.GetAllCampaignMaster().First(x => x.quest_area_master_id == 401 && x.start_at > now.ToUnixTimeSeconds());
        // Lands on the very second the campaign ends, the last at which setting out still counts.
        // The win ten minutes later is outside it, yet must pay 12 instead of 6.
        server.Clock.Pass(DateTimeOffset.FromUnixTimeSeconds(campaign.end_at) - now);

        var log = (await player.Prepare(quest)).quest_log_id;
        server.Clock.Pass(TimeSpan.FromMinutes(10));
        await player.Send(Endpoints.PostProcessQuestApi, new(log, 600, null, clear_flg: true, null, new InGameLog()));
        Assert.Equal(doubled, (await player.Send(Endpoints.GetQuestLogApi, new(log))).quest_log!.clear_rewards![0].count);
    }

    private static FieldInfo? Column(MasterTableInfo table, string name) => table.Columns.FirstOrDefault(column => column.Name == name);

    /// <summary>
    /// Reads and parses the file anew at each call, apart from the tables held by World.
    /// </summary>
    private static IEnumerable<object> Rows(MasterTableInfo table) =>
        table.Read(File.ReadAllBytes(Path.Combine(TestServer.ContentFolder, "masters", table.Name + ".json"))).Cast<object>();

    /// <summary>
    /// An end of 0 means no end, and such a row counts as running whatever its start. Both columns
    /// must be of type int, or the casts throw.
    /// </summary>
    private static bool Runs(object row, FieldInfo from, FieldInfo until, Moment day) =>
        until.GetValue(row) is 0 || day.IsWithin((int)from.GetValue(row)!, (int)until.GetValue(row)!);

    /// <summary>
    /// Noon on the 15th at nine hours ahead of UTC, so 03:00 UTC; for January 2026 that is
    /// 1768446000. The middle of the month exists in every year and keeps clear of 29 February.
    /// </summary>
    private static Moment Day(int year, int month) => new DateTimeOffset(year, month, 15, 12, 0, 0, TimeSpan.FromHours(9)).ToUnixTimeSeconds();
}
