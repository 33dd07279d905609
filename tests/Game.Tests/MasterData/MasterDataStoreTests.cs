/*
 * Checks how master tables are downloaded, kept on disk, verified and loaded. Offer encodes a
 * table and places it in _files, from which the fake server answers; LogIn then takes a list of
 * such offers through the store. Tests log in several times with the same store and change the
 * files or the server in between, then look at the requests made and the data loaded. Each test
 * has a temporary folder of its own, deleted in Dispose.
 */
using System.Text;
using Orvel.Engine;
using Orvel.Game.Tests.Api;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.MasterData;

public sealed class MasterDataStoreTests : GameTest, IDisposable
{
    /// <summary>
    /// Both tables use ID 1000, so the name alone shows which of them was loaded.
    /// </summary>
    private const string Coins = """[{"ID":1000,"name":"コイン"}]""", Stars = """[{"ID":1000,"name":"ほし"}]""";

    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-masters-").FullName;
    private readonly FakeServer _server = new();
    private readonly MasterDataStore _store = new();
    private readonly Dictionary<string, byte[]> _files = [];
    private readonly Master[] _masters;

    public MasterDataStoreTests()
    {
        _masters = [Offer("ItemMaster", Coins), Offer("MissionMaster", """[{"ID":1},{"ID":2,"club_master_id":5}]""")];
        Folders.Use(_folder);
        // Downloads use the CDN address, so it is pointed at the address where the fake server
        // takes API requests.
        ApiCrypto.CdnBaseAddress = ApiCrypto.ApiBaseAddress;
        // _files is read at each request, so tables offered or replaced later are served too. The
        // ASCII decoding would turn bytes above 127 into '?', so the encoded files have to be
        // plain ASCII.
        _server.Answer = request => (200, Encoding.ASCII.GetString(_files[request.Path]));
    }

    public void Dispose()
    {
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_login_fetches_only_what_has_changed()
    {
        var sizes = new List<int>();
        LogIn(_masters, sizes.Add);

        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
        Assert.Equal(_masters.Select(static x => x.size), sizes);

        // Clearing the list leaves the requests of the second login alone to be counted, and there
        // must be none.
        _server.Requests.Clear();
        LogIn(_masters);
        Assert.Empty(_server.Requests);

        var stars = Offer("ItemMaster", Stars);
        LogIn([stars, _masters[1]]);
        Assert.Equal(["/" + stars.path], _server.Paths);
    }

    /// <summary>
    /// Damage to the tables or to the version list has the same cost: both tables are requested
    /// again.
    /// </summary>
    [Theory]
    [InlineData("masterdata/*")]
    [InlineData("master_versions")]
    public void Damaged_files_are_fetched_again_within_the_login(string damaged)
    {
        LogIn(_masters);
        _server.Requests.Clear();
        foreach (var file in Directory.GetFiles(Folders.Cache, damaged))
            File.WriteAllText(file, "damaged");

        LogIn(_masters);

        Assert.Equal(2, _server.Requests.Count);
        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
    }

    [Fact]
    public void A_damaged_table_is_noted_for_the_support()
    {
        LogIn(_masters);
        File.WriteAllText(_store.GetMasterFilePath(_masters[1]), "damaged");

        LogIn(_masters);

        // Single also demands that exactly one errors.log exists below the folder, wherever it
        // lies.
        var notes = Directory.GetFiles(_folder, "errors.log", SearchOption.AllDirectories).Single();
        Assert.Contains("Load MasterData : Failed MissionMaster", File.ReadAllText(notes));
    }

    [Fact]
    public void A_table_may_begin_with_a_byte_order_mark()
    {
        // The mark becomes part of the JSON bytes, so it is also covered by the name that Offer
        // derives from them.
        LogIn([Offer("ItemMaster", "\uFEFF" + Coins)]);

        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
    }

    [Fact]
    public void A_failed_download_ends_the_login_and_is_made_good_at_the_next()
    {
        var answer = _server.Answer;
        // The handler is kept in a local first; calling _server.Answer from inside the new lambda
        // would call itself without end. The 404 depends on the table's name being part of its
        // path.
        _server.Answer = request => request.Path.Contains("Mission") ? (404, "") : answer(request);
        var failure = Assert.Throws<MasterDataException>(() => LogIn(_masters));
        Assert.Equal("DownLoad MasterData : Failed<SendWebRequest>(Stop DownLoad) MissionMaster \nProtocolError", failure.Message);

        _server.Answer = answer;
        LogIn(_masters);
        Assert.NotNull(_store.GetMissionMaster_FromID(1));
    }

    /// <summary>The game was ended while the tables of a friend's server took the place of those from home.</summary>
    [Fact]
    public void At_home_nothing_is_left_of_a_friends_tables()
    {
        LogIn(_masters);
        // This file is properly encoded and merely holds the wrong content, so decoding alone
        // would accept it. It has to be compared with what the list promises.
        File.WriteAllBytes(_store.GetMasterFilePath(_masters[0]), MasterTableFile.Encode(Encoding.UTF8.GetBytes(Stars)));

        LogIn(_masters);

        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
    }

    /// <summary>Another table than was promised, and an endless one.</summary>
    [Theory]
    [InlineData(Stars, 0)]
    [InlineData(Coins, 100)]
    public void What_was_not_promised_is_refused(string sent, int added)
    {
        // The first case sends a valid table of other content under the promised path; the second
        // sends the right one with 100 bytes more than its promised size. Neither may leave a file
        // behind.
        _files["/" + _masters[0].path] = [.. MasterTableFile.Encode(Encoding.UTF8.GetBytes(sent)), .. Enumerable.Repeat((byte)'\n', added)];

        Assert.True(Assert.Throws<MasterDataException>(() => LogIn(_masters)).IsOfNetwork);
        Assert.False(File.Exists(_store.GetMasterFilePath(_masters[0])));
    }

    [Fact]
    public void A_table_that_the_game_does_not_know_is_refused_with_the_whole_list()
    {
        var failure = Assert.Throws<MasterDataException>(() => LogIn([.. _masters, new Master("NewMaster", "new", 1)]));

        Assert.Equal("DownLoad MasterData : Failed<ContainsKey> NewMaster", failure.Message);
        // The exception carries the whole list as table name and path, so a report can show what
        // the server offered.
        Assert.Equal("new", Assert.IsType<Dictionary<string, string>>(failure.Data["MasterApiResult"])["NewMaster"]);
    }

    [Fact]
    public void Missions_of_a_club_are_hidden_from_who_has_none()
    {
        LogIn(_masters);

        // Mission 2 belongs to club 5, and the player data was initialized without a club, so
        // mission 1 alone remains.
        Assert.Equal([1], _store.GetAllMissionMaster().Select(mission => mission.ID));
    }

    /// <summary>
    /// The path is made from the table name and the plain JSON, so changed content gets a new path,
    /// while the size is that of the encoded file, as it is sent.
    /// </summary>
    private Master Offer(string table, string json)
    {
        var file = MasterTableFile.Encode(Encoding.UTF8.GetBytes(json));
        var master = new Master(table, "masters/" + MasterTableFile.NameOf(table, Encoding.UTF8.GetBytes(json)), file.Length);
        _files["/" + master.path] = file;
        return master;
    }

    /// <summary>
    /// The order matters: SetUp gives the store its list, DownLoad brings the files up to date, and
    /// LoadAsync reads them. Run rethrows a failure unwrapped, so tests can expect
    /// MasterDataException itself.
    /// </summary>
    private void LogIn(Master[] masters, Action<int>? saved = null)
    {
        _store.SetUp(masters);
        Run(_store.DownLoad(saved));
        Run(_store.LoadAsync());
    }
}
