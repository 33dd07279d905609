using System.Runtime.CompilerServices;

namespace Orvel.Server.Storage;

/// <summary>What the tables hold of a single player. They are known by their columns, so that nobody has to think of a new one here.</summary>
static class PlayerTables
{
    /// <summary>Whatever has a row for an account lets go of it.</summary>
    public static void Forget(Sql sql, long player)
    {
        foreach (var table in With(sql, "account"))
            Run(sql, $"DELETE FROM {table} WHERE account = {{0}}", player);
    }

    /// <summary>Gives the player the documents of an attached database instead of his own.</summary>
    public static void Replace(Sql sql, long player, string earlier)
    {
        foreach (var table in With(sql, "checksum"))
        {
            Run(sql, $"DELETE FROM {table} WHERE account = {{0}}", player);
            Run(sql, $"INSERT INTO {table} SELECT * FROM {earlier}.{table} WHERE account = {{0}}", player);
        }
    }

    private static List<string> With(Sql sql, string column) => sql.Rows(
        $"SELECT name FROM main.sqlite_master WHERE type = 'table' AND {column} IN (SELECT name FROM pragma_table_info(sqlite_master.name))",
        static row => row.GetString(0));

    private static void Run(Sql sql, string statement, long player) => sql.Run(FormattableStringFactory.Create(statement, player));
}
