/*
 * Checks that a faulty content list or a damaged bundle leaves nothing behind in the
 * AssetBundleManager. Each test starts with an empty temporary folder and a fake server that
 * stands for the CDN as well, serves a list made by ListOf with one thing changed, and looks at
 * the error code and at what the manager holds afterwards. Folders, addresses and the manager are
 * shared by the whole process, so Dispose puts back what later tests rely on.
 */
using System.Text.Json;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game.Tests.Api;

public sealed class ContentListTests : GameTest, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-list-").FullName;
    private readonly string _shipped = Folders.Content;
    private readonly FakeServer _server = new();

    public ContentListTests()
    {
        // The content folder is one that has not been created, so that nothing shipped can stand
        // in for what the server should deliver.
        Folders.Use(_folder, content: Path.Combine(_folder, "content"));
        // The fake server has already set the API address, as field initialisers run before this
        // body.
        ApiCrypto.CdnBaseAddress = ApiCrypto.ApiBaseAddress;
        AssetBundleManager.Instance.UseLocalData = false;
    }

    public void Dispose()
    {
        // The cache is cleared while the folders still point to the temporary one, which is
        // deleted last.
        Run(AssetBundleManager.ClearCacheAsync());
        AssetBundleManager.Instance.UseLocalData = true;
        _server.Dispose();
        Folders.Use(_folder, content: _shipped);
        Directory.Delete(_folder, recursive: true);
    }

    /// <param name="fault">What is changed in a list that would be good.</param>
    [Theory]
    [InlineData(200, "", "", null)]
    [InlineData(200, """{"bundleName":"a","assetNames":["A"],"dependsBundleNames":[],"crc":1,"hash":"00112233445566778899aabbccddeeff","size":3}""", "", null)]
    [InlineData(200, "\"identity\":\"OrvelAssetBundle\"", "\"identity\":\"../../stray\"", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, "00112233445566778899aabbccddeeff", "../../../../../../../../../stray1", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, "\"size\":3", "\"size\":0", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, "[\"A\"]", "null", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, "]}", "", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(404, "", "", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(0, "", "", DefineNetwork.ErrorCode.NetworkError)]
    public void A_list_that_cannot_be_trusted_changes_nothing(int status, string part, string fault, DefineNetwork.ErrorCode? code)
    {
        // The faults are found by their text in the JSON of this one bundle, so a change to its
        // values must be made in the test data too.
        var list = ListOf(new AssetBundleInfo("a", ["A"], [], 1, "00112233445566778899aabbccddeeff", 3));
        // Replace throws on an empty search text, hence the check. Taking out the whole entry
        // leaves an empty list, which is still good; taking out "]}" leaves JSON that breaks off.
        _server.Answer = _ => (status, part == "" ? list : list.Replace(part, fault));
        // An exception of another type becomes null here and would look like success in the code;
        // the flag compared below then has to tell the difference.
        var error = Record.Exception(() => Run(AssetBundleManager.Instance.LoadAssetBundleJson())) as AssetBundleException;
        Assert.Equal((code, code == null), (error?.Code, AssetBundleManager.Instance.IsAssetlistLoaded));
    }

    /// <summary>A connection that fails is tried again at once. Where something else comes than was promised, the next login asks what there is now.</summary>
    [Theory]
    [InlineData(200, 3, 1)]
    [InlineData(200, 3000, 1)]
    [InlineData(404, 3, 1)]
    [InlineData(0, 3, 3)]
    public void A_bundle_that_arrives_damaged_is_not_kept(int status, int length, int requests)
    {
        var list = ListOf(new AssetBundleInfo("texts/a", ["A"], [], 1, "00112233445566778899aabbccddeeff", 3));
        // The list arrives intact and only the bundle is bad: three letters have the promised size
        // but not the promised content, 3000 have not even the size.
        _server.Answer = request => request.Path.EndsWith(".json") ? (200, list) : (status, new string('x', length));
        Run(AssetBundleManager.Instance.LoadAssetBundleJson());
        var error = Assert.Throws<AssetBundleException>(() => Run(AssetBundleManager.Instance.PreLoadAll()));
        // One request is taken off for the list. A cut connection makes three attempts, any answer
        // at all makes one.
        Assert.Equal((DefineNetwork.ErrorCode.NetworkError, requests), (error.Code, _server.Requests.Count - 1));
        // The full 3 bytes are still to be downloaded, so the damaged bundle does not count as
        // present.
        Assert.Equal(3, Run(AssetBundleManager.Instance.GetNonDownloadAssetBundleInfo()).Size);
    }

    private static string ListOf(params AssetBundleInfo[] bundles) => JsonSerializer.Serialize(new AssetBundleList(AssetBundleList.Identity, "Android", "1", bundles));
}
