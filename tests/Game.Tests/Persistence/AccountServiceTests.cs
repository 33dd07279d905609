/*
 * Checks how an account is registered, logged in, stored on disk, repaired after damage and wiped.
 * A fake HTTP server answers the service calls, while credentials, tutorial step and preferences
 * go to real files below a temporary folder. Since the credentials and the tutorial are static and
 * outlive a file change, the tests save, point Folders at an empty folder or simply load again,
 * and only then assert, so that the result comes from disk and not from memory. The fake server is
 * disposed before the base class deletes the folder.
 */
using Orvel.Engine;
using Orvel.Game.Tests.Api;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.Game.Tests.Persistence;

public sealed class AccountServiceTests : PersistenceTest
{
    private readonly FakeServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Registers_and_logs_in()
    {
        // The two account calls get answers of their own; any other path gets the time and mode
        // that the clock assertions below rely on.
        _server.Answer = request => (200, request.Path switch
        {
            "/v1/registerAccount" => """{"authkey":"key"}""",
            "/v1/loginBatch" => """{"session_token":"token","player":{"uid":"123456789"},"bonus":[{"login_bonus_master_id":1,"cnt":2}],"commuter_pass":[]}""",
            _ => """{"time":1700000000,"mode":2}""",
        });

        Assert.True(Run(AccountService.RegisterAsync("みなと", DefineEtc.PLAYER_GENDER.FEMALE)));
        Assert.True(Run(AccountService.LoginAsync()));

        Assert.Equal("""{"player_name":"みなと","gender":2}""", _server.Requests[0].Body);
        // The login sends the key that the registration answer handed out, so this also shows that
        // RegisterAsync has kept it.
        Assert.Equal("""{"player_key":"key","request_time":0}""", _server.Requests[1].Body);
        Assert.Equal(("token", "123456789"), (ApiCrypto.SessionToken, AccountCredentials.Uid));
        var folder = PlayerFolder.FullPath;
        // In a folder without saved data the bonus list is empty, so the list found after
        // switching back was read from the file that the login wrote.
        Folders.Use(Path.Combine(folder, "elsewhere"));
        Assert.Empty(TitleBoot.LoginBonusData);
        Folders.Use(folder); // the next start shows what this one has not
        Assert.Equal(2, Assert.Single(TitleBoot.LoginBonusData).cnt);
        // The clock runs on from the server's 1700000000, so a slow run may read a few seconds
        // more.
        Assert.InRange(ServerClock.Instance.GetNowUnixSeconds(), 1700000000, 1700000005);
        Assert.Equal(ServerClockKind.PERSONAL, ServerClock.Instance.Kind);
    }

    [Fact]
    public void Deleting_everything_leaves_a_fresh_device()
    {
        AccountCredentials.Uuid = "key";
        AccountCredentials.Save();
        // Saved as finished, so that IsInTutorial below can only be true if this record is gone.
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.NO_TUTORIAL).Save();
        CommonPlayerPrefs.SetInt("ServiceTermVersion", 1);
        CommonPlayerPrefs.SetInt("HOME_NEWS_NEWEST", 1);
        LocalFileManager.SaveGameData("SortFilter_Material", [1]);

        AccountService.DeleteAllLocalData();

        // Loading again replaces the key still held in memory by what the disk has to offer.
        AccountCredentials.Load();
        Assert.False(AccountCredentials.HasAccount());
        Assert.False(CommonPlayerPrefs.HasKey("ServiceTermVersion"));
        Assert.False(CommonPlayerPrefs.HasKey("HOME_NEWS_NEWEST"));
        Tutorial.Instance.Load();
        Assert.True(Tutorial.Instance.IsInTutorial);
        // Ordinal order puts the capital T before the small o, whatever the culture of the
        // machine.
        Assert.Equal(
            ["Tutorial", "orvel_system_notice_log"],
            Directory.GetFiles(LocalFileManager.GAME_DATA_FULL_PATH).Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    /// <summary>Damages one file after the other, and in the end all of them.</summary>
    [Theory]
    [InlineData(true, "secrets")]
    [InlineData(true, "secrets.key")]
    [InlineData(true, "secrets.copy")]
    [InlineData(false, "secrets", "secrets.copy")]
    [InlineData(false, "secrets", "secrets.copy.key")]
    public void A_damaged_byte_loses_no_account_and_two_are_noticed(bool isKept, params string[] files)
    {
        AccountCredentials.Uuid = "key";
        AccountCredentials.Save();
        var folder = PlayerFolder.FullPath;
        // The detour through an empty folder drops the key from memory. It also shows that a
        // device without an account is not mistaken for one that lost it.
        Folders.Use(Path.Combine(folder, "elsewhere"));
        AccountCredentials.Load();
        Assert.False(AccountCredentials.MayHaveLostAccount);
        foreach (var path in files.Select(x => Path.Combine(folder, x)))
        {
            var bytes = File.ReadAllBytes(path);
            // Flips a single bit of the byte at index 20, so each file keeps its length and has to
            // be longer than 20 bytes.
            bytes[20] ^= 4;
            File.WriteAllBytes(path, bytes);
        }

        Folders.Use(folder);
        AccountCredentials.Load();
        // Exactly one of the two flags is set: a kept account gives (true, false), a lost one
        // (false, true), so a loss is never taken for a new device.
        Assert.Equal((isKept, !isKept), (AccountCredentials.HasAccount(), AccountCredentials.MayHaveLostAccount));
    }

    [Fact]
    public void No_single_byte_of_the_key_costs_the_account()
    {
        AccountCredentials.Uuid = "key";
        AccountCredentials.Save();
        var (folder, path) = (PlayerFolder.FullPath, Path.Combine(PlayerFolder.FullPath, "secrets"));
        var sound = File.ReadAllBytes(path);
        // The line starts one byte before the tab that precedes Uuid. Were the name not found, the
        // index would be negative and the first access to the array would throw.
        var line = sound.AsSpan().IndexOf("\tUuid\t"u8) - 1;
        // Walks to the end of the line, its line feed included, because it stops only when the
        // byte before is a line feed. The first position is exempt from that check, since the byte
        // before it may be the line feed of the previous line.
        for (var at = line; at == line || sound[at - 1] != '\n'; at++)
        {
            Folders.Use(Path.Combine(folder, "elsewhere"));
            AccountCredentials.Load();
            // Copied from the sound bytes in each round, so that one byte at a time is wrong and
            // damage does not add up.
            byte[] damaged = [.. sound];
            damaged[at] ^= 4;
            File.WriteAllBytes(path, damaged);
            Folders.Use(folder);
            AccountCredentials.Load();
            Assert.Equal("key", AccountCredentials.Uuid);
        }
    }

    /// <summary>The record of an old player is damaged so that it can still be read.</summary>
    [Theory]
    [InlineData(false, Tutorial.PROGRESS_STEP.SCENARIO_1ST, Tutorial.PROGRESS_STEP.SCENE_HOME)]
    [InlineData(false, Tutorial.PROGRESS_STEP.SCENE_QUEST, Tutorial.PROGRESS_STEP.SCENE_QUEST)]
    [InlineData(true, Tutorial.PROGRESS_STEP.SCENARIO_1ST, Tutorial.PROGRESS_STEP.NO_TUTORIAL)]
    [InlineData(true, (Tutorial.PROGRESS_STEP)99, Tutorial.PROGRESS_STEP.NO_TUTORIAL)]
    public void The_server_knows_who_has_played_before(bool hasWon, Tutorial.PROGRESS_STEP recorded, Tutorial.PROGRESS_STEP step)
    {
        AccountCredentials.Uuid = "key";
        // The fourth value of the quest status is the one that varies: a quest once won is the
        // server's proof of an old player.
        Run(PlayerDataStore.DataStore.UpdatePlayerData(new GetPlayerRequest(quest_status: true), new GetPlayerResult(
            quest_area_statuses: [], quest_statuses: [new(1, 1, 1, hasWon, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0)], quest_mission_statuses: [], player_trial_statuses: [],
            player_trial_walk_reward_statuses: [], player_trial_quest_statuses: [])));
        // With a won quest both SCENARIO_1ST and the number 99 end at NO_TUTORIAL. Without one,
        // SCENARIO_1ST moves on to SCENE_HOME, whereas SCENE_QUEST stays as recorded.
        Tutorial.Instance.SetStep(recorded).FollowServer();
        Assert.Equal(step, Tutorial.Instance.Progress.Step);
    }

    [Fact]
    public void Clearing_the_caches_keeps_what_belongs_to_the_player()
    {
        AccountCredentials.Uuid = "key";
        AccountCredentials.Save();
        Tutorial.Instance.Save();
        // Gives the clearing something to remove; otherwise the empty cache folder below would
        // prove nothing.
        Directory.CreateDirectory(Path.Combine(Folders.Cache, "masterdata"));

        Run(AccountCredentials.ClearCachesAsync());

        Assert.Empty(Directory.GetFileSystemEntries(Folders.Cache));
        AccountCredentials.Load();
        Assert.True(AccountCredentials.HasAccount());
        Assert.True(LocalFileManager.GameDataFileExists("Tutorial"));
    }
}
