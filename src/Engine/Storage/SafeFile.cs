namespace Orvel.Engine;

/// <summary>Files that are whole at every moment: written beside the old one, flushed, then put in its place.</summary>
public static class SafeFile
{
    private const int Tries = 20, MillisecondsBetweenTries = 50;

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        var fresh = Path.Combine(folder, $".{Path.GetFileName(path)}.{Guid.NewGuid():N}.new");
        try
        {
            using (var file = new FileStream(fresh, FileMode.CreateNew, FileAccess.Write))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            File.Move(fresh, path, overwrite: true);
        }
        finally
        {
            File.Delete(fresh);
        }
    }

    /// <summary>Writes beside the frame loop.</summary>
    public static Task WriteAsync(string path, byte[] bytes) => Background.Run(() => Write(path, bytes));

    /// <summary>Moves a folder that was just written. Windows refuses that as long as a virus scanner reads a file in it, so it is tried for a second.</summary>
    public static void MoveFolder(string folder, string target)
    {
        for (var tries = 1; ; tries++)
        {
            try
            {
                Directory.Move(folder, target);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && tries < Tries) { Thread.Sleep(MillisecondsBetweenTries); }
        }
    }

    /// <summary>Deletes a folder with all that it holds. A file that another program has open stays, and keeps neither the rest nor the game.</summary>
    public static void DeleteFolder(string folder)
    {
        if (!Directory.Exists(folder))
            return;
        try { Directory.Delete(folder, recursive: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Errors.Report(nameof(SafeFile), error); }
    }

    /// <summary>The bytes of a file; none when it isn't there.</summary>
    public static byte[]? Read(string path) => File.Exists(path) ? File.ReadAllBytes(path) : null;
}
