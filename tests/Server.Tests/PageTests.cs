using Orvel.Masters;

namespace Orvel.Server.Tests;

public class PageTests
{
    [Fact]
    public async Task Every_page_that_the_game_can_open_exists()
    {
        await using var server = await TestServer.Start();
        using var player = new TestPlayer(server.Address, server.Clock);
        using var http = new HttpClient { BaseAddress = server.Address };
        var tables = new MasterTables();
        tables.LoadFolder(Path.Combine(TestServer.ContentFolder, "masters"));
        var entry = await player.Enter();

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
}
