using System.Threading.Channels;
using Microsoft.Data.Sqlite;

namespace Orvel.Server.Storage;

/// <summary>
/// What the disk has to do after a change, beside the requests, for it takes longer than they do: the change comes out of SQLite's log
/// into the database, and the database into its copy where it is time for one.
/// </summary>
/// <remarks>One changed bit in the log ends all that follows it there, so nothing may lie in it alone for long.</remarks>
sealed class Upkeep : IDisposable
{
    private readonly Channel<bool> _changes = Channel.CreateBounded<bool>(new BoundedChannelOptions(1) { FullMode = BoundedChannelFullMode.DropWrite });
    private readonly Lock _turn;
    private readonly Sql _sql;
    private readonly DatabaseCopy _copy;
    private readonly Task _work;

    /// <param name="turn">Whoever changes the database holds it.</param>
    public Upkeep(string file, Lock turn, DatabaseCopy copy)
    {
        (_turn, _copy) = (turn, copy);
        _sql = new Sql(file);
        _work = Task.Run(Work);
    }

    public void Begin() => _changes.Writer.TryWrite(true);

    public void Dispose()
    {
        _changes.Writer.Complete();
        _work.Wait();
        _copy.Make();
        _sql.Dispose();
    }

    private async Task Work()
    {
        await foreach (var _ in _changes.Reader.ReadAllAsync())
        {
            EmptyLog();
            if (_copy.IsDue)
                _copy.Make();
        }
    }

    /// <summary>The log is cut off only when nothing new has come into it: then nobody has to wait for the disk.</summary>
    private void EmptyLog()
    {
        try
        {
            _sql.Value<int>($"PRAGMA wal_checkpoint(PASSIVE)");
            lock (_turn)
            {
                if (_changes.Reader.Count == 0)
                    _sql.Value<int>($"PRAGMA wal_checkpoint(TRUNCATE)");
            }
        }
        catch (SqliteException)
        {
            // On a full disk the log keeps what is in it until the next change.
        }
    }
}
