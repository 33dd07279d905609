/*
 * Keeps each present beside a checksum of its account, id and document; Of has SQLite compute that
 * again for each row, and one mismatch makes the whole list throw.
 */
namespace Orvel.Server.Storage;

/// <summary>The presents that wait in the players' boxes.</summary>
sealed class PresentTable(Sql sql)
{
    /// <summary>
    /// The id goes in as text, as checksum_of receives it when Of reads.
    /// </summary>
    public void Add(long id, long account, byte[] json) => sql.Run(
        $"INSERT INTO present VALUES ({id}, {account}, {json}, {Checksum.Of(account, $"{id}", json)})");

    /// <summary>The newest first.</summary>
    public List<byte[]> Of(long account) => sql.Rows(
        $"SELECT json, checksum IS checksum_of(account, id, json) FROM present WHERE account = {account} ORDER BY id DESC",
        row => Checksum.Check(row.GetFieldValue<byte[]>(0), row.GetBoolean(1), account));

    public void Remove(long id) => sql.Run($"DELETE FROM present WHERE id = {id}");
}
