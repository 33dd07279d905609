/*
 * Checks how much players lose when one bit flips in the database or in its write-ahead log. Two
 * tests take the files of a killed server from PlayUntilKilled, flip a random bit with Change and
 * open the result with Read; the third flips the bit under a server that is running. What Read
 * finds is compared with the undamaged state and with the state in the copy, the file from which
 * lost data can come back. Fill empties the shared _folder before it writes, so whatever is needed
 * from there must be read with Files first.
 */
using System.Text;
using Orvel.Messages;
using Orvel.Server.Storage;

namespace Orvel.Server.Tests;

/// <summary>A disk that changes a single bit in what a killed server has left behind.</summary>
public sealed class ChangedBitTests : IDisposable
{
    /// <summary>
    /// This name hides System.IO.File within the class, which is why the calls to that one are
    /// written out in full.
    /// </summary>
    private const string File = "players.db", Log = "players.db-wal", Copy = "players.db.copy";
    private const int Players = 4;
    private const int FirstQuest = 11000010;
    /// <summary>
    /// The first 100 bytes, which is the length of the header of an SQLite database.
    /// </summary>
    private const int HeaderBits = 800;

    /// <summary>
    /// Twenty bits keep an ordinary run short; with ORVEL_LONG_TESTS set to 1 it is a thousand. The
    /// bits are random, so the messages of the checks name the one that failed.
    /// </summary>
    private static readonly int Bits = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 1000 : 20;

    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-bits-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task In_the_database_it_costs_nobody_more_than_what_the_copy_does_not_know()
    {
        var left = await PlayUntilKilled(static async player =>
        {
            var quest = await player.Prepare(FirstQuest);
            await player.Send(Endpoints.PostProcessQuestApi, new(quest.quest_log_id, 1, null, true, [], new InGameLog(use_skills: [])));
        });
        var now = Read(left);
        // The copy is opened under the name of the database and without the log, which belongs to
        // the other file.
        var earlier = Read(new() { [File] = left[Copy] });
        // The quest must have put each player ahead of the copy. Otherwise the checks below could
        // not tell a kept state from one taken back from the copy.
        Assert.All(now.Keys, player => Assert.NotEqual(now[player].Documents, earlier[player].Documents));

        for (var i = 0; i < Bits; i++)
        {
            // A third of the bits, 7 of 20, go to the header, which a choice over the whole file
            // would seldom hit.
            var bit = Random.Shared.Next(i % 3 == 0 ? HeaderBits : 8 * left[File].Length);
            // Both the dictionary and the bytes are copied, so the damage of one round does not
            // reach the next.
            var found = Read(new(left) { [File] = Change(left[File], bit) });
            foreach (var (player, (keys, documents)) in found)
            {
                // Keys and documents are judged apart: a player may have his present keys and the
                // documents of the copy.
                Assert.True(keys == now[player].Keys || keys == earlier[player].Keys, $"Bit {bit}: keys");
                Assert.True(documents == now[player].Documents || documents == earlier[player].Documents, $"Bit {bit}: documents");
            }
            // An unknown player would already have failed at the lookup in now, so an equal count
            // means the same players.
            Assert.Equal(now.Count, found.Count);
        }
    }

    /// <summary>The log is empty but for the moments after a change, so the server is killed while everybody changes something.</summary>
    [Fact]
    public async Task In_the_log_it_costs_nobody_his_account()
    {
        var left = await PlayUntilKilled(static async player =>
        {
            for (var i = 0; i < 100; i++)
                await player.Send(Endpoints.UpdatePlayerApi, new(comment: $"{i}"));
        });
        var earlier = Read(new() { [File] = left[Copy] });
        // The log may be empty by the time the server is dead; then there is no bit to change and
        // the loop does not run.
        for (var i = 0; i < Bits && left[Log].Length > 0; i++)
        {
            var bit = Random.Shared.Next(8 * left[Log].Length);
            var found = Read(new(left) { [Log] = Change(left[Log], bit) });
            // Only the names of the documents are compared, not what is in them: a lost comment is
            // allowed, a lost document or player is not.
            Assert.All(earlier, player => Assert.Empty(Sections(player.Value.Documents).Except(Sections(found[player.Key].Documents))));
        }

        static IEnumerable<string> Sections(string documents) => documents.Split('\n').Select(static x => x.Split(' ')[0]);
    }

    /// <summary>Then everybody changes a document, and somebody new comes, for whom a copy is made.</summary>
    [Fact]
    public async Task Under_a_running_server_it_costs_nobody_more_than_what_the_last_copy_does_not_know()
    {
        var players = new List<TestPlayer>();
        await using (var server = await Start())
        {
            for (var i = 0; i < Players; i++)
                players.Add(await TestPlayer.Join(server.Address));
            await Task.WhenAll(players.Select(player => Comment(player, server, "before")));
        }
        var left = Files(_folder);
        var before = ReadLasting(left);

        for (var i = 0; i < Bits; i++)
        {
            // The last round left a damaged database behind, and reading it has changed the folder
            // as well.
            Fill(left);
            var bit = Random.Shared.Next(i % 3 == 0 ? HeaderBits : 8 * left[File].Length);
            var now = before;
            await using (var server = await Start())
            {
                // The server has the file open at this moment, so the stream must share both
                // reading and writing.
                using (var file = new FileStream(Path.Combine(_folder, File), FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
                {
                    file.Position = bit / 8;
                    // The shift binds tighter than the exclusive or. Bit 803, for example, lies in
                    // byte 100 and is changed with 1 << 3, which is 8.
                    file.WriteByte((byte)(left[File][bit / 8] ^ 1 << bit % 8));
                }
                foreach (var player in players)
                {
                    // Only an answered change is expected to last. After a refusal the player's
                    // entry in now keeps the comment "before".
                    if (await IsAnswered(Comment(player, server, "after")))
                        now = new(now) { [player.Id] = (now[player.Id].Keys, now[player.Id].Documents.Replace("before", "after")) };
                }
                await IsAnswered(TestPlayer.Join(server.Address));
            }
            // The server has been disposed here, and the files are taken before ReadLasting fills
            // the folder with others.
            var ended = Files(_folder);
            var copied = ReadLasting(new() { [File] = ended[Copy] });
            var found = ReadLasting(ended);
            Assert.Empty(copied.Keys.Except(found.Keys));
            // Here keys and documents must come from the same state, either the latest or that of
            // the copy.
            Assert.All(players, player => Assert.True(found[player.Id] == now[player.Id] || found[player.Id] == copied[player.Id], $"Bit {bit}"));
            // The copy must be whole too: made after the change, or still the one from before it.
            // Damage must not be copied into it.
            Assert.All(players, player => Assert.True(copied[player.Id] == now[player.Id] || copied[player.Id] == before[player.Id], $"Bit {bit}: copy"));
        }

        Task<GameServer> Start() => GameServer.StartAsync(new ServerSettings { DataFolder = _folder, ContentFolder = TestServer.ContentFolder, ReportFault = static _ => { } });

        static Task Comment(TestPlayer player, GameServer server, string comment) => player.At(server.Address).Send(Endpoints.UpdatePlayerApi, new(comment: comment));

        static async Task<bool> IsAnswered(Task call)
        {
            try { await call; }
            catch (RefusedException) { return false; }
            return true;
        }
    }

    private static async Task<Dictionary<string, byte[]>> PlayUntilKilled(Func<TestPlayer, Task> play)
    {
        var folder = Directory.CreateTempSubdirectory("orvel-bits-").FullName;
        using (var server = await ServerProcess.Start(folder))
        {
            var players = new List<TestPlayer>();
            for (var i = 0; i < Players; i++)
            {
                players.Add(await TestPlayer.Join(server.Address));
                // Waiting after each step gives the copy every key. An account counts one and its
                // password another, so the second player, i = 1, waits for 3 and then for 4.
                await SeeCopied(2 * i + 1);
                await players[i].Send(Endpoints.ResetRestorePasswordApi, new());
                await SeeCopied(2 * i + 2);
            }
            await Task.WhenAll(players.Select(play));
        }
        var left = Files(folder);
        Directory.Delete(folder, recursive: true);
        return left;

        async Task SeeCopied(int keys)
        {
            while (KeysIn(Path.Combine(folder, Copy)) < keys)
                await Task.Delay(10);
        }
    }

    /// <returns>What lies in the folder, by the names of the files.</returns>
    private static Dictionary<string, byte[]> Files(string folder) =>
        Directory.GetFiles(folder).ToDictionary(static x => Path.GetFileName(x), System.IO.File.ReadAllBytes);

    private void Fill(Dictionary<string, byte[]> files)
    {
        // A log left from earlier files would otherwise be read together with the new database.
        foreach (var old in Directory.GetFiles(_folder))
            System.IO.File.Delete(old);
        foreach (var (name, content) in files)
            System.IO.File.WriteAllBytes(Path.Combine(_folder, name), content);
    }

    /// <summary>The copy is made beside the requests, a moment after each new account and each new password.</summary>
    private static int KeysIn(string copy)
    {
        if (!System.IO.File.Exists(copy))
            return 0;
        using var sql = new Sql(copy);
        // COUNT of a column passes over NULL, so an account without a restore password counts only
        // once.
        return sql.Value<int>($"SELECT COUNT(*) + COUNT(restore_password) FROM account");
    }

    private static byte[] Change(byte[] file, int bit)
    {
        var changed = file.ToArray();
        changed[bit / 8] ^= (byte)(1 << bit % 8);
        return changed;
    }

    /// <summary>Opens the players' data of these files, and tells what belongs to each player.</summary>
    private Dictionary<long, (string Keys, string Documents)> Read(Dictionary<string, byte[]> files)
    {
        Fill(files);
        using var database = Database.Open(Path.Combine(_folder, File), static _ => { });
        // Keys and documents are read within one transaction and so belong to the same moment.
        // Documents sorts its lines by key, so equal contents give equal strings.
        return database.Transact(static sql => sql
            .Rows($"SELECT id, concat_ws(' ', player_key, invite_code, hex(auth_key), hex(restore_password)) FROM account", static row => (Id: row.GetInt64(0), Keys: row.GetString(1)))
            .ToDictionary(static x => x.Id, x => (x.Keys, Documents(sql, x.Id))));
    }

    /// <summary>Without missions: those of the day begin anew where the time has changed at which a player's day last turned.</summary>
    private Dictionary<long, (string Keys, string Documents)> ReadLasting(Dictionary<string, byte[]> files) => Read(files).ToDictionary(
        static x => x.Key, static x => (x.Value.Keys, string.Join('\n', x.Value.Documents.Split('\n').Where(static line => !line.StartsWith("mission ")))));

    /// <summary>A line for each.</summary>
    private static string Documents(Sql sql, long player) =>
        string.Join('\n', new StateTable(sql).Read(player).OrderBy(static x => x.Key).Select(static x => $"{x.Key} {Encoding.UTF8.GetString(x.Value)}"));
}
