using System.Text;
using Orvel.Engine;
using Orvel.Game.Tests.Api;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game.Tests.MasterData;

public sealed class MasterDataStoreTests : GameTest, IDisposable
{
    private static readonly Master[] Masters = [new("ItemMaster", "masters/items-1", 10), new("MissionMaster", "masters/missions-1", 5)];

    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-masters-").FullName;
    private readonly FakeServer _server = new();
    private readonly MasterDataStore _store = new();

    public MasterDataStoreTests()
    {
        Folders.Use(_folder);
        ApiCrypto.CdnBaseAddress = ApiCrypto.ApiBaseAddress;
        _server.Answer = request => (200, Encoding.ASCII.GetString(MasterTableFile.Encode(Table(request.Path))));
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
        LogIn(Masters, sizes.Add);

        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
        Assert.Equal([10, 5], sizes);

        _server.Requests.Clear();
        LogIn(Masters);
        Assert.Empty(_server.Requests);

        LogIn([Masters[0] with { path = "masters/items-2" }, Masters[1]]);
        Assert.Equal(["/masters/items-2"], _server.Paths);
    }

    [Theory]
    [InlineData("masterdata/*")]
    [InlineData("master_versions")]
    public void Damaged_files_are_fetched_again_within_the_login(string damaged)
    {
        LogIn(Masters);
        _server.Requests.Clear();
        foreach (var file in Directory.GetFiles(Folders.Cache, damaged))
            File.WriteAllText(file, "damaged");

        LogIn(Masters);

        Assert.Equal(2, _server.Requests.Count);
        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
    }

    [Fact]
    public void A_damaged_table_is_noted_for_the_support()
    {
        LogIn(Masters);
        File.WriteAllText(_store.GetMasterFilePath(Masters[1]), "damaged");

        LogIn(Masters);

        var notes = Directory.GetFiles(_folder, "errors.log", SearchOption.AllDirectories).Single();
        Assert.Contains("Load MasterData : Failed MissionMaster", File.ReadAllText(notes));
    }

    [Fact]
    public void A_table_may_begin_with_a_byte_order_mark()
    {
        _server.Answer = static request => (200, Encoding.ASCII.GetString(MasterTableFile.Encode([.. Encoding.UTF8.Preamble, .. Table(request.Path)])));

        LogIn(Masters);

        Assert.Equal("コイン", _store.GetItemData(1000)?.name);
    }

    [Fact]
    public void A_failed_download_ends_the_login_and_is_made_good_at_the_next()
    {
        var answer = _server.Answer;
        _server.Answer = request => request.Path.Contains("missions") ? (404, "") : answer(request);
        var failure = Assert.Throws<MasterDataException>(() => LogIn(Masters));
        Assert.Equal("DownLoad MasterData : Failed<SendWebRequest>(Stop DownLoad) MissionMaster \nProtocolError", failure.Message);

        _server.Answer = answer;
        LogIn(Masters);
        Assert.NotNull(_store.GetMissionMaster_FromID(1));
    }

    [Fact]
    public void A_table_that_the_game_does_not_know_is_refused_with_the_whole_list()
    {
        var failure = Assert.Throws<MasterDataException>(() => LogIn([.. Masters, new Master("NewMaster", "new", 1)]));

        Assert.Equal("DownLoad MasterData : Failed<ContainsKey> NewMaster", failure.Message);
        Assert.Equal("new", Assert.IsType<Dictionary<string, string>>(failure.Data["MasterApiResult"])["NewMaster"]);
    }

    [Fact]
    public void Missions_of_a_club_are_hidden_from_who_has_none()
    {
        LogIn(Masters);

        Assert.Equal([1], _store.GetAllMissionMaster().Select(mission => mission.ID));
    }

    private static byte[] Table(string path) => path.Contains("items")
        ? """[{"ID":1000,"name":"コイン"}]"""u8.ToArray()
        : """[{"ID":1},{"ID":2,"club_master_id":5}]"""u8.ToArray();

    private void LogIn(Master[] masters, Action<int>? saved = null)
    {
        _store.SetUp(masters);
        Run(_store.DownLoad(saved));
        Run(_store.LoadAsync());
    }
}
