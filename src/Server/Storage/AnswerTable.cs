namespace Orvel.Server.Storage;

/// <summary>The answers to requests that changed something, for clients that did not receive them.</summary>
sealed class AnswerTable(Sql sql)
{
    public byte[]? Find(long account, string hash) => sql.Value<byte[]>(
        $"SELECT json FROM answer WHERE account = {account} AND hash = {hash}");

    public void Keep(long account, string hash, string path, long time, byte[] json) => sql.Run(
        $"INSERT OR REPLACE INTO answer VALUES ({account}, {hash}, {path}, {time}, {json})");

    public void Forget(long before) => sql.Run($"DELETE FROM answer WHERE time < {before}");
}
