/*
 * Checks the pages that players are shown against the master tables and the content they speak of.
 * Two tests start a TestServer and fetch pages over HTTP: one asks for the addresses that the game
 * is given, the other compares the names and odds on each gacha page with GachaOdds. The help test
 * needs no server; it loads the content folder with World.Load and reads the HTML files from disk.
 */
using System.Text.RegularExpressions;
using Orvel.Masters;
using Orvel.Server.Content;
using Orvel.Server.Rules;

namespace Orvel.Server.Tests;

public partial class PageTests
{
    private const int MileageShop = 2001;

    [Fact]
    public async Task Every_page_that_the_game_can_open_exists()
    {
        await using var server = await TestServer.Start();
        using var player = new TestPlayer(server.Address, server.Clock);
        using var http = new HttpClient { BaseAddress = server.Address };
        var tables = new MasterTables();
        tables.LoadFolder(Path.Combine(TestServer.ContentFolder, "masters"));
        var entry = await player.Enter();

        // Addresses come from the answer to Enter as well as from columns of the tables, so a new
        // row brings its page under test by itself. An entry may be null; GetAsync then asks for
        // the base address.
        string?[] pages =
        [
            entry.news_url, entry.privacy_url, entry.legal_url, entry.right_url, entry.transaction_ios_url,
            entry.transaction_android_url, entry.streaming_guidelines_url, entry.credit_url, entry.trade_law_url,
            .. tables.Table<_SD_BannerMaster>().ToArray().Select(banner => banner.url),
            .. tables.Table<_SD_ClubTermMaster>().ToArray().Select(term => term.record_url),
            .. tables.Table<_SD_EventMaster>().ToArray().Select(held => held.event_info_url),
            .. tables.Table<_SD_GachaCoreMaster>().ToArray().Select(gacha => $"/webview/gacha/{gacha.ID}"),
            .. tables.Table<_SD_HelpMaster>().ToArray().Select(help => help.URL),
            .. tables.Table<_SD_InviteEventMaster>().ToArray().Select(invitation => invitation.event_info_url),
            .. tables.Table<_SD_NoticeMaster>().ToArray().Select(notice => notice.url),
        ];

        foreach (var page in pages)
        {
            using var answer = await http.GetAsync(page);
            Assert.True(answer.IsSuccessStatusCode, $"{page}: {answer.StatusCode}");
        }
    }

    [Fact]
    public async Task The_page_of_a_gacha_names_all_whom_it_can_bring_with_their_odds()
    {
        await using var server = await TestServer.Start();
        using var http = new HttpClient { BaseAddress = server.Address };
        var world = server.Players.Transact(static x => x.World);
        foreach (var gacha in world.Masters.Table<_SD_GachaCoreMaster>().ToArray())
        {
            // Entries after this phrase are not compared. If the page lacks the phrase, the first
            // part is the whole page.
            var page = (await http.GetStringAsync($"/webview/gacha/{gacha.ID}")).Split("さいごの1人")[0];
            // Both sides are sorted, so the order on the page is free, but a name that is missing,
            // extra or listed twice fails. A chance of 0.0075 has to read 0.75％.
            Assert.Equal(
                GachaOdds.Of(world, gacha.ID).Select(chance => $"{world.Masters.Table<_SD_CharaMaster>().Find(chance.CharacterId)!.name}　{Math.Round(chance.Chance * 100, 3)}％").Order(),
                Friend().Matches(page).Select(static friend => friend.Groups[1].Value).Order());
        }
    }

    /// <summary>Help tells prices, odds and limits in its own words, which have to follow the tables.</summary>
    [Fact]
    public void Help_tells_what_holds()
    {
        var (masters, content, _) = World.Load(TestServer.ContentFolder);
        var souls = masters.Table<_SD_CharaAwakenMaster>().ToArray().Select(static x => x.level_up_soul_cost);
        var match = masters.Table<_SD_RankMatchMaster>().Rows[0];
        var draws = masters.Table<_SD_GachaButtonMaster>();

        // The words must stand in the page literally, so N0 has to group digits as the page does.
        // Assert.All goes on after a failure, and one run reports every sentence that is out of
        // date.
        Assert.All<(int Page, string Words)>(
        [
            (2010, $"{string.Join('、', souls)}個"),
            (3010, $"{StaminaRecovery.SecondsPerPoint / 60}分ごとに1もどります"),
            (3010, $"無料でも{content.Stamina.FreeRecovery}回復"),
            (3040, $"勝つと{match.rankpoint_win}ポイントふえ、負けると{match.rankpoint_lose}ポイントへります"),
            (3050, $"{masters.Table<_SD_InviteEventMaster>().Rows[0].invite_max_count}人分"),
            (5010, $"1回は{draws.Find(101)!.cost}個、10回は{draws.Find(102)!.cost:N0}個"),
            (5010, $"★3は{content.GachaOdds[2]}%、★2は{content.GachaOdds[1]}%、★1は{content.GachaOdds[0]}%"),
            (5020, $"★2の仲間は{Mileage(2)}、★3の仲間は{Mileage(3)}"),
        ], x => Assert.Contains(x.Words, File.ReadAllText(Path.Combine(TestServer.ContentFolder, "pages", "help", $"{x.Page}.html"))));

        // Takes the first line of the shop that sells a character of this rarity; other lines of
        // the same rarity are not compared.
        int Mileage(int rarity) => masters.GetAllExchangeShopMaster()
            .First(x => x.exchangeshop_id == MileageShop && masters.Table<_SD_CharaMaster>().Find(x.sale_item_id)!.awaken_num == rarity).pey_cost;
    }

    /// <summary>
    /// The dot stops at a line end and the plus is greedy, so each entry needs a line of its own:
    /// two on one line would be caught as one.
    /// </summary>
    [GeneratedRegex("<li>(.+)</li>")]
    private static partial Regex Friend();
}
