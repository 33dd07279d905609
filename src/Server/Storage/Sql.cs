using System.Globalization;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Orvel.Server.Storage;

/// <summary>
/// An open database. It runs statements written as interpolated texts: each value becomes a parameter, never a part of the
/// statement. Every statement is prepared once.
/// </summary>
sealed class Sql : IDisposable
{
    private readonly SqliteConnection _connection;
    private readonly Dictionary<string, SqliteCommand> _prepared = [];

    /// <param name="file">It is made when it is missing.</param>
    /// <exception cref="SqliteException">It cannot be opened.</exception>
    public Sql(string file)
    {
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        _connection.CreateFunction<long, string, byte[], byte[]>("checksum_of", Checksum.Of, isDeterministic: true);
        _connection.Open();
    }

    /// <summary>After some errors, such as a full disk, SQLite has rolled back by itself.</summary>
    private bool IsInTransaction => raw.sqlite3_get_autocommit(_connection.Handle) == 0;

    /// <returns>The database, and what SQLite may have beside it.</returns>
    public static string[] FilesOf(string database) => [database, database + "-wal", database + "-shm", database + "-journal"];

    /// <summary>Keeps all that <paramref name="work"/> changes, or nothing if it throws.</summary>
    public T Transact<T>(Func<Sql, T> work)
    {
        Run($"BEGIN IMMEDIATE");
        try
        {
            var result = work(this);
            Run($"COMMIT");
            return result;
        }
        catch
        {
            if (IsInTransaction)
                Run($"ROLLBACK");
            throw;
        }
    }

    /// <inheritdoc cref="Transact{T}"/>
    public void Transact(Action<Sql> work) => Transact(sql =>
    {
        work(sql);
        return true;
    });

    public int Run(FormattableString statement) => Prepare(statement).ExecuteNonQuery();

    /// <summary>The first column of the first row, or the default where there is no row or no value.</summary>
    public T? Value<T>(FormattableString query) => Row(query, row => row.IsDBNull(0) ? default : row.GetFieldValue<T>(0));

    public T? Row<T>(FormattableString query, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(query).ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    public List<T> Rows<T>(FormattableString query, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(query).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    /// <summary>Writes all pages as they are now, while others go on reading and writing.</summary>
    public void CopyTo(Sql other) => _connection.BackupDatabase(other._connection);

    public void Dispose()
    {
        foreach (var command in _prepared.Values)
            command.Dispose();
        _connection.Dispose();
    }

    private SqliteCommand Prepare(FormattableString statement)
    {
        if (!_prepared.TryGetValue(statement.Format, out var command))
            _prepared[statement.Format] = command = Create(statement);
        for (var i = 0; i < statement.ArgumentCount; i++)
            command.Parameters[i].Value = statement.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    private SqliteCommand Create(FormattableString statement)
    {
        var command = _connection.CreateCommand();
        var names = new object[statement.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            names[i] = $"$p{i}";
            command.Parameters.Add(new SqliteParameter { ParameterName = $"$p{i}" });
        }
        command.CommandText = string.Format(CultureInfo.InvariantCulture, statement.Format, names);
        return command;
    }
}
