namespace Orvel.Server.Storage;

/// <summary>The documents that hold what a player owns and has reached.</summary>
sealed class StateTable(Sql sql)
{
    public Dictionary<string, byte[]> Read(long account) => sql
        .Rows(
            $"SELECT section, json, checksum IS checksum_of(account, section, json) FROM state WHERE account = {account}",
            row => (Section: row.GetString(0), Json: Checksum.Check(row.GetFieldValue<byte[]>(1), row.GetBoolean(2), account)))
        .ToDictionary(row => row.Section, row => row.Json);

    /// <summary>How many players have more points in rank matches. Only the index is looked through, not everybody's documents.</summary>
    public int CountAbove(int rankPoints) => sql.Value<int>(
        $"""
        SELECT COUNT(*) FROM state INDEXED BY state_rank_points WHERE section = 'matches'
        AND CASE WHEN json_valid(CAST(json AS TEXT)) THEN json_extract(CAST(json AS TEXT), '$.player_rank_match.point') END > {rankPoints}
        """);

    public void Write(long account, string section, byte[] json) => sql.Run(
        $"INSERT OR REPLACE INTO state VALUES ({account}, {section}, {json}, {Checksum.Of(account, section, json)})");
}
