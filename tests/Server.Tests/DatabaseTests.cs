using Microsoft.Data.Sqlite;
using Orvel.Messages;

namespace Orvel.Server.Tests;

/// <summary>What becomes of the players when the disk fails them.</summary>
public sealed class DatabaseTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-disk-").FullName;

    private string File => Path.Combine(_folder, "players.db");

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
        string key;
        await using (var server = await Start())
        {
            Assert.Null(server.Recovery);
            using var player = await TestPlayer.Join(server.Address, name: "みなと");
            key = player.AuthKey;
        }
        Break(fault);
        var broken = System.IO.File.Exists(File) ? System.IO.File.ReadAllBytes(File) : null;

        await using (var server = await Start())
        {
            using var player = new TestPlayer(server.Address) { AuthKey = key };
            await player.Enter();
            Assert.Equal("みなと", (await player.Login()).player.name);
            Assert.Equal(broken == null ? "" : File + ".damaged", server.Recovery!.DamagedFile);
        }
        if (broken != null)
            Assert.Equal(broken, System.IO.File.ReadAllBytes(File + ".damaged"));
        await using var again = await Start();
        Assert.Null(again.Recovery);
    }

    [Theory]
    [InlineData("0")]
    [InlineData("4096")]
    public async Task A_broken_file_without_a_copy_is_named_and_left_alone(string place)
    {
        await (await Start()).DisposeAsync();
        System.IO.File.Delete(File + ".copy");
        Break(place);
        var broken = System.IO.File.ReadAllBytes(File);

        var fault = await Assert.ThrowsAsync<PlayersDataException>(Start);

        Assert.Equal((File, PlayersDataFault.Damaged), (fault.File, fault.Fault));
        Assert.Equal(broken, System.IO.File.ReadAllBytes(File));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public async Task A_damaged_document_sets_back_only_its_player(bool isInCopy, bool whileServerRuns)
    {
        TestPlayer unlucky, other;
        await using (var server = await Start())
            (unlucky, other) = (await TestPlayer.Join(server.Address), await TestPlayer.Join(server.Address));
        var copy = System.IO.File.ReadAllBytes(File + ".copy");
        await using (var server = await Start())
        {
            foreach (var player in (TestPlayer[])[unlucky, other])
                await player.At(server.Address).Send(Endpoints.UpdatePlayerApi, new(comment: "また明日"));
            if (whileServerRuns)
                DamageDocument(unlucky);
        }
        if (!whileServerRuns)
        {
            System.IO.File.WriteAllBytes(File + ".copy", copy);
            DamageDocument(unlucky);
        }
        if (!isInCopy)
            Execute($"DELETE FROM state WHERE account = {unlucky.Id}", File + ".copy");

        await using var again = await Start();

        Assert.Equal(isInCopy, again.Recovery != null);
        Assert.Equal("また明日", (await other.At(again.Address).State()).player!.comment);
        var state = unlucky.At(again.Address).State();
        if (isInCopy)
            Assert.Equal("", (await state).player!.comment);
        else
            await Assert.ThrowsAsync<RefusedException>(() => state);
    }

    [Fact]
    public async Task An_older_file_gets_its_checksums()
    {
        TestPlayer player;
        await using (var server = await Start())
            player = await TestPlayer.Join(server.Address);
        Execute(
            """
            DROP INDEX account_password; DROP INDEX counter_value; DROP INDEX identity_key;
            ALTER TABLE state DROP COLUMN checksum; ALTER TABLE present DROP COLUMN checksum;
            UPDATE counter SET value = 4 WHERE name = 'schema'
            """,
            File);
        await using var again = await Start();
        Assert.Null(again.Recovery);
        Assert.NotNull((await player.At(again.Address).State()).player);
    }

    [Fact]
    public async Task Data_of_a_newer_game_do_not_give_way_to_their_copy()
    {
        await (await Start()).DisposeAsync();
        Execute("UPDATE counter SET value = 1000 WHERE name = 'schema'", File);
        Assert.Equal(PlayersDataFault.Newer, (await Assert.ThrowsAsync<PlayersDataException>(Start)).Fault);
    }

    /// <summary>A single bit lies between these names.</summary>
    private void DamageDocument(TestPlayer player) => Execute(
        $"UPDATE state SET json = CAST(replace(CAST(json AS TEXT), '\"player\"', '\"qlayer\"') AS BLOB) WHERE account = {player.Id}", File);

    private static void Execute(string statements, string database)
    {
        using var connection = new SqliteConnection($"Data Source={database};Pooling=False");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = statements;
        command.ExecuteNonQuery();
    }

    private Task<GameServer> Start() => GameServer.StartAsync(new ServerSettings { DataFolder = _folder, ContentFolder = TestServer.ContentFolder });

    /// <param name="fault">A number is the place from which on something else stands there.</param>
    private void Break(string fault)
    {
        if (fault == "gone")
        {
            System.IO.File.Delete(File);
            return;
        }
        var name = System.IO.File.ReadAllBytes(File).AsSpan().LastIndexOf("\"name\":"u8);
        using var file = System.IO.File.OpenWrite(File);
        if (fault is "empty" or "cut short")
            file.SetLength(fault == "empty" ? 0 : file.Length / 2);
        else if (fault == "a letter of a document")
        {
            file.Position = name;
            file.WriteByte((byte)'#');
        }
        else
        {
            file.Position = int.Parse(fault);
            file.Write([.. Enumerable.Repeat((byte)0xA5, 100)]);
        }
    }
}
