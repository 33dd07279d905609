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
    private readonly DatabaseCopy _copy;

    /// <exception cref="PlayersDataException">The file cannot be used.</exception>
    private Database(string file, DatabaseCopy copy)
    {
        _copy = copy;
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        _sql = new Sql(_connection);
        try
        {
            Open();
        }
        catch (Exception error) when (error is SqliteException or InvalidDataException or NotSupportedException or NoRoomException)
        {
            Close();
            throw new PlayersDataException(Path.GetFullPath(file), FaultOf(error), error.Message, error);
        }
    }

    /// <summary>What had to be done to open it; nothing as a rule.</summary>
    public Recovery? Recovery { get; private init; }

    /// <summary>Opens the file, or its copy where it is broken, empty or gone.</summary>
    /// <exception cref="PlayersDataException">Neither can be used.</exception>
    public static Database Open(string file)
    {
        var copy = new DatabaseCopy(file);
        var recovery = DatabaseCopy.HoldsSomething(file) ? null : copy.TakeBack();
        try
        {
            return new Database(file, copy) { Recovery = recovery };
        }
        catch (PlayersDataException error) when (error.Fault == PlayersDataFault.Damaged && copy.TakeBack() is { } taken)
        {
            return new Database(file, copy) { Recovery = taken };
        }
    }

    /// <summary>Keeps all that <paramref name="work"/> changes, or nothing if it throws.</summary>
    /// <exception cref="NoRoomException">The disk is full.</exception>
    public T Transact<T>(Func<Sql, T> work)
    {
        lock (_turn)
        {
            _sql.Run($"BEGIN IMMEDIATE");
            try
            {
                var result = work(_sql);
                _sql.Run($"COMMIT");
                if (_copy.IsDue)
                    _copy.Make(_sql);
                return result;
            }
            catch (Exception error)
            {
                if (InTransaction)
                    _sql.Run($"ROLLBACK");
                if (error is SqliteException { SqliteErrorCode: raw.SQLITE_FULL })
                    throw new NoRoomException(error);
                throw;
            }
        }
    }

    public void Dispose()
    {
        lock (_turn)
        {
            _copy.Make(_sql);
            Close();
        }
    }

    private void Close()
    {
        _sql.Dispose();
        _connection.Dispose();
    }

    private void Open()
    {
        _connection.Open();
        Integrity.Check(_sql);
        _sql.Value<string>($"PRAGMA journal_mode = WAL");
        _sql.Run($"PRAGMA synchronous = NORMAL");
        Transact(sql =>
        {
            Schema.BringUpToDate(sql);
            return true;
        });
    }

    private static PlayersDataFault FaultOf(Exception error) => error switch
    {
        InvalidDataException or SqliteException { SqliteErrorCode: raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB } => PlayersDataFault.Damaged,
        NotSupportedException => PlayersDataFault.Newer,
        _ => PlayersDataFault.Closed,
    };

    /// <summary>After some errors, such as a full disk, SQLite has rolled back by itself.</summary>
    private bool InTransaction => raw.sqlite3_get_autocommit(_connection.Handle) == 0;
}
