namespace Orvel.Server.Storage;

/// <summary>Gives the ids of logs, presents, characters and equipment: above 0, rising, never given twice.</summary>
sealed class Counter(Sql sql)
{
    private const string Name = "id";

    public long Next() => sql.Value<long>(
        $"INSERT INTO counter VALUES ({Name}, 1) ON CONFLICT (name) DO UPDATE SET value = value + 1 RETURNING value");
}
