/*
 * Starts a real server again and again on one temporary folder and harms its database between, or
 * sometimes during, those runs. Leaving an await using block stops the server, which lets the
 * helpers at the end then alter players.db or its .copy on disk. The next Start shows what came of
 * it: Recovery is null if the file was used as it stood and tells of a return to the copy
 * otherwise, while PlayersDataException means that the server refused to begin. Comments, presents
 * and item counts written between two copies tell which of the two files a player's data came
 * from.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Data.Sqlite;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;
using Orvel.Server.Security;
using Orvel.Server.Storage;

namespace Orvel.Server.Tests;

/// <summary>What becomes of the players when the disk fails them.</summary>
public sealed class DatabaseTests : IDisposable
{
    /// <summary>
    /// Takes a file back to schema 4, without these indexes and checksum columns, so that the next
    /// start has to upgrade it. The last statement has no semicolon, so whoever appends another
    /// must bring one.
    /// </summary>
    private const string WithoutChecksums =
        """
        DROP INDEX account_password; DROP INDEX counter_value; DROP INDEX identity_key; DROP INDEX state_rank_points; DROP INDEX log_account;
        ALTER TABLE state DROP COLUMN checksum; ALTER TABLE present DROP COLUMN checksum;
        UPDATE counter SET value = 4 WHERE name = 'schema'
        """;

    /// <summary>
    /// The test framework makes an instance for each case, so no case sees another's files.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-disk-").FullName;

    private readonly TestClock _clock = new();

    /// <summary>
    /// Hides System.IO.File within this class, which is why that one is written with its full name.
    /// </summary>
    private string File => Path.Combine(_folder, "players.db");

    /// <summary>
    /// Needs every server and connection to be closed by then, since Windows deletes no file that
    /// is still open.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("gone")]
    [InlineData("empty")]
    [InlineData("a letter of a document")]
    [InlineData("cut short")]
    [InlineData("0")]
    [InlineData("4096")]
    public async Task Players_go_on_with_the_copy_of_a_broken_file(string fault)
    {
        // Outlives the first client, because the second is a new one that can prove who it is only
        // by this key.
        string key;
        await using (var server = await Start())
        {
            Assert.Null(server.Recovery);
            using var player = await TestPlayer.Join(server.Address, name: "みなと");
            key = player.AuthKey;
        }
        Break(fault);
        // Null only in the case "gone", where there is nothing to set aside and DamagedFile is
        // therefore empty.
        var broken = System.IO.File.Exists(File) ? System.IO.File.ReadAllBytes(File) : null;

        await using (var server = await Start())
        {
            using var player = new TestPlayer(server.Address) { AuthKey = key };
            await player.Enter();
            Assert.Equal("みなと", (await player.Login()).player.name);
            Assert.Equal(broken == null ? "" : File + ".damaged", server.Recovery!.DamagedFile);
        }
        // The damaged file is kept byte for byte under its new name, so that nothing is lost that
        // could still be read from it.
        if (broken != null)
            Assert.Equal(broken, System.IO.File.ReadAllBytes(File + ".damaged"));
        // The recovery must have left a whole file behind; otherwise each further start would go
        // back to the copy again.
        await using var again = await Start();
        Assert.Null(again.Recovery);
    }

    [Theory]
    [InlineData("0")]
    [InlineData("4096")]
    public async Task A_broken_file_without_a_copy_is_named_and_left_alone(string place)
    {
        // One start and stop is enough to create both the database and its copy.
        await (await Start()).DisposeAsync();
        System.IO.File.Delete(File + ".copy");
        Break(place);
        var broken = System.IO.File.ReadAllBytes(File);

        var fault = await Assert.ThrowsAsync<PlayersDataException>(Start);

        Assert.Equal((File, PlayersDataFault.Damaged), (fault.File, fault.Fault));
        // A refused start must not write to the file, or it could spoil what is left of it.
        Assert.Equal(broken, System.IO.File.ReadAllBytes(File));
    }

    [Theory]
    [InlineData("gone")]
    [InlineData("empty")]
    public async Task No_new_world_begins_over_a_damaged_copy(string fault)
    {
        await using (var server = await Start())
            (await TestPlayer.Join(server.Address)).Dispose();
        Break(fault);
        // Neither file is usable now. Beginning anew would overwrite the last trace of the
        // players, so the start must fail and name the copy.
        Break("4096", File + ".copy");

        var refusal = await Assert.ThrowsAsync<PlayersDataException>(Start);
        Assert.Equal((File + ".copy", PlayersDataFault.Damaged), (refusal.File, refusal.Fault));

        // An empty copy holds nobody who could be lost, so here a new world may begin, and this
        // does not count as a recovery.
        Break("empty", File + ".copy");
        await using var again = await Start();
        Assert.Null(again.Recovery);
    }

    [Theory]
    [InlineData("an entry of an index", false)]
    [InlineData("an entry of an index, in an older file", true)]
    [InlineData("a document's account number", true)]
    [InlineData("a foreign table", false)]
    public async Task Only_what_no_index_can_be_built_from_sets_everybody_back(string change, bool isLoss)
    {
        TestPlayer player;
        await using (var server = await Start())
            player = await TestPlayer.Join(server.Address);
        // Knows the player, but not the comment that he writes in the next run.
        var copy = System.IO.File.ReadAllBytes(File + ".copy");
        await using (var server = await Start())
            await player.At(server.Address).Send(Endpoints.UpdatePlayerApi, new(comment: "また明日"));
        // Stopping may have brought the copy up to date. With the earlier one in its place, an
        // empty comment afterwards proves that the copy was used, and the written one that the
        // file was kept.
        System.IO.File.WriteAllBytes(File + ".copy", copy);

        // ANALYZE lets SQLite add a statistics table of its own, so two kinds of tables unknown to
        // the server are there, and neither may count as damage.
        if (change == "a foreign table")
            Execute("ANALYZE; CREATE TABLE note (text)", File);
        else
        {
            // Has to come before the number is changed, since the statements would otherwise run
            // on a file that is already damaged.
            if (change.EndsWith("older file"))
                Execute(WithoutChecksums, File);
            ChangeNumberBesideDocument(player, "player", inIndex: change.StartsWith("an entry"));
        }
        await using var again = await Start();

        Assert.Equal(isLoss, again.Recovery != null);
        Assert.Equal(isLoss ? "" : "また明日", (await player.At(again.Address).State()).player!.comment);
    }

    [Fact]
    public async Task What_a_running_server_cannot_find_does_not_begin_anew()
    {
        TestPlayer player, newcomer;
        int items;
        await using (var server = await Start())
        {
            player = await TestPlayer.Join(server.Address);
            items = (await player.State()).items!.Count;
        }
        // The bytes are sought in the database file and not in its -wal, so the first server has
        // to stop and leave the documents there.
        await using (var server = await Start())
        {
            ChangeNumberBesideDocument(player, "item", inIndex: true);
            // The table still has the items, but the index no longer leads to them. A refusal is
            // right here; an empty list would be stored as if the player owned nothing.
            await Assert.ThrowsAsync<RefusedException>(player.At(server.Address).State);
            newcomer = await TestPlayer.Join(server.Address);
        }
        // From here on only the copy can answer, so the counts below show that it kept the unlucky
        // player's items and also took in the newcomer.
        Break("gone");

        await using var again = await Start();

        Assert.Equal(items, (await player.At(again.Address).State()).items!.Count);
        Assert.NotNull((await newcomer.At(again.Address).State()).player);
    }

    /// <summary>
    /// The cases are: damaged between two runs, damaged under a running server, and damaged with no
    /// document in the copy to go back to.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public async Task A_damaged_document_sets_back_only_its_player(bool isInCopy, bool whileServerRuns)
    {
        TestPlayer unlucky, other;
        await using (var server = await Start())
        {
            (unlucky, other) = (await TestPlayer.Join(server.Address), await TestPlayer.Join(server.Address));
            // Gives him something that the copy knows as still waiting and that he accepts in the
            // next run, so a return to the copy shows in the presents too.
            server.Players.Transact(x => Presents.Send(x.Open(unlucky.Id), "", [new Item(RewardCategory.ITEM, KnownItem.Coin, 1)]));
        }
        var copy = System.IO.File.ReadAllBytes(File + ".copy");
        await using (var server = await Start())
        {
            foreach (var player in (TestPlayer[])[unlucky, other])
                await player.At(server.Address).Send(Endpoints.UpdatePlayerApi, new(comment: "また明日"));
            await unlucky.At(server.Address).Send(Endpoints.AcceptPresentApi, new([(await PresentsOf(unlucky, server)).Single().id]));
            // In this case the earlier copy is not put back below. The test then also demands that
            // the stopping server does not replace his good documents in the copy by the damaged
            // one.
            if (whileServerRuns)
                DamageDocument(unlucky);
        }
        if (!whileServerRuns)
        {
            System.IO.File.WriteAllBytes(File + ".copy", copy);
            DamageDocument(unlucky);
        }
        // Leaves nothing to restore him from. He is then refused, while Recovery stays null and
        // the other player goes on.
        if (!isInCopy)
            Execute($"DELETE FROM state WHERE account = {unlucky.Id}", File + ".copy");

        await using var again = await Start();

        Assert.Equal(isInCopy, again.Recovery != null);
        Assert.Equal("また明日", (await other.At(again.Address).State()).player!.comment);
        // Not awaited yet, because one case expects an answer and the other an exception.
        var state = unlucky.At(again.Address).State();
        // An empty comment and one waiting present are the state of the first run, before he wrote
        // and accepted.
        if (isInCopy)
            Assert.Equal(("", 1), ((await state).player!.comment, (await PresentsOf(unlucky, again)).Count));
        else
            await Assert.ThrowsAsync<RefusedException>(() => state);

        static async Task<ValueList<PlayerPresent>> PresentsOf(TestPlayer player, GameServer server) =>
            (await player.At(server.Address).Send(Endpoints.GetPresentApi, new())).present_list!;
    }

    /// <summary>What the day has brought is gone with his documents.</summary>
    [Fact]
    public async Task Who_is_set_back_to_yesterday_has_his_login_bonus_again()
    {
        TestPlayer player;
        await using (var server = await Start())
            player = await TestPlayer.Join(server.Address, _clock);
        // Taken before the clock moves on, so it knows nothing of the next day's login.
        var copy = System.IO.File.ReadAllBytes(File + ".copy");
        _clock.Pass(TimeSpan.FromDays(1));
        ValueList<LoginBonusItem> bonus;
        await using (var server = await Start())
            bonus = (await player.At(server.Address).Login()).bonus;
        System.IO.File.WriteAllBytes(File + ".copy", copy);
        DamageDocument(player);

        await using var again = await Start();

        // Without this, two empty lists would be equal and the test would prove nothing.
        Assert.NotEmpty(bonus);
        Assert.Equal(bonus, (await player.At(again.Address).Login()).bonus);
    }

    /// <summary>Its old key opens nothing any more, so whoever has moved would lose it with the file.</summary>
    [Fact]
    public async Task The_copy_soon_knows_the_key_of_an_account_that_has_moved()
    {
        await using var server = await Start();
        using var player = await TestPlayer.Join(server.Address);
        var password = (await player.Send(Endpoints.ResetRestorePasswordApi, new())).password;
        var key = (await player.Send(Endpoints.RestoreAccountApi, new((await player.State()).player!.uid, password))).uuid;

        // The server is still running, so this shows that the copy is renewed without waiting for
        // a stop.
        await Until(IsKnown);

        bool IsKnown()
        {
            // Opened anew at each attempt, so that a copy replaced in the meantime is seen.
            using var copy = new Sql(File + ".copy");
            return new AccountTable(copy).FindByAuthKey(Secret.Hash(key)) != null;
        }
    }

    /// <summary>A bit that changes in the log costs all that lies there alone, and a broken file all that its copy does not know.</summary>
    [Fact]
    public async Task Whatever_happens_is_soon_in_the_file_and_every_hour_in_its_copy()
    {
        TestPlayer player;
        await using (var server = await Start())
            player = await TestPlayer.Join(server.Address);
        // Makes the copy look an hour old, as if its renewal were due. It is set while no server
        // runs that could write to it.
        System.IO.File.SetLastWriteTimeUtc(File + ".copy", DateTime.UtcNow.AddHours(-1));
        await using var again = await Start();

        await player.At(again.Address).Send(Endpoints.UpdatePlayerApi, new(comment: "また明日"));

        // A log of length zero means that its content has gone into the database and that it was
        // cut back afterwards.
        await Until(() => new FileInfo(File + "-wal").Length == 0);
        // The time set above would give 60 minutes, so less than 30 can come only from a renewed
        // copy.
        await Until(() => DateTime.UtcNow - System.IO.File.GetLastWriteTimeUtc(File + ".copy") < TimeSpan.FromMinutes(30));
    }

    /// <summary>An account once had only those documents to which something had been written.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task An_older_file_gets_its_checksums_and_documents(bool isCopy)
    {
        TestPlayer player;
        GetPlayerResult state;
        await using (var server = await Start())
        {
            player = await TestPlayer.Join(server.Address);
            state = await player.State();
        }
        if (isCopy)
            Break("gone");
        // Leaves just the six named sections, as an older account might have them. With the
        // database gone, it is the copy that has to be upgraded.
        Execute(
            $"{WithoutChecksums}; DELETE FROM state WHERE section NOT IN ('player', 'item', 'character', 'formation', 'mission', 'invite')",
            isCopy ? File + ".copy" : File);

        await using var again = await Start();

        Assert.Equal(isCopy, again.Recovery != null);
        // Compares the whole answer, so the deleted documents must come back with the content that
        // they had for a new player.
        Assert.Equal(state, await player.At(again.Address).State());
    }

    [Fact]
    public async Task Data_of_a_newer_game_do_not_give_way_to_their_copy()
    {
        await (await Start()).DisposeAsync();
        // The copy is still good here and must not be used: going back to it would throw away what
        // the newer game has written.
        Execute("UPDATE counter SET value = 1000 WHERE name = 'schema'", File);
        Assert.Equal(PlayersDataFault.Newer, (await Assert.ThrowsAsync<PlayersDataException>(Start)).Fault);
    }

    /// <summary>A killed server leaves the two others beside the database.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("-wal")]
    [InlineData("-shm")]
    public async Task A_file_that_may_only_be_read_is_named_and_sets_nobody_back(string end)
    {
        await using (var server = await Start())
            (await TestPlayer.Join(server.Address)).Dispose();
        // OpenOrCreate leaves an existing database as it is and creates the log files empty if a
        // clean stop has removed them.
        System.IO.File.Open(File + end, FileMode.OpenOrCreate).Dispose();
        var players = System.IO.File.ReadAllBytes(File);
        // Must precede the next step, since it would give the write permission back to the one
        // file that is to lack it.
        LetEverybodyWrite();
        System.IO.File.SetAttributes(File + end, FileAttributes.ReadOnly);

        // Calls Database.Open directly and not Start, because the change of user holds for this
        // thread only and an asynchronous start could go on in another.
        var fault = Assert.Throws<PlayersDataException>(() => AsNobody(() => Database.Open(File, static _ => { })));

        Assert.Equal((File + end, PlayersDataFault.Closed), (fault.File, fault.Fault));
        Assert.Equal(players, System.IO.File.ReadAllBytes(File));
    }

    /// <summary>
    /// Asks every 10 milliseconds and fails the test after 30 seconds. It measures real time, not
    /// that of the test clock.
    /// </summary>
    private static async Task Until(Func<bool> isSo)
    {
        for (var begun = DateTime.UtcNow; !isSo(); await Task.Delay(10))
            Assert.True(DateTime.UtcNow - begun < TimeSpan.FromSeconds(30));
    }

    private void LetEverybodyWrite()
    {
        // Nine set bits are read, write and execute for owner, group and others. The folder needs
        // them too, because SQLite creates its log files there.
        const UnixFileMode everything = (UnixFileMode)0b111_111_111;
        foreach (var path in Directory.GetFiles(_folder).Append(_folder))
            if (!OperatingSystem.IsWindows())
                System.IO.File.SetUnixFileMode(path, everything);
    }

    /// <summary>Root may write to any file. Other users stay who they are.</summary>
    private static void AsNobody(Action work)
    {
        const int nobody = 65534, root = 0;
        UseFilesAs(nobody);
        // The thread goes back to the pool afterwards, so it must be root again even if the work
        // throws.
        try { work(); }
        finally { UseFilesAs(root); }
    }

    /// <summary>Only on this thread.</summary>
    [DllImport("libc", EntryPoint = "setfsuid")]
    private static extern int UseFilesAs(int user);

    /// <summary>A single bit lies between these names.</summary>
    private void DamageDocument(TestPlayer player) => Execute(
        $"UPDATE state SET json = CAST(replace(CAST(json AS TEXT), '\"player\"', '\"qlayer\"') AS BLOB) WHERE account = {player.Id}", File);

    /// <summary>In the table the document itself follows its name. The number becomes its neighbour, or new players would find no place in the index.</summary>
    private void ChangeNumberBesideDocument(TestPlayer player, string name, bool inIndex)
    {
        // Four bytes for the account number, then the name, as they follow one another in the
        // file. SQLite keeps integers big-endian and as short as it can, so this finds only
        // numbers that need four bytes.
        byte[] key = [0, 0, 0, 0, .. Encoding.UTF8.GetBytes(name)];
        BinaryPrimitives.WriteInt32BigEndian(key, (int)player.Id);
        var content = System.IO.File.ReadAllBytes(File);
        // Shares reading and writing, since a running server may have the database open.
        using var file = new FileStream(File, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
        // IndexOf counts from place, so each round skips the match and goes on behind it. This
        // also happens after continue.
        for (var place = 0; content.AsSpan(place).IndexOf(key) is var next and >= 0; place += next + key.Length)
        {
            // A brace after the name is the beginning of a document and thus a row of the table;
            // anything else is taken for an index entry. With inIndex true, a match before '{'
            // gives false != true and is skipped.
            if (content[place + next + key.Length] != '{' != inIndex)
                continue;
            var last = place + next + sizeof(int) - 1;
            file.Position = last;
            // Flips the lowest bit of the number's last byte: 6 becomes 7, and 7 becomes 6.
            file.WriteByte((byte)(content[last] ^ 1));
        }
    }

    private static void Execute(string statements, string database)
    {
        // Without pooling, disposing really closes the file, so that it can be broken, replaced or
        // deleted right after.
        using var connection = new SqliteConnection($"Data Source={database};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = statements;
        command.ExecuteNonQuery();
    }

    /// <summary>
    /// Each start gets the same folder and the same clock, so a new server carries on where the
    /// last one stopped.
    /// </summary>
    private Task<GameServer> Start() => GameServer.StartAsync(new ServerSettings { DataFolder = _folder, ContentFolder = TestServer.ContentFolder, Time = _clock });

    private void Break(string fault) => Break(fault, File);

    /// <param name="fault">A number is the place from which on something else stands there.</param>
    private static void Break(string fault, string database)
    {
        if (fault == "gone")
        {
            System.IO.File.Delete(database);
            return;
        }
        // Read before the file is opened for writing, which locks others out. Only the case of the
        // letter uses the place.
        var name = System.IO.File.ReadAllBytes(database).AsSpan().LastIndexOf("\"name\":"u8);
        // OpenWrite does not shorten the file, so whatever is not overwritten below stays.
        using var file = System.IO.File.OpenWrite(database);
        if (fault is "empty" or "cut short")
            file.SetLength(fault == "empty" ? 0 : file.Length / 2);
        else if (fault == "a letter of a document")
        {
            // The place is that of the opening quote, so "name": becomes #name": and the document
            // is no longer valid JSON.
            file.Position = name;
            file.WriteByte((byte)'#');
        }
        else
        {
            file.Position = int.Parse(fault);
            // From place 0 these 100 bytes cover the whole header of an SQLite file; from 4096
            // they leave it intact, and the damage lies further in.
            file.Write([.. Enumerable.Repeat((byte)0xA5, 100)]);
        }
    }
}
