namespace Orvel.Server.Storage;

/// <summary>
/// Gives players of whom a document is damaged all of theirs back from an earlier database: documents of two times would not fit
/// together. Nobody else loses anything.
/// </summary>
static class DamagedDocuments
{
    /// <returns>Those whom the earlier one knows.</returns>
    public static List<long> Replace(Sql sql, List<long> players, string earlier)
    {
        var known = players.Intersect(SoundPlayers(earlier)).ToList();
        sql.Run($"ATTACH {earlier} AS earlier");
        sql.Transact(_ => known.ForEach(player => Replace(sql, player)));
        sql.Run($"DETACH earlier");
        return known;
    }

    private static List<long> SoundPlayers(string file)
    {
        using var sql = new Sql(file);
        return [.. sql.Rows($"SELECT DISTINCT account FROM state", static row => row.GetInt64(0)).Except(Integrity.FindDamagedPlayers(sql))];
    }

    /// <summary>His day has to turn again, for what it brought is gone.</summary>
    private static void Replace(Sql sql, long player)
    {
        PlayerTables.Replace(sql, player, "earlier");
        sql.Run($"UPDATE account SET (last_login, last_turn) = (SELECT last_login, last_turn FROM earlier.account WHERE id = {player}) WHERE id = {player}");
    }
}
