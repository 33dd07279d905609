using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Orvel.Server.Storage;

/// <summary>
/// The one file that holds everything the server must not forget. One transaction runs at a time for the whole server:
/// it takes a few milliseconds at most, and nothing can deadlock.
/// </summary>
sealed class Database : IDisposable
{
    private readonly Lock _turn = new();
    private readonly Sql _sql;
    private readonly DatabaseCopy _copy;
    private readonly Upkeep _upkeep;

    private Database(string file, Sql sql, DatabaseCopy copy)
    {
        (_sql, _copy) = (sql, copy);
        _upkeep = new Upkeep(file, _turn, copy);
    }

    /// <summary>What had to be done to open it; nothing as a rule.</summary>
    public Recovery? Recovery { get; private init; }

    /// <summary>Opens the file, or its copy where it is broken, empty or gone.</summary>
    /// <param name="reportFault">Told of copies that fail and of players who have lost something.</param>
    /// <exception cref="PlayersDataException">Neither can be used.</exception>
    public static Database Open(string file, Action<Exception> reportFault)
    {
        var copy = new DatabaseCopy(file, reportFault);
        var recovery = DatabaseCopy.HoldsSomething(file) ? null : copy.TakeBack();
        try
        {
            return Open(file, copy, recovery);
        }
        catch (PlayersDataException error) when (error.Fault == PlayersDataFault.Damaged)
        {
            if (copy.TakeBack() is not { } taken)
                throw;
            return Open(file, copy, taken);
        }
    }

    /// <summary>Keeps all that <paramref name="work"/> changes, or nothing if it throws.</summary>
    /// <param name="whenKept">Runs before the next transaction begins.</param>
    /// <exception cref="NoRoomException">The disk is full.</exception>
    public T Transact<T>(Func<Sql, T> work, Action? whenKept = null)
    {
        lock (_turn)
        {
            try
            {
                var result = _sql.Transact(work);
                whenKept?.Invoke();
                _upkeep.Begin();
                return result;
            }
            catch (SqliteException error) when (error.SqliteErrorCode == raw.SQLITE_FULL)
            {
                throw new NoRoomException(error);
            }
        }
    }

    /// <inheritdoc cref="DatabaseCopy.Outdate"/>
    public void CopySoon()
    {
        _copy.Outdate();
        _upkeep.Begin();
    }

    public void Dispose()
    {
        _upkeep.Dispose();
        _sql.Dispose();
    }

    private static Database Open(string file, DatabaseCopy copy, Recovery? recovery)
    {
        Diagnosis.CheckWritable(file);
        Sql? sql = null;
        try
        {
            recovery ??= copy.Mend();
            sql = new Sql(file);
            sql.Value<string>($"PRAGMA journal_mode = WAL");
            sql.Run($"PRAGMA synchronous = NORMAL");
            return new Database(file, sql, copy) { Recovery = recovery };
        }
        catch (Exception error)
        {
            sql?.Dispose();
            throw Diagnosis.Of(error, file);
        }
    }
}
