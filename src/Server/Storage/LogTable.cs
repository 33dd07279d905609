namespace Orvel.Server.Storage;

/// <summary>The battles that players have begun.</summary>
sealed class LogTable(Sql sql)
{
    public void Write(long id, long account, long time, byte[] json) => sql.Run(
        $"INSERT OR REPLACE INTO log VALUES ({id}, {account}, {time}, {json})");

    public byte[]? Read(long id, long account) => sql.Value<byte[]>(
        $"SELECT json FROM log WHERE id = {id} AND account = {account}");

    /// <summary>Whether the player has begun another battle since.</summary>
    public bool HasLater(long id, long account) => sql.Value<bool>(
        $"SELECT EXISTS (SELECT 1 FROM log WHERE id > {id} AND account = {account})");

    public void Forget(long before) => sql.Run($"DELETE FROM log WHERE time < {before}");
}
