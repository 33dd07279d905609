using Orvel.Engine;
using Orvel.Game;
using Orvel.Server;

namespace Orvel.Play.Tests;

public sealed class ContentUpdateTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-content-").FullName;
    private readonly string _shipped = Folders.Content;

    public ContentUpdateTests()
    {
        EngineState.Reset();
        Folders.Use(Path.Combine(_folder, "client"));
    }

    public void Dispose()
    {
        AssetBundleManager.Instance.UseLocalData = true;
        AssetBundleManager.ClearCache();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void What_another_server_has_more_is_downloaded_once_and_takes_the_place_of_the_shipped_content() => HeadlessLoop.Run(async () =>
    {
        await using var server = await GameServer.StartAsync(new ServerSettings { DataFolder = Path.Combine(_folder, "server"), ContentFolder = MakeNewerContent() });
        ApiCrypto.CdnBaseAddress = new Uri(server.Address, "cdn/");
        var content = AssetBundleManager.Instance;
        content.UseLocalData = false;

        await content.LoadAssetBundleJson();
        var missing = Assert.Single(content.GetNonDownloadAssetBundleInfo());
        Assert.Equal(("texts/texts.archive", missing.size), (missing.bundleName, content.GetAssetBundlesSizeOnly(content.GetAssetDownloadList(["texts"]))));
        Assert.Null(await content.LoadAsset_ToTask<Prefab>("Fresh"));

        var shares = new List<double>();
        await content.PreLoad(content.GetCeparatedList(["nothing"]), shares.Add);
        Assert.Equal(1, shares[^1]);
        Assert.NotNull(await content.LoadAsset_ToTask<Prefab>("Fresh"));
        Assert.NotNull(await content.LoadAsset_ToTask<Sprite>("logo"));

        await content.LoadAssetBundleJson();
        Assert.Empty(content.GetNonDownloadAssetBundleInfo());
        return true;
    });

    private string MakeNewerContent()
    {
        var newer = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        foreach (var folder in new[] { "art", "masters", "pages", "skeletons" })
            Directory.CreateSymbolicLink(Path.Combine(newer, folder), Path.Combine(_shipped, folder));
        var texts = TextArchive.Open(Path.Combine(_shipped, "texts", TextArchive.FileName));
        texts.Add("Fresh.prefab", "Fresh.prefab", "prefab  size 10 10");
        Directory.CreateDirectory(Path.Combine(newer, "texts"));
        texts.Write(Path.Combine(newer, "texts", TextArchive.FileName));
        return newer;
    }
}
