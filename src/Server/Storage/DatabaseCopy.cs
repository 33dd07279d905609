using Microsoft.Data.Sqlite;

namespace Orvel.Server.Storage;

/// <summary>
/// One sound copy of the database, beside it. It is made anew from time to time and at the end, and takes the place of a file that
/// is broken or gone.
/// </summary>
sealed class DatabaseCopy(string file)
{
    private static readonly TimeSpan Age = TimeSpan.FromHours(1);

    private readonly string _copy = file + ".copy";
    private DateTime _next = File.GetLastWriteTimeUtc(file + ".copy") + Age;

    public bool IsDue => DateTime.UtcNow >= _next;

    /// <summary>What a failing disk or a power cut leaves behind is often an empty file.</summary>
    public static bool HoldsSomething(string file) => new FileInfo(file) is { Exists: true, Length: > 0 };

    /// <summary>Every row is read for it, so a broken database never becomes the copy. Where there is no room, the earlier one stays.</summary>
    public void Make(Sql sql)
    {
        _next = DateTime.UtcNow + Age;
        var fresh = _copy + ".new";
        try
        {
            File.Delete(fresh);
            Integrity.CheckDocuments(sql);
            sql.Run($"VACUUM INTO {fresh}");
            using (var written = new FileStream(fresh, FileMode.Open, FileAccess.ReadWrite))
                written.Flush(flushToDisk: true);
            File.Move(fresh, _copy, overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException or InvalidDataException)
        {
            File.Delete(fresh);
        }
    }

    /// <summary>Puts the copy in the place of the file, which is kept as "….damaged". None without a sound copy: then nothing changes.</summary>
    public Recovery? TakeBack()
    {
        if (!IsSound())
            return null;
        var damaged = File.Exists(file) ? file + ".damaged" : "";
        if (damaged != "")
        {
            File.Move(file, damaged, overwrite: true);
            if (File.Exists(file + "-wal"))
                File.Move(file + "-wal", damaged + "-wal", overwrite: true);
        }
        File.Delete(file + "-wal");
        File.Delete(file + "-shm");
        var fresh = file + ".new";
        File.Copy(_copy, fresh, overwrite: true);
        File.Move(fresh, file);
        return new Recovery(File.GetLastWriteTimeUtc(_copy), damaged);
    }

    private bool IsSound()
    {
        if (!HoldsSomething(_copy))
            return false;
        try
        {
            using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = _copy, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
            connection.Open();
            using var sql = new Sql(connection);
            Integrity.Check(sql);
            return true;
        }
        catch (Exception error) when (error is SqliteException or InvalidDataException) { return false; }
    }
}
