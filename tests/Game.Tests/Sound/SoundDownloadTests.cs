/*
 * Tests how AudioManager lists, fetches and clears sound files. A fake server answers requests for
 * JSON with one fixed list and other requests with their own path, so the content of a fetched
 * file tells which address it came from. The constructor sets the addresses and the asset version
 * and puts one file on disk beforehand. The tests then ask for the list of wanted files and, where
 * files matter, hand its DlList on to the download.
 */
using Orvel.Engine;
using Orvel.Game.Tests.Api;
using Orvel.Game.Tests.Persistence;

namespace Orvel.Game.Tests;

public sealed class SoundDownloadTests : PersistenceTest
{
    /// <summary>
    /// Only the first two entries lead to downloads. Of the others, one is on disk already and has
    /// a build date of 2000, one has no size, and one would leave the sound folder through its
    /// "../". The empty AWB of se_new.acb adds no second file.
    /// </summary>
    private const string List = """
        {"identity":"x","version":"1","cueSheets":[
            {"BuildDate":"20300101000000","ACB":"bgm_new.acb","AWB":"bgm_new.awb","Size":70},
            {"BuildDate":"20300101000000","ACB":"se_new.acb","AWB":"","Size":5},
            {"BuildDate":"20000101000000","ACB":"se_old.acb","Size":5},
            {"BuildDate":"20300101000000","ACB":"se_shipped.acb","Size":null},
            {"BuildDate":"20300101000000","ACB":"../se_stray.acb","Size":5}]}
        """;

    private readonly FakeServer _server = new();
    private readonly AudioManager _audio;

    public SoundDownloadTests()
    {
        _audio = new SceneObject("audio").Add<AudioManager>();
        ApiCrypto.CdnBaseAddress = ApiCrypto.ApiBaseAddress;
        ApiCrypto.AssetVersion = "7";
        _server.Answer = static request => (200, request.Path.EndsWith(".json", StringComparison.Ordinal) ? List : request.Path);
        // WriteAllText creates no folders, so this has to come before the old file is written.
        Directory.CreateDirectory(SoundAssets.DownloadFolder);
        File.WriteAllText(SoundAssets.GetAssetPath("se_old.acb"), "");
    }

    [Fact]
    public void What_is_missing_or_old_is_fetched_once()
    {
        var wanted = Run(_audio.GetSoundDownloadListAsync([".acb", "bgm"]));
        Assert.Equal(["bgm_new.acb", "bgm_new.awb", "se_new.acb"], wanted.DlList);
        // A size belongs to the whole sheet: 70 covers bgm_new.acb and bgm_new.awb together, and
        // se_new.acb adds 5.
        Assert.Equal(75, wanted.DlSize);

        var sizes = new List<long>();
        Run(_audio.SoundDownloadAsync(wanted.DlList, sizes.Add));
        Assert.Equal(75, sizes.Sum());
        Assert.Equal("/sounds/7/bgm_new.acb", File.ReadAllText(SoundAssets.GetAssetPath("bgm_new.acb")));
        Assert.Empty(_audio.GetReserveSoundDownloadList());

        Run(AudioManager.ClearCacheAsync());
        Assert.False(SoundAssets.Exists("bgm_new.acb"));
    }

    /// <summary>The server has a newer one of the same name.</summary>
    [Fact]
    public void What_was_shipped_is_never_written_over()
    {
        // The real content folder is remembered here, because a folder below the persistent one
        // takes its place during the test.
        var (shipped, content) = (Folders.Content, Path.Combine(Folders.Persistent, "content"));
        var file = Path.Combine(Directory.CreateDirectory(Path.Combine(content, "sounds")).FullName, "se_new.acb");
        File.WriteAllText(file, "shipped");
        Folders.Use(Folders.Persistent, content);
        AssetBundleManager.Instance.UseLocalData = false;
        try
        {
            Run(_audio.SoundDownloadAsync(Run(_audio.GetSoundDownloadListAsync(["se_new"])).DlList));
            Assert.Equal("/sounds/7/se_new.acb", File.ReadAllText(SoundAssets.GetAssetPath("se_new.acb")));
            Assert.Equal("shipped", File.ReadAllText(file));
        }
        finally
        {
            // Both settings are shared with other tests, so they are put back even if an assertion
            // throws.
            AssetBundleManager.Instance.UseLocalData = true;
            Folders.Use(Folders.Persistent, shipped);
        }
        Assert.Equal("/sounds/7/se_new.acb", File.ReadAllText(SoundAssets.DownloadPath("se_new.acb")));
    }

    [Fact]
    public void A_file_that_cannot_be_had_is_tried_twice_and_then_told()
    {
        var wanted = Run(_audio.GetSoundDownloadListAsync(["se_new"]));
        _server.Answer = static _ => (404, "");
        var told = "";
        Run(_audio.SoundDownload(wanted.DlList, null, (_, code) => told = code, null));
        Assert.Equal("NetworkError", told);
        // The count goes by the exact path, which leaves out the earlier request for the list. The
        // file that failed stays in the reserve list.
        Assert.Equal(2, _server.Paths.Count(static path => path == "/sounds/7/se_new.acb"));
        Assert.True(_audio.GetReserveSoundDownloadList().ContainsKey("se_new.acb"));
    }

    [Fact]
    public void A_list_that_cannot_be_had_fails_after_three_attempts()
    {
        _server.Answer = static _ => (500, "");
        Assert.Throws<NoticeException>(() => Run(_audio.GetSoundDownloadListAsync([".acb"])));
        Assert.Equal(3, _server.Requests.Count);
    }

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }
}
