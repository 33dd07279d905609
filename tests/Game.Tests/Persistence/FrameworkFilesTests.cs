/*
 * Covers what the Ludria layer remembers between calls: downloaded content, hashes of texts, the
 * address that opened the game, the permission for requests and settings per endpoint. Content
 * goes through the URL cache to files in a folder named after the domain, and the fake server's
 * request count or failing answers reveal whether a value came from the cache or the network. The
 * address and the permission are state that one call leaves for the next, so the order of calls
 * within a test matters.
 */
using Orvel.Game.Tests.Api;

namespace Orvel.Game.Tests.Persistence;

/// <summary>What the framework keeps on this machine.</summary>
public sealed class FrameworkFilesTests : PersistenceTest
{
    private const string Domain = "things";

    private readonly FakeServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void What_lies_at_an_address_is_fetched_once_for_each_of_its_versions()
    {
        // The answer is the number of requests so far, so the loaded text tells which request
        // filled the cache.
        _server.Answer = request => (200, $"{_server.Requests.Count}");
        Assert.Equal("1", Load("thing?v=1"));
        Assert.Equal("1", Load("thing?v=1"));
        // Drops the entry from memory; the next load still yields 1, so it is served without a new
        // request.
        Ludria.Persist_URLCaching_Unload(Domain, AddressOf("thing?v=1"));
        Assert.Equal("1", Load("thing?v=1"));
        Assert.Equal("2", Load("thing?v=2"));
        // After v=2 a single file is left: the newer version takes the place of the older one
        // instead of lying beside it.
        Assert.Single(Directory.GetFiles(Path.Combine(PlayerFolder.FullPath, Domain), "*", SearchOption.AllDirectories));
        Ludria.Persist_URLCaching_PurgeByDomain(Domain);
        // With the server failing, a load can only succeed from the cache, so the exception proves
        // that the purge removed the content.
        _server.Answer = static _ => (404, "");
        Assert.Throws<IOException>(() => Load("thing?v=2"));
    }

    /// <summary>
    /// Only whole days count: 7.5 days are 7, which is not more than 7, while 8.1 days are 8 and
    /// too many.
    /// </summary>
    [Theory]
    [InlineData(7.5, true)]
    [InlineData(8.1, false)]
    public void What_nobody_has_read_for_more_than_seven_whole_days_is_forgotten(double days, bool isKept)
    {
        var cache = new URLCache(new FilePersistence(PlayerFolder.FullPath));
        Run(cache.Load(Domain, AddressOf("thing"), static bytes => bytes));
        var file = Directory.GetFiles(Path.Combine(PlayerFolder.FullPath, Domain), "*", SearchOption.AllDirectories).Single();
        // Age is measured from the last access, not from the download, so this is the time stamp
        // to set back.
        File.SetLastAccessTimeUtc(file, DateTime.UtcNow.AddDays(-days));
        Run(cache.ExecuteExpiration(Domain, expirationDayCount: 7));
        Assert.Equal(isKept, File.Exists(file));
    }

    [Fact]
    public void A_set_of_texts_is_known_without_the_texts()
    {
        Ludria.Persist_CacheHashes(Domain, ["apple", "apricot", "pear"]);
        // The second set replaces the first, hence apricot and pear are unknown again. The
        // repeated plum does no harm, and the empty text is not remembered.
        Ludria.Persist_CacheHashes(Domain, ["apple", "plum", "", "plum"]);
        Assert.Equal([true, false, false, true, false], new[] { "apple", "apricot", "pear", "plum", "" }.Select(x => Ludria.Persist_HitHash(Domain, x)));
    }

    /// <summary>
    /// Escaped separators are read like plain ones, a name without a value such as c is left out,
    /// and an address with one slash or without a query gives no values.
    /// </summary>
    [Theory]
    [InlineData("orvel://open?a=1&b=2", "a=1 b=2")]
    [InlineData("orvel://open%3Fa%3D1%26c", "a=1")]
    [InlineData("orvel:/open?a=1", "")]
    [InlineData("orvel://open", "")]
    public void An_address_tells_what_the_game_was_called_for(string url, string values) =>
        Assert.Equal(values, string.Join(' ', Ludria.ReadURLScheme(url).Select(static x => $"{x.Key}={x.Value}")));

    [Fact]
    public void Whoever_asks_late_hears_once_which_address_opened_the_game()
    {
        var heard = new List<string>();
        Ludria.OpenWith("orvel://open?a=1&b=2");
        // The address came before there was a receiver and is kept for the first one; the second
        // registration must not hear it again.
        Listen();
        Listen();
        Assert.Equal(["1 2"], heard);

        Ludria.OpenWith("orvel://open?a=3");
        // Whether the frame or the new registration delivers the address, the list may gain it
        // only once.
        Frames(1);
        Listen();
        Assert.Equal(["1 2", "3"], heard);

        Ludria.Debug_WriteURLScheme("orvel://open?a=4");
        // An opening without an address clears the one still waiting, so a=4 is not heard.
        Ludria.OpenWith("");
        Listen();
        Assert.Equal(["1 2", "3"], heard);

        void Listen() => Ludria.Notification_SetURLSchemeReceiver(values => heard.Add(string.Join(' ', values.Values)));
    }

    /// <summary>The first permission is kept, one that the server takes back is forgotten.</summary>
    [Fact]
    public void Requests_need_the_servers_permission()
    {
        var address = AddressOf("some").AbsoluteUri;
        Assert.Equal(Ludria.LUDRIA_HTTP_CODE_INTERNAL_UNAUTHORIZED, Run(Ludria.Http_Get(address)).code);
        // Only the answer to /boot grants the permission; the request after it then reaches the
        // server.
        _server.Answer = static request => (200, request.Path == "/boot" ? "permission" : "answer");
        Assert.True(Run(Ludria.Auth_AttemptAuthenticationIfNeed()));
        Assert.True(Run(Ludria.Http_Get(address)).Succeeded);
        _server.Answer = static _ => (401, "");
        Assert.Equal(new LudriaStatus(false, true), Run(Ludria.Http_Get(address)).status);
        Assert.False(Ludria.Auth_IsAuthenticated);
    }

    [Fact]
    public void Everybody_gets_the_settings_that_are_meant_for_him()
    {
        var (first, second) = (new First(), new Second());
        // Settings are addressed by the full type name. The objects in the list are merged into
        // one set, and b is dropped because its value is empty.
        _server.Answer = static _ => (200, $$"""{"{{typeof(First).FullName}}":[{"a":"1","b":""},{"c":"3"}]}""");
        Assert.True(Run(new EndPointSelector(first, second).UpToDate(AddressOf("settings").AbsoluteUri)));
        Assert.Equal(("a=1 c=3", ""), (first.Settings, second.Settings));
    }

    private static Uri AddressOf(string path) => new(ApiCrypto.ApiBaseAddress!, path);

    private static string Load(string path) => Run(Ludria.Persist_URLCaching_Load(Domain, AddressOf(path), System.Text.Encoding.UTF8.GetString));

    private class First : IEndPoint
    {
        public string Settings { get; private set; } = "";

        public void UpToDate(Dictionary<string, string> dataSource) => Settings = string.Join(' ', dataSource.Select(static x => $"{x.Key}={x.Value}"));
    }

    /// <summary>
    /// Inherits from First, so a selector that matched base types as well would wrongly hand it the
    /// same settings.
    /// </summary>
    private sealed class Second : First;
}
