namespace Orvel.Server.Storage;

/// <summary>Finds what a disk has changed in a database. SQLite sees whether its pages fit together, not whether the documents in them can still be read.</summary>
static class Integrity
{
    /// <exception cref="InvalidDataException">Something in it is broken.</exception>
    public static void Check(Sql sql)
    {
        if (sql.Value<string>($"PRAGMA quick_check(1)") is var answer and not "ok")
            throw new InvalidDataException($"It is damaged: {answer}.");
        if (sql.Value<int>($"SELECT COUNT(*) FROM sqlite_master WHERE name IN ('state', 'present')") == 2)
            CheckDocuments(sql);
    }

    /// <exception cref="InvalidDataException">A player could not enter any more.</exception>
    public static void CheckDocuments(Sql sql)
    {
        var broken = sql.Value<int>(
            $"SELECT COUNT(*) FROM (SELECT json FROM state UNION ALL SELECT json FROM present) WHERE NOT json_valid(CAST(json AS TEXT))");
        if (broken > 0)
            throw new InvalidDataException($"It is damaged: {broken} documents cannot be read.");
    }
}
