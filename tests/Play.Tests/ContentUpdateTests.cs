/*
 * Runs a GameServer with newer content beside a client that has a folder of its own, and checks
 * which bundles arrive, when, and what a failing line does. There are two ways in. Serve connects
 * the client by hand in a headless loop, and Play adds loading the server's bundle list. Meet
 * opens the title scene with a CutLine between client and server, and Join goes on to the download
 * question. The size queries of AssetBundleManager tell what is still missing, so 0 means that it
 * is here. That manager is shared, hence the clean-up in Dispose.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server;

namespace Orvel.Play.Tests;

/// <summary>A friend's server has other content than this machine.</summary>
public sealed class ContentUpdateTests : IDisposable
{
    /// <summary>The first enemy of all, as downloads name it.</summary>
    private static readonly string[] FirstEnemy = ["Enemy_000100010"];

    /// <summary>
    /// Holds "client", "content" and "server" side by side, so that neither end finds the other's
    /// files in its own folder.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-content-").FullName;

    private static AssetBundleManager Content => AssetBundleManager.Instance;

    /// <summary>
    /// xUnit makes a new instance for each test case, so each begins with a reset engine and an
    /// empty client folder.
    /// </summary>
    public ContentUpdateTests()
    {
        EngineState.Reset();
        Folders.Use(Path.Combine(_folder, "client"));
    }

    /// <summary>
    /// The manager outlives the test: left as it is, it would go on asking a server that has
    /// stopped, with a list of bundles that nobody offers.
    /// </summary>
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
        // The list is loaded but nothing has been fetched: this prefab belongs to the necessary
        // download and loads as null until that is done.
        Assert.Null(await Content.LoadAsset_ToTask<Prefab>("Fresh"));

        var shares = new List<double>();
        await DownLoadSystems.Instance.SelectAssetsDownloadAsync(start, shares.Add);
        Assert.Equal(1, shares[^1]);
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        Assert.Equal(0, (await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([])).DownloadSize);

        var (_, all) = await Content.GetNonDownloadAssetBundleInfo();
        // The enemy is missing, but is not all that is missing: its size lies between 1 and one
        // less than the whole.
        Assert.InRange(Content.GetAssetBundlesSizeOnly(FirstEnemy), 1, all - 1);
        // Nobody has fetched the enemy ahead: it comes when it is to be shown.
        Assert.NotNull(await Content.LoadAsset_ToTask<Skeleton>(NewerContent.Enemy));
        // Loading the skeleton has fetched its bundle by itself.
        Assert.Equal(0, Content.GetAssetBundlesSizeOnly(FirstEnemy));

        await BatchDownloadSystem.DownloadAllAsync(await BatchDownloadSystem.GetAllDownloadSizeAndListAsync());
        Assert.Equal(0, (await Content.GetNonDownloadAssetBundleInfo()).Size);

        await Content.LoadAssetBundleJson();
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        // The test deletes no file here; it is the emptied list that makes the prefab unknown
        // again.
        Content.ClearAssetbundleList();
        Assert.Null(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
    });

    /// <summary>It goes with the program of the next release: no game of this one could read it, whether it has been here before or not.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_built_beside_a_server_waits_for_its_next_start(bool isKnown) => Serve(async server =>
    {
        // In this case the client has already loaded the prefab, which must be gone all the same
        // after the update.
        if (isKnown)
        {
            await Content.LoadAssetBundleJson();
            await Content.PreLoadAll();
            Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        }
        // The server keeps running while its content folder changes under it.
        NewerContent.Update(Path.Combine(_folder, "content"));
        await Content.LoadAssetBundleJson();
        await Content.PreLoadAll();
        Assert.Null(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
        // The rest must still be served as before: bundles, the list with the new enemy, and the
        // web pages.
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Menus/Match/Menu_FriendMatchRoom"));
        Assert.Contains(Content.GetAssetBundleInfos(), static x => x.bundleName == $"figures/{NewerContent.Enemy}");
        Assert.Contains("<h1>", (await new WebRequest(HttpMethod.Get, new Uri(server, "webview/news").AbsoluteUri).Send()).Text);
    });

    /// <summary>A new player fetches what the start needs, and the first enemies when he looks for them.</summary>
    [Fact]
    public void A_quest_area_brings_its_enemies_when_it_is_chosen() => Join(async _ =>
    {
        await GameHere.Run("tap Button_ok", "wait Menu_LoginBonus 30");
        // The start has fetched what it needs, and this enemy is not part of it.
        Assert.NotEqual(0, Content.GetAssetBundlesSizeOnly(FirstEnemy));
        await GameHere.Run(
            "tap Button_skip", "tap OK", "tap Dialog_NoticeWebView/Button_close", "wait Button_quest 30",
            "tap Button_quest", "tap そらの落とし物", "wait はじめの一段 30", "sleep 1", "shot artifacts/friends/quests.png");
        Assert.Equal(0, Content.GetAssetBundlesSizeOnly(FirstEnemy));
        // Choosing the area must not have fetched everything, or the check before it would prove
        // little.
        Assert.NotEqual(0, (await Content.GetNonDownloadAssetBundleInfo()).Size);
    });

    [Fact]
    public void A_friend_is_here_before_he_is_announced() => Join(async _ =>
    {
        await GameHere.Run("tap Button_ok", "wait Menu_LoginBonus 30", "tap Button_skip", "tap OK", "tap Dialog_NoticeWebView/Button_close", "wait Button_quest 30");
        // Makes sure that the friend is really missing, so that the 0 at the end can only come
        // from showing him.
        Assert.NotEqual(0, Content.GetAssetBundlesSizeOnly([NewerContent.Friend]));
        // Not awaited: the test goes on as soon as one of the two effects is on the scene, and by
        // then the friend's bundle has to be here.
        MissionStaticMethods.PlayCharaGetEffect(new Item(RewardCategory.CHAR, int.Parse(NewerContent.Friend), 1)).Forget("the test");
        await Delay.Until(static () => Scenes.Find<GachaGetCharaEffect>() != null || Scenes.Find<GachaEmblemEffect>() != null);
        Assert.Equal(0, Content.GetAssetBundlesSizeOnly([NewerContent.Friend]));
    });

    /// <summary>To try again would bring the same; the next login learns what there is now.</summary>
    [Fact]
    public void Content_that_has_changed_since_the_login_leads_to_the_next_one() => Join(async _ =>
    {
        // By now the client holds the list from the login, so what changes below contradicts it.
        await GameHere.Run("tap Button_ok", "wait Menu_LoginBonus 30");
        var page = Directory.GetFiles(Path.Combine(_folder, "content", "art", "figures"), "101-*").Single();
        // One byte more is enough to make the page differ from what the list says of it.
        byte[] changed = [.. File.ReadAllBytes(page), 0];
        // Deleted first, so that the changed bytes go into a new file; writing over the old one
        // would also change whatever is linked to it.
        File.Delete(page);
        File.WriteAllBytes(page, changed);
        await GameHere.Run(
            "tap Button_skip", "tap OK", "tap Dialog_NoticeWebView/Button_close", "wait Button_quest 30", "tap Button_quest", "tap そらの落とし物",
            "wait データ更新 30", "sleep 1", "shot artifacts/friends/changed.png", "tap タイトルへ", "wait Button_start 30");
    });

    /// <summary>A new player wants everything at once, and the line is cut in the middle: what had arrived is kept.</summary>
    [Fact]
    public void A_download_that_was_cut_goes_on_where_it_stopped() => Join(async line =>
    {
        // Measured before anything is fetched, as both the place of the cut and the last check of
        // the size are reckoned from it.
        var (_, all) = await Content.GetNonDownloadAssetBundleInfo();
        var shares = new List<double>();
        await Content.PreLoadSelectFile(FirstEnemy, shares.Add);
        // The first report must come well before the end, so that a progress bar has something to
        // show.
        Assert.InRange(shares[0], 0, 0.9);
        // Cuts after a tenth of the whole: with 40,000,000 missing, after 4,000,000.
        line.CutAfter(all / 10);
        await GameHere.Run("tap Button_all", "tap Button_1", "wait 通信中にエラーが発生しました", "shot artifacts/friends/cut.png");
        line.Mend();
        await GameHere.Run("tap タイトルへ", "tap Button_start", "wait Dialog_AskDownloadData");
        Assert.InRange((await Content.GetNonDownloadAssetBundleInfo()).Size, 1, all - 1);
        await GameHere.Run("tap Button_ok", "wait Menu_LoginBonus 30");
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
    });

    /// <summary>Until then he has played on what was shipped. The film's last picture waits with him.</summary>
    [Fact]
    public void What_a_newcomer_needs_comes_while_the_opening_film_runs() => Meet(async line =>
    {
        await GoToFilm();
        // Nothing gets through from here on, so the film is sure to reach its end before the
        // download does.
        line.IsSilent = true;
        await using var time = KeepTimeGoing();
        // The tap on the film must not lead on: the download notice is still there after it.
        await GameHere.Run("tap Button_ok", "tap Button_decide", "wait ダウンロード中", "sleep 2", "tap 540 900", "sleep 1", "wait ダウンロード中", "shot artifacts/friends/film.png");
        line.IsSilent = false;
        await GameHere.Run("tap タップしてつぎへ", "wait Menu_LoginBonus 30");
        // Asked with his own characters, since what is necessary depends on whom he has.
        Assert.Equal(0, (await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([.. PlayerDataStore.DataStore.Charas.Values])).DownloadSize);
        Assert.NotNull(await Content.LoadAsset_ToTask<Prefab>("Fresh"));
    });

    /// <summary>
    /// He either declines the download or accepts it and loses the line on the way; both must leave
    /// the same account and an unseen film.
    /// </summary>
    [Theory]
    [InlineData("tap Button_cancel")]
    [InlineData("tap Button_ok", "tap LandscapeToggle", "tap Button_decide", "wait 通信中にエラーが発生しました 60", "tap タイトルへ")]
    public void Whoever_goes_without_that_download_keeps_account_and_film(params string[] steps) => Meet(async line =>
    {
        var account = await GoToFilm();
        // Set before the steps, so that a download begun by them breaks off; whoever cancels may
        // never reach the limit.
        line.CutAfter(100_000);
        await GameHere.Run(steps);
        line.Mend();
        await SeeFilmOf(account);
    });

    /// <summary>The player must not have to wait for its end to read so.</summary>
    [Fact]
    public void A_line_that_breaks_while_the_film_runs_ends_it() => Meet(static async line =>
    {
        var account = await GoToFilm();
        line.IsSilent = true;
        // The timer ends with this block, before the line is cut: it is needed only while the line
        // is silent.
        await using (KeepTimeGoing())
            await GameHere.Run("tap Button_ok", "tap LandscapeToggle", "tap Button_decide", "wait ダウンロード中", "sleep 2");
        line.Cut();
        await GameHere.Run("wait 通信中にエラーが発生しました 60", "shot artifacts/friends/film_cut.png", "tap タイトルへ");
        // Silence and cut are separate states, and both must be lifted before the title can fetch
        // anything.
        line.IsSilent = false;
        line.Mend();
        await SeeFilmOf(account);
    });

    /// <summary>His key was lost, or the first battle has an enemy that nobody could draw.</summary>
    [Theory]
    [InlineData(Tutorial.PROGRESS_STEP.NO_TUTORIAL, false)]
    [InlineData(Tutorial.PROGRESS_STEP.SCENARIO_1ST, true)]
    public void Whoever_cannot_wait_for_the_film_is_asked_at_the_title(Tutorial.PROGRESS_STEP step, bool hasNewEnemy) => Meet(async _ =>
    {
        await GameHere.Run("tap Button_agree", "wait Button_start");
        // Saved while the title waits, so that the tap on start finds this step of the tutorial.
        Tutorial.Instance.SetStep(step).Save();
        await GameHere.Run("tap Button_start", "wait Dialog_AskDownloadData");
        // The question has come without leaving the title, unlike in GoToFilm, where it comes in
        // the next scene.
        Assert.Equal(DefineScene.CONST_TITLE, Scenes.Active);
    }, hasNewEnemy);

    /// <summary>The title asks for nothing; the question comes with the account, whose id is the answer.</summary>
    private static async Task<string> GoToFilm()
    {
        await GameHere.Run("tap Button_agree", "wait Button_start");
        // This step leads to the film. It is written after the agreement and before start, which
        // goes on from the saved step.
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.LOGIN_BONUS).Save();
        await GameHere.Run("tap Button_start", "wait Dialog_AskDownloadData 30");
        Assert.Equal(DefineScene.CONST_OUTGANE, Scenes.Active);
        Assert.True(AccountCredentials.HasAccount());
        return AccountCredentials.Uid;
    }

    /// <summary>The title asks again for what has not come, and then the film is shown.</summary>
    private static async Task SeeFilmOf(string account)
    {
        await GameHere.Run("tap Button_start", "wait Dialog_AskDownloadData");
        Assert.Equal(DefineScene.CONST_TITLE, Scenes.Active);
        await GameHere.Run("tap Button_ok", "tap Button_decide", "sleep 5", "tap 540 900", "tap タップしてつぎへ", "wait Menu_LoginBonus 30");
        // The same id shows that going back to the title has not made a second account.
        Assert.Equal(account, AccountCredentials.Uid);
    }

    /// <summary>Without a window time stands still while the game waits for a server.</summary>
    private static Timer KeepTimeGoing() => new(static _ => MainThread.Post(static () => { }), null, 0, 1);

    /// <summary>Joins the server from the title, up to the question what to fetch.</summary>
    private void Join(Func<CutLine, Task> steps) => Meet(async line =>
    {
        // Leaves the question open, so that each test answers it itself, with Button_ok or with
        // Button_all.
        await GameHere.Run("without tutorial", "without notices", "tap Button_agree", "tap Button_start", "wait Dialog_AskDownloadData", "sleep 1", "shot artifacts/friends/download.png");
        await steps(line);
    });

    /// <summary>Opens the title in front of the server.</summary>
    private void Meet(Func<CutLine, Task> steps, bool hasNewEnemy = false)
    {
        // Started through Task.Run because this thread blocks on the result: a continuation that
        // wanted to come back to it would wait for ever.
        var server = Task.Run(() => StartServer(hasNewEnemy)).Result;
        using var line = new CutLine(server.Door!);
        (Content.UseLocalData, ApiCrypto.ApiBaseAddress) = (false, line.Address);
        // Errors are expected, since several tests break the line on purpose.
        GameHere.Play(DefineScene.CONST_TITLE, () => steps(line), expectsErrors: true);
        // The server stops before the line is disposed, which happens only at the end of the
        // method.
        Task.Run(async () => await server.DisposeAsync()).Wait();
    }

    private Task<GameServer> StartServer(bool hasNewEnemy = false)
    {
        var content = NewerContent.Make(Path.Combine(_folder, "content"));
        if (hasNewEnemy)
            NewerContent.ExchangeFirstEnemy(content);
        // Port 0 lets the system choose a free one, so callers must take the address from the
        // started server.
        return GameServer.StartAsync(new ServerSettings { DataFolder = Path.Combine(_folder, "server"), ContentFolder = content, Door = new Uri("https://127.0.0.1:0") });
    }

    private void Play(Func<Task> game) => Serve(async _ =>
    {
        // Without the server's list the client would not know what it could fetch.
        await Content.LoadAssetBundleJson();
        await game();
    });

    private void Serve(Func<Uri, Task> game) => HeadlessLoop.Run(async () =>
    {
        SystemInitializeManager.Init();
        await using var server = await StartServer();
        // Does by hand what Meet leaves to the title: the server is met first, then downloads are
        // pointed at its "cdn/" path, and only then is local data switched off.
        await AccountService.MeetServerAsync(server.Address);
        ApiCrypto.CdnBaseAddress = new Uri(server.Address, "cdn/");
        Content.UseLocalData = false;
        await game(server.Address);
        return true;
    });
}
