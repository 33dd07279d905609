namespace Orvel.Server.Storage;

/// <summary>The battles that several players fight together or against each other. Who may read one says its content.</summary>
sealed class SharedLogTable(Sql sql)
{
    public void Write(long id, long time, byte[] json) => sql.Run($"INSERT OR REPLACE INTO shared_log VALUES ({id}, {time}, {json})");

    public byte[]? Read(long id) => sql.Value<byte[]>($"SELECT json FROM shared_log WHERE id = {id}");

    public void Forget(long before) => sql.Run($"DELETE FROM shared_log WHERE time < {before}");
}
