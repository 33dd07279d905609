namespace Orvel.Server.Storage;

/// <summary>Finds what a disk has changed in a database.</summary>
static class Integrity
{
    /// <summary>Only for tables whose documents have a checksum, or that hold nothing a player would miss for long.</summary>
    private static readonly FormattableString[] Rebuilding =
        [$"REINDEX state", $"REINDEX present", $"REINDEX log", $"REINDEX shared_log", $"REINDEX answer", $"REINDEX session"];

    /// <summary>Opens a database that passes the check.</summary>
    /// <inheritdoc cref="Check"/>
    public static Sql Open(string file)
    {
        var sql = new Sql(file);
        try
        {
            Check(sql);
            return sql;
        }
        catch
        {
            sql.Dispose();
            throw;
        }
    }

    /// <summary>Looks at all but the documents, and gives the database the tables of today.</summary>
    /// <exception cref="InvalidDataException">Its parts do not fit together.</exception>
    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    public static void Check(Sql sql)
    {
        if (FindFault(sql) is { } fault)
        {
            if (!HasChecksums(sql))
                throw Damage(fault);
            sql.Transact(RebuildIndexes);
        }
        Schema.BringUpToDate(sql);
    }

    /// <summary>
    /// Whatever matters is repeated: a document by its checksum, any other value by an index. So an index can be built anew where
    /// checksums tell what is right.
    /// </summary>
    private static void RebuildIndexes(Sql sql)
    {
        foreach (var statement in Rebuilding)
            sql.Run(statement);
        if (FindFault(sql) is { } fault)
            throw Damage(fault);
        if (HasStrayDocument(sql))
            throw Damage("a document belongs to nobody");
    }

    private static InvalidDataException Damage(string fault) => new($"It is damaged: {fault}.");

    private static string? FindFault(Sql sql) => sql.Value<string>($"PRAGMA integrity_check(1)") is var answer and not "ok" ? answer : null;

    /// <summary>Older files have none: there only the indexes show that a document's account or name has changed.</summary>
    private static bool HasChecksums(Sql sql) => sql.Value<bool>($"SELECT EXISTS (SELECT 1 FROM pragma_table_info('state') WHERE name = 'checksum')");

    /// <summary>Its account number has changed, and its player would go on without it.</summary>
    private static bool HasStrayDocument(Sql sql) => sql.Value<bool>(
        $"SELECT EXISTS (SELECT account FROM state UNION SELECT account FROM present EXCEPT SELECT id FROM account)");

    /// <summary>The players with a document that is not what was written.</summary>
    public static List<long> FindDamagedPlayers(Sql sql) => sql.Rows(
        $"""
        SELECT account FROM state WHERE checksum IS NOT checksum_of(account, section, json)
        UNION SELECT account FROM present WHERE checksum IS NOT checksum_of(account, id, json)
        """,
        static row => row.GetInt64(0));
}
