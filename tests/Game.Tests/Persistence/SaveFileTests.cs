/*
 * Checks the local save files from the raw encrypted bytes up to the records built on them.
 * LocalFileManager encrypts and writes bytes, SaveFile adds a header and the record's layout, and
 * the account, the tutorial and the event notices are stored on top. The tests write through one
 * layer and read through another, or reset what is in memory before loading, so that the disk
 * alone decides the result. Failures are produced with damaged files and with a file in the place
 * of the folder.
 */
using System.Text;
using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Game.Tests.Persistence;

public class SaveFileTests : PersistenceTest
{
    private static readonly SaveFile<SortFilterControl_CharaSoul.SortFilterData> Souls = new("SortFilter_CharaSoul");

    /// <summary>
    /// Data is padded to the next multiple of 16, with a whole extra block if it already fits, and
    /// 16 more bytes are added: 15 gives 16 + 16 = 32, while 16 gives 32 + 16 = 48.
    /// </summary>
    [Theory]
    [InlineData(0, 32)]
    [InlineData(15, 32)]
    [InlineData(16, 48)]
    [InlineData(20, 48)]
    public void Encrypts_each_file_anew(int length, int fileLength)
    {
        var data = Encoding.ASCII.GetBytes(new string('x', length));

        LocalFileManager.SaveGameData("a/file", data);
        var first = File.ReadAllBytes(Path.Combine(LocalFileManager.GAME_DATA_FULL_PATH, "a/file"));
        LocalFileManager.SaveGameData("a/file", data);
        var second = File.ReadAllBytes(Path.Combine(LocalFileManager.GAME_DATA_FULL_PATH, "a/file"));

        Assert.Equal(fileLength, first.Length);
        // The same data under the same name must not give the same bytes, so something in the
        // encryption has to change with each write.
        Assert.NotEqual(first, second);
        Assert.Equal(data, LocalFileManager.LoadGameData("a/file"));
    }

    [Fact]
    public void Records_lie_behind_the_header_of_their_layout()
    {
        Souls.Save(new SortFilterControl_CharaSoul.SortFilterData());

        // LoadGameData decrypts but leaves the header in place; the record starts after the first
        // 12 bytes.
        Assert.Equal(
            Convert.FromHexString("4F5256454C5F5650" + "00000000" + "82A8736F72745479706500A4697355" + "70C3"),
            LocalFileManager.LoadGameData("SortFilter_CharaSoul"));
    }

    [Fact]
    public void Reads_what_older_and_newer_games_have_written()
    {
        // These bytes have no header, hold a field that the record does not know and lack isUp.
        // The unknown field is skipped and isUp keeps its default, true.
        LocalFileManager.SaveGameData("SortFilter_CharaSoul", Convert.FromHexString("82" + "A3666F6F" + "05" + "A8736F727454797065" + "01"));

        var souls = Souls.Load();

        Assert.Equal((1, true), (souls?.sortType, souls?.isUp));
    }

    [Theory]
    [InlineData(new byte[] { 1, 2, 3 })]
    [InlineData(new byte[0])]
    public void Puts_a_damaged_file_aside_and_goes_on(byte[] damage)
    {
        var path = Path.Combine(LocalFileManager.GAME_DATA_FULL_PATH, "SortFilter_CharaSoul");
        Directory.CreateDirectory(LocalFileManager.GAME_DATA_FULL_PATH);
        File.WriteAllBytes(path, damage);

        Assert.Null(Souls.Load());

        Assert.False(Souls.Exists);
        // The damaged bytes are kept unchanged under another name, which frees the old name for
        // the next save.
        Assert.Equal(damage, File.ReadAllBytes(path + ".damaged"));
        Assert.True(Souls.Save(new SortFilterControl_CharaSoul.SortFilterData()));
        Assert.NotNull(Souls.Load());
    }

    [Fact]
    public void Of_several_writes_to_a_file_the_last_one_counts()
    {
        // ToArray starts all twenty writes before any is awaited, so they compete for the same
        // file and must take effect in the order of the calls.
        var writes = Enumerable.Range(0, 20).Select(i => LocalFileManager.SaveGameDataAsync("OptionSetting", [(byte)i])).ToArray();

        Run(Task.WhenAll(writes));

        Assert.Equal([19], Run(LocalFileManager.LoadGameDataAsync("OptionSetting")));
    }

    [Fact]
    public void A_failed_write_is_no_success()
    {
        // No file can be created below a path that is itself a file, so the write has to fail.
        File.WriteAllText(LocalFileManager.GAME_DATA_FULL_PATH, "a file where the folder should be");

        var write = LocalFileManager.SaveGameDataAsync("OptionSetting", [1]);

        // IsFaulted is only final once the task has ended, and awaiting it would throw the error
        // here.
        Assert.True(EndsByItself(write));
        Assert.True(write.IsFaulted);
    }

    [Fact]
    public void Downloaded_records_come_back_as_they_were()
    {
        LocalFileManager.writeDataToPersist("sound.json", new Dictionary<string, int> { ["bgm"] = 3 });

        Assert.Equal(3, LocalFileManager.ReadDataFromPersist<Dictionary<string, int>>("sound.json")?["bgm"]);
    }

    [Fact]
    public void An_account_stands_encrypted_on_the_device()
    {
        AccountCredentials.Uuid = "the secret key";
        AccountCredentials.Save();
        // Emptied in memory, so that the key asserted below must have come from the files.
        AccountCredentials.Uuid = "";

        AccountCredentials.Load();

        Assert.Equal("the secret key", AccountCredentials.Uuid);
        foreach (var file in Directory.GetFiles(Folders.Persistent))
            Assert.DoesNotContain("secret key", File.ReadAllText(file));
    }

    /// <param name="hasFile">Whether the first play was saved, at its fourth step.</param>
    [Theory]
    [InlineData(true, true, Tutorial.PROGRESS_STEP.BATTLE_1ST)]
    [InlineData(false, true, Tutorial.PROGRESS_STEP.NO_TUTORIAL)]
    [InlineData(false, false, Tutorial.PROGRESS_STEP.SCENARIO_1ST)]
    public void Only_a_new_player_begins_with_the_first_play(bool hasFile, bool hasAccount, Tutorial.PROGRESS_STEP step)
    {
        AccountCredentials.Uuid = hasAccount ? "key" : "";
        if (hasFile)
            Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.BATTLE_1ST).Save();
        // Forgets the step in memory but not the file. Load then follows the saved step if there
        // is one; otherwise an account means NO_TUTORIAL and no account the very first step.
        Tutorial.Instance.Reset();

        Tutorial.Instance.Load();

        Assert.Equal(step, Tutorial.Instance.Progress.Step);
    }

    /// <summary>The game day turns at 04:00 in Japan, 19:00 UTC.</summary>
    [Theory]
    [InlineData("2024-05-01T18:59:59Z", "2024-05-01T19:00:00Z", true)]
    [InlineData("2024-05-01T19:00:00Z", "2024-05-02T18:59:59Z", false)]
    [InlineData("2024-05-02T19:00:00Z", "2024-05-01T19:00:00Z", false)]
    public void A_notice_comes_back_on_the_next_game_day(string shown, string now, bool again)
    {
        var notice = new _SD_NoticeMaster { ID = 3 };
        SetTime(shown);
        var notices = EventNotice.Load();
        // Nothing is recorded yet, so the notice is due. Add then records it at the time the
        // server clock shows, which is why the clock is set first.
        Assert.True(notices.ShouldShow(notice));
        notices.Add(notice);
        notices.Save();

        SetTime(now);

        // One second is enough when it crosses 19:00 UTC, and almost 24 hours are not when they
        // stay within one game day. A clock that has gone back does not bring the notice back
        // either.
        Assert.Equal(again, EventNotice.Load().ShouldShow(notice));

        static void SetTime(string time) =>
            ServerClock.Instance.SetTime(DateTimeOffset.Parse(time).ToUnixTimeSeconds(), ServerClockKind.NORMAL);
    }
}
