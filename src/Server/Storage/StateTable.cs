namespace Orvel.Server.Storage;

/// <summary>The documents that hold what a player owns and has reached.</summary>
sealed class StateTable(Sql sql)
{
    public Dictionary<string, byte[]> Read(long account) => sql
        .Rows(
            $"SELECT section, json, checksum IS checksum_of(account, section, json) FROM state WHERE account = {account}",
            row => (Section: row.GetString(0), Json: Checksum.Check(row.GetFieldValue<byte[]>(1), row.GetBoolean(2), account)))
        .ToDictionary(row => row.Section, row => row.Json);

    /// <summary>How many accounts have a greater number at a place of a document. One that is damaged does not count.</summary>
    public int CountAbove(string section, string place, int number) => sql.Value<int>(
        $"SELECT COUNT(*) FROM state WHERE section = {section} AND CASE WHEN json_valid(CAST(json AS TEXT)) THEN json_extract(CAST(json AS TEXT), {place}) > {number} END");

    /// <summary>
    /// Looks through the table itself: an index that the disk has changed hides documents, and an empty one would take the place of what
    /// a player has.
    /// </summary>
    /// <exception cref="InvalidDataException">The document is there.</exception>
    public void CheckAbsence(long account, string section)
    {
        if (sql.Value<bool>($"SELECT EXISTS (SELECT 1 FROM state NOT INDEXED WHERE account = {account} AND section = {section})"))
            throw new InvalidDataException($"The index hides a document of player {account}. It is built anew when the server starts again.");
    }

    public void Write(long account, string section, byte[] json) => sql.Run(
        $"INSERT OR REPLACE INTO state VALUES ({account}, {section}, {json}, {Checksum.Of(account, section, json)})");
}
