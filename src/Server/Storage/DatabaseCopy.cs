namespace Orvel.Server.Storage;

/// <summary>
/// One sound copy of the database, beside it. It is made anew every hour, after each new account or key and at the end, and takes the
/// place of a file that is broken or gone.
/// </summary>
sealed class DatabaseCopy(string file, Action<Exception> reportFault)
{
    private static readonly TimeSpan Age = TimeSpan.FromHours(1);

    private readonly string _copy = file + ".copy";
    private readonly string _damaged = file + ".damaged";
    private DateTime _begunAt = File.GetLastWriteTimeUtc(file + ".copy");

    /// <summary>A copy from the future was made when the clock was ahead.</summary>
    public bool IsDue => DateTime.UtcNow - _begunAt is var age && (age >= Age || age < TimeSpan.Zero);

    /// <summary>What a failing disk or a power cut leaves behind is often an empty file.</summary>
    public static bool HoldsSomething(string file) => new FileInfo(file) is { Exists: true, Length: > 0 };

    /// <summary>For what must not wait for the next hour.</summary>
    public void Outdate() => _begunAt = DateTime.MinValue;

    /// <summary>Makes it anew. It never throws: nobody waits for it.</summary>
    public void Make()
    {
        _begunAt = DateTime.UtcNow;
        var fresh = _copy + ".new";
        try
        {
            try { Write(fresh); }
            catch
            {
                Remove(fresh);
                throw;
            }
            File.Move(fresh, _copy, overwrite: true);
        }
        catch (Exception fault)
        {
            reportFault(new IOException($"The players' data could not be copied, and the earlier copy stays: {fault.Message}", fault));
        }
    }

    /// <summary>Puts the copy in the place of the file, which is kept as "….damaged". None without a sound copy: then nothing changes.</summary>
    public Recovery? TakeBack()
    {
        if (Unpack() is not { } sound)
            return null;
        var isThere = File.Exists(file);
        if (isThere)
        {
            Remove(_damaged);
            File.Move(file, _damaged);
            if (File.Exists(file + "-wal"))
                File.Move(file + "-wal", _damaged + "-wal");
        }
        Remove(file);
        File.Move(sound, file);
        return new Recovery(File.GetLastWriteTimeUtc(_copy), isThere ? _damaged : "");
    }

    /// <summary>Looks through the file, and replaces documents that are damaged after all of it has been kept as "….damaged".</summary>
    /// <exception cref="InvalidDataException">Its copy has to take its place.</exception>
    public Recovery? Mend()
    {
        using (var sql = Integrity.Open(file))
            if (Integrity.FindDamagedPlayers(sql).Count == 0)
                return null;
        Remove(_damaged);
        File.Copy(file, _damaged);
        using (var sql = new Sql(file))
            return ReplaceDamaged(sql) ? new Recovery(File.GetLastWriteTimeUtc(_copy), _damaged) : null;
    }

    /// <summary>With what SQLite has left beside it, which would change whatever takes its name.</summary>
    private static void Remove(string database)
    {
        foreach (var part in Sql.FilesOf(database))
            File.Delete(part);
    }

    /// <summary>All of it is read again before it can take the earlier one's place.</summary>
    private void Write(string fresh)
    {
        Remove(fresh);
        using var copy = new Sql(fresh);
        using (var original = new Sql(file))
            original.CopyTo(copy);
        copy.Value<string>($"PRAGMA journal_mode = DELETE");
        Integrity.Check(copy);
        if (ReplaceDamaged(copy))
            reportFault(new InvalidDataException($"There are damaged documents in '{file}'. Their players get them back from the copy when the server starts again."));
    }

    /// <returns>Whether anybody has got documents back.</returns>
    private bool ReplaceDamaged(Sql sql)
    {
        var damaged = Integrity.FindDamagedPlayers(sql);
        if (damaged.Count == 0)
            return false;
        var replaced = new List<long>();
        if (Unpack() is { } sound)
        {
            replaced = DamagedDocuments.Replace(sql, damaged, sound);
            Remove(sound);
        }
        var lost = damaged.Except(replaced).ToArray();
        if (lost.Length == sql.Value<int>($"SELECT COUNT(*) FROM account"))
            throw new InvalidDataException("It is damaged: nobody's documents can be read.");
        foreach (var player in lost)
            reportFault(new InvalidDataException($"Player {player} cannot play: a document is damaged, and the copy does not know this player."));
        return replaced.Count > 0;
    }

    /// <summary>The copy as a file for use, with the tables of today. None where it knows nobody, or is as damaged as the file beside it.</summary>
    /// <exception cref="PlayersDataException">It cannot be used, and without it somebody's data would be lost.</exception>
    private string? Unpack()
    {
        if (!HoldsSomething(_copy))
            return null;
        var unpacked = file + ".new";
        Remove(unpacked);
        File.Copy(_copy, unpacked);
        try
        {
            using var sql = Integrity.Open(unpacked);
            if (sql.Value<int>($"SELECT COUNT(*) FROM account") > 0)
                return unpacked;
        }
        catch (Exception error)
        {
            Remove(unpacked);
            var diagnosis = Diagnosis.Of(error, _copy);
            return diagnosis.Fault == PlayersDataFault.Damaged && HoldsSomething(file) ? null : throw diagnosis;
        }
        Remove(unpacked);
        return null;
    }
}
