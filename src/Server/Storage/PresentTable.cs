namespace Orvel.Server.Storage;

/// <summary>The presents that wait in the players' boxes.</summary>
sealed class PresentTable(Sql sql)
{
    public void Add(long id, long account, byte[] json) => sql.Run($"INSERT INTO present VALUES ({id}, {account}, {json})");

    /// <summary>The newest first.</summary>
    public List<byte[]> Of(long account) => sql.Rows(
        $"SELECT json FROM present WHERE account = {account} ORDER BY id DESC",
        row => row.GetFieldValue<byte[]>(0));

    public void Remove(long id) => sql.Run($"DELETE FROM present WHERE id = {id}");
}
