using System.Runtime.CompilerServices;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Rules;
using Orvel.Server.Storage;

namespace Orvel.Server.Tests;

/// <summary>What the tables keep of players, and for how long. A new table takes part by itself, once a player has something in it.</summary>
public sealed class TableTests
{
    private const int FirstQuest = 11000010;

    /// <summary>They hold nothing of a single player.</summary>
    private static readonly string[] Everybodys = ["counter", "identity", "shared_log"];

    [Fact]
    public async Task Nothing_is_left_of_a_deleted_account_and_the_others_keep_all()
    {
        await using var server = await TestServer.Start();
        using var leaving = await FillTables(server);
        using var staying = await FillTables(server);
        var before = CountRows(server, staying);
        Assert.Equal(Everybodys, before.Where(static x => x.Value == 0).Select(static x => x.Key));

        await leaving.Send(Endpoints.ResetAccountApi, new(leaving.AuthKey));

        Assert.All(CountRows(server, leaving), static table => Assert.Equal(0, table.Value));
        Assert.Equal(before, CountRows(server, staying));
    }

    [Fact]
    public async Task A_damaged_document_is_found_wherever_it_lies()
    {
        await using var server = await TestServer.Start();
        using var player = await FillTables(server);
        using var sql = new Sql(server.File);
        var tables = sql.Rows($"SELECT name FROM sqlite_master WHERE type = 'table' AND sql LIKE '%checksum%'", static row => row.GetString(0));
        Assert.NotEmpty(tables);
        foreach (var table in tables)
        {
            sql.Run($"BEGIN");
            sql.Run(Statement($"UPDATE {table} SET json = CAST('[]' AS BLOB) WHERE account = {player.Id}"));
            Assert.Equal([player.Id], Integrity.FindDamagedPlayers(sql));
            sql.Run($"ROLLBACK");
        }
    }

    [Fact]
    public async Task The_file_does_not_grow_as_long_as_somebody_plays()
    {
        await using var server = await TestServer.Start();
        using var player = await server.Join();
        var first = await PlayAfterAMonth();
        await PlayAfterAMonth();
        Assert.Equal(first, await PlayAfterAMonth());

        async Task<SortedDictionary<string, int>> PlayAfterAMonth()
        {
            server.Clock.Pass(TimeSpan.FromDays(32));
            await player.Login();
            await player.Prepare(FirstQuest);
            var ticket = (await player.Send(Endpoints.RequestRankMatchApi, new())).ticket_id;
            await player.Send(Endpoints.PrepareRankMatchApi, new(ticket, 0, 1, 0, true));
            SendCoin(server, player);
            return CountRows(server);
        }
    }

    /// <summary>With an account that has moved, a battle that has begun, and a present that waits.</summary>
    private static async Task<TestPlayer> FillTables(TestServer server)
    {
        var player = await server.Join();
        var password = (await player.Send(Endpoints.ResetRestorePasswordApi, new())).password;
        player.AuthKey = (await player.Send(Endpoints.RestoreAccountApi, new((await player.State()).player!.uid, password))).uuid;
        await player.Login();
        await player.Prepare(FirstQuest);
        SendCoin(server, player);
        return player;
    }

    private static void SendCoin(TestServer server, TestPlayer player) =>
        server.Arrange(player, static account => Presents.Send(account, "", [new Item(RewardCategory.ITEM, KnownItem.Coin, 1)]));

    /// <param name="player">Only rows with his number, in whichever column.</param>
    private static SortedDictionary<string, int> CountRows(TestServer server, TestPlayer? player = null)
    {
        using var sql = new Sql(server.File);
        var tables = sql.Rows(
            $"SELECT sqlite_master.name, group_concat(field.name) FROM sqlite_master, pragma_table_info(sqlite_master.name) AS field WHERE sqlite_master.type = 'table' GROUP BY 1",
            static row => (Name: row.GetString(0), Columns: row.GetString(1)));
        return new(tables.ToDictionary(
            static x => x.Name, x => sql.Value<int>(Statement($"SELECT COUNT(*) FROM {x.Name}{(player == null ? "" : $" WHERE {player.Id} IN ({x.Columns})")}"))));
    }

    /// <summary>With names in it, which can be no parameters.</summary>
    private static FormattableString Statement(string text) => FormattableStringFactory.Create(text);
}
