namespace Orvel.Server.Storage;

/// <summary>Finds what a disk has changed in a database.</summary>
static class Integrity
{
    /// <summary>Opens a database whose parts fit together, and gives it the tables of today. Its documents are another matter.</summary>
    /// <exception cref="InvalidDataException">It is damaged.</exception>
    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    public static Sql Open(string file)
    {
        var sql = new Sql(file);
        try
        {
            Check(sql);
            Schema.BringUpToDate(sql);
            return sql;
        }
        catch
        {
            sql.Dispose();
            throw;
        }
    }

    /// <summary>Looks at all but the documents: whatever else matters is repeated by an index.</summary>
    /// <exception cref="InvalidDataException">Its parts do not fit together.</exception>
    public static void Check(Sql sql)
    {
        if (sql.Value<string>($"PRAGMA integrity_check(1)") is var answer and not "ok")
            throw new InvalidDataException($"It is damaged: {answer}.");
    }

    /// <summary>The players with a document that is not what was written.</summary>
    public static List<long> FindDamagedPlayers(Sql sql) => sql.Rows(
        $"""
        SELECT account FROM state WHERE checksum IS NOT checksum_of(account, section, json)
        UNION SELECT account FROM present WHERE checksum IS NOT checksum_of(account, id, json)
        """,
        static row => row.GetInt64(0));
}
