using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Orvel.Server.Storage;

/// <summary>Tells from an error what is wrong with a file of the players' data.</summary>
static class Diagnosis
{
    /// <summary>
    /// For before SQLite opens it: that opens a file which may only be read like any other, makes an empty log writable again, and refuses the
    /// first change all the same.
    /// </summary>
    /// <exception cref="PlayersDataException">It may not be written, or something beside it.</exception>
    public static void CheckWritable(string file)
    {
        if (FindClosed(file) is { } closed)
            throw new PlayersDataException(Path.GetFullPath(closed), PlayersDataFault.Closed, "The file may only be read.");
    }

    public static PlayersDataException Of(Exception error, string file)
    {
        if (error is PlayersDataException known)
            return known;
        var closed = FindClosed(file);
        var fault = FaultOf(error, closed == null);
        return new PlayersDataException(Path.GetFullPath(fault == PlayersDataFault.Closed && closed != null ? closed : file), fault, error.Message, error);
    }

    /// <summary>Whatever is not the disk's or a newer game's doing is damage: a changed bit can lead to almost any error.</summary>
    /// <param name="canWrite">A damaged file too can say that nothing may be written to it.</param>
    private static PlayersDataFault FaultOf(Exception error, bool canWrite) => error switch
    {
        NotSupportedException => PlayersDataFault.Newer,
        IOException or UnauthorizedAccessException => PlayersDataFault.Closed,
        SqliteException { SqliteErrorCode: raw.SQLITE_FULL or raw.SQLITE_BUSY or raw.SQLITE_LOCKED or raw.SQLITE_IOERR or raw.SQLITE_CANTOPEN or raw.SQLITE_PERM }
            => PlayersDataFault.Closed,
        SqliteException { SqliteErrorCode: raw.SQLITE_READONLY } when !canWrite => PlayersDataFault.Closed,
        _ => PlayersDataFault.Damaged,
    };

    private static string? FindClosed(string file) => Sql.FilesOf(file).FirstOrDefault(static x => File.Exists(x) && !CanWrite(x));

    /// <summary>Also while another program looks at it.</summary>
    private static bool CanWrite(string file)
    {
        try
        {
            using var opened = new FileStream(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return false; }
    }
}
