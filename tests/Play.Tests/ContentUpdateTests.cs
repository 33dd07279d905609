using Orvel.Engine;
using Orvel.Game;
using Orvel.Server;

namespace Orvel.Play.Tests;

/// <summary>A server whose content differs from the shipped one: another text, and the drawings of one enemy and one land.</summary>
public sealed class ContentUpdateTests : IDisposable
{
    private const string Enemy = "101", Land = "land_3";

    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-content-").FullName;
    private readonly string _shipped = Folders.Content;

    private static AssetBundleManager Content => AssetBundleManager.Instance;

    public ContentUpdateTests()
    {
        EngineState.Reset();
        Folders.Use(Path.Combine(_folder, "client"));
    }

    public void Dispose()
    {
        Content.UseLocalData = true;
        Content.ClearAssetbundleList();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void What_another_server_has_more_comes_when_it_is_needed() => Play(async () =>
    {
        var start = await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([]);
        Assert.Null(await Content.LoadAsset_ToTask<Prefab>("Fresh"));

        var shares = new List<double>();
        await DownLoadSystems.Instance.SelectAssetsDownloadAsync(start, shares.Add);
        Assert.Equal(1, shares[^1]);
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        Assert.Equal(0, (await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([])).DownloadSize);

        var (_, all) = await Content.GetNonDownloadAssetBundleInfo();
        string[] enemy = [$"Enemy_{int.Parse(Enemy):D9}"];
        Assert.InRange(Content.GetAssetBundlesSizeOnly(enemy), 1, all - 1);
        // Nobody has fetched the enemy ahead: it comes when it is to be shown.
        Assert.NotNull(await Content.LoadAsset_ToTask<Skeleton>(Enemy));
        Assert.Equal(0, Content.GetAssetBundlesSizeOnly(enemy));

        await BatchDownloadSystem.DownloadAllAsync(await BatchDownloadSystem.GetAllDownloadSizeAndListAsync());
        Assert.Equal(0, (await Content.GetNonDownloadAssetBundleInfo()).Size);

        await Content.LoadAssetBundleJson();
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        Content.ClearAssetbundleList();
        Assert.Null(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
    });

    private void Play(Func<Task> game) => HeadlessLoop.Run(async () =>
    {
        SystemInitializeManager.Init();
        await using var server = await GameServer.StartAsync(new ServerSettings { DataFolder = Path.Combine(_folder, "server"), ContentFolder = MakeNewerContent() });
        ApiCrypto.CdnBaseAddress = new Uri(server.Address, "cdn/");
        Content.UseLocalData = false;
        await Content.LoadAssetBundleJson();
        await game();
        return true;
    });

    private string MakeNewerContent()
    {
        var newer = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        foreach (var folder in new[] { "masters", "pages", "skeletons", "sounds" })
            Directory.CreateSymbolicLink(Path.Combine(newer, folder), Path.Combine(_shipped, folder));
        var texts = TextArchive.Open(Path.Combine(_shipped, "texts", TextArchive.FileName));
        texts.Add("Fresh.prefab", "Fresh.prefab", "prefab  size 10 10");
        Directory.CreateDirectory(Path.Combine(newer, "texts"));
        texts.Write(Path.Combine(newer, "texts", TextArchive.FileName));
        RenamePages(Path.Combine(newer, "art"));
        return newer;
    }

    /// <summary>Pages are called by what they hold: another name is another drawing.</summary>
    private void RenamePages(string art)
    {
        foreach (var file in Directory.GetFiles(Path.Combine(_shipped, "art"), "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(Path.Combine(_shipped, "art"), file);
            var copy = Path.Combine(art, NewName(name));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.CreateSymbolicLink(copy, file);
        }
        var store = SpriteStore.Open(Path.Combine(_shipped, "art"));
        var pages = store.Sprites.Select(static x => x.Page).Distinct().ToDictionary(static x => x, x => new SpritePage(Path.Combine(art, NewName(Path.GetRelativePath(Path.Combine(_shipped, "art"), x.Path)))));
        var sprites = store.Sprites.ToDictionary(static x => x, x => new Sprite
        {
            Name = x.Name, Page = pages[x.Page], Source = x.Source, Scale = x.Scale, Size = x.Size, Margin = x.Margin, Corners = x.Corners, Origin = x.Origin,
        });
        File.Delete(Path.Combine(art, SpriteIndex.FileName));
        SpriteIndex.Write(art, sprites.Values, [.. store.Atlases.Select(x => new SpriteAtlas(x.Name, [.. x.Sprites.Select(sprite => sprites[sprite])]))]);
    }

    private static string NewName(string page) => page.Replace($"{Enemy}-", $"{Enemy}-9").Replace($"{Land}-", $"{Land}-9");
}
