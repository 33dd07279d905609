using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Orvel.Server.Storage;

/// <summary>Tells from an error what is wrong with a file of the players' data.</summary>
static class Diagnosis
{
    public static PlayersDataException Of(Exception error, string file) =>
        error as PlayersDataException ?? new PlayersDataException(Path.GetFullPath(file), FaultOf(error, file), error.Message, error);

    /// <summary>Whatever is not the disk's or a newer game's doing is damage: a changed bit can lead to almost any error.</summary>
    private static PlayersDataFault FaultOf(Exception error, string file) => error switch
    {
        NotSupportedException => PlayersDataFault.Newer,
        IOException or UnauthorizedAccessException => PlayersDataFault.Closed,
        SqliteException { SqliteErrorCode: raw.SQLITE_FULL or raw.SQLITE_BUSY or raw.SQLITE_LOCKED or raw.SQLITE_IOERR or raw.SQLITE_CANTOPEN or raw.SQLITE_PERM }
            => PlayersDataFault.Closed,
        SqliteException { SqliteErrorCode: raw.SQLITE_READONLY } when !CanWrite(file) => PlayersDataFault.Closed,
        _ => PlayersDataFault.Damaged,
    };

    /// <summary>A damaged file too can say that nothing may be written to it.</summary>
    private static bool CanWrite(string file)
    {
        try
        {
            using var opened = new FileStream(file, FileMode.Open, FileAccess.Write);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return false; }
    }
}
