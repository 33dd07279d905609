using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Orvel.Server.Storage;

/// <summary>
/// The one file that holds everything the server must not forget. One transaction runs at a time for the whole server:
/// it takes a fraction of a millisecond, and nothing can deadlock.
/// </summary>
sealed class Database : IDisposable
{
    private readonly Lock _turn = new();
    private readonly SqliteConnection _connection;
    private readonly Sql _sql;

    /// <exception cref="IOException">The file cannot be used; the message names it and says why.</exception>
    public Database(string file)
    {
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        _sql = new Sql(_connection);
        try
        {
            Open();
        }
        catch (Exception error) when (error is SqliteException or InvalidDataException)
        {
            Dispose();
            throw new IOException($"The players' data cannot be used: {error.Message} The file is '{Path.GetFullPath(file)}'.", error);
        }
    }

    /// <summary>Keeps all that <paramref name="work"/> changes, or nothing if it throws.</summary>
    public T Transact<T>(Func<Sql, T> work)
    {
        lock (_turn)
        {
            _sql.Run($"BEGIN IMMEDIATE");
            try
            {
                var result = work(_sql);
                _sql.Run($"COMMIT");
                return result;
            }
            catch
            {
                if (InTransaction)
                    _sql.Run($"ROLLBACK");
                throw;
            }
        }
    }

    public void Dispose()
    {
        lock (_turn)
        {
            _sql.Dispose();
            _connection.Dispose();
        }
    }

    private void Open()
    {
        _connection.Open();
        if (_sql.Value<string>($"PRAGMA quick_check(1)") is { } answer and not "ok")
            throw new InvalidDataException($"It is damaged: {answer}.");
        _sql.Value<string>($"PRAGMA journal_mode = WAL");
        _sql.Run($"PRAGMA synchronous = NORMAL");
        Transact(sql =>
        {
            Schema.BringUpToDate(sql);
            return true;
        });
    }

    /// <summary>After some errors, such as a full disk, SQLite has rolled back by itself.</summary>
    private bool InTransaction => raw.sqlite3_get_autocommit(_connection.Handle) == 0;
}
