using Orvel.Engine;

namespace Orvel.Game.Tests.Api;

public sealed class ContentListTests : GameTest, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-list-").FullName;
    private readonly string _shipped = Folders.Content;
    private readonly FakeServer _server = new();

    public ContentListTests()
    {
        Folders.Use(_folder, content: _folder);
        ApiCrypto.CdnBaseAddress = ApiCrypto.ApiBaseAddress;
        AssetBundleManager.Instance.UseLocalData = false;
    }

    public void Dispose()
    {
        AssetBundleManager.Instance.UseLocalData = true;
        _server.Dispose();
        Folders.Use(_folder, content: _shipped);
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(200, """{"assetBundles":[{"bundleName":"../../stray","hash":"0","size":1}]}""", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, """{"assetBundles":[{}]}""", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(200, "<html>", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(404, "", DefineNetwork.ErrorCode.FatalError)]
    [InlineData(0, "", DefineNetwork.ErrorCode.NetworkError)]
    public void A_list_that_cannot_be_trusted_changes_nothing(int status, string list, DefineNetwork.ErrorCode code)
    {
        _server.Answer = _ => (status, list);
        var error = Assert.Throws<AssetBundleException>(() => Run(AssetBundleManager.Instance.LoadAssetBundleJson()));
        Assert.Equal((code, false), (error.Code, AssetBundleManager.Instance.IsAssetlistLoaded));
    }

    [Fact]
    public void A_file_that_arrives_damaged_is_not_kept()
    {
        _server.Answer = static request => (200, request.Path.EndsWith(".json") ? """{"assetBundles":[{"bundleName":"texts/a","hash":"00","size":3}]}""" : "abc");
        Run(AssetBundleManager.Instance.LoadAssetBundleJson());
        var error = Assert.Throws<AssetBundleException>(() => Run(AssetBundleManager.Instance.PreLoad(["texts/a"])));
        Assert.Equal(DefineNetwork.ErrorCode.NetworkError, error.Code);
        Assert.Single(AssetBundleManager.Instance.GetNonDownloadAssetBundleInfo());
    }
}
