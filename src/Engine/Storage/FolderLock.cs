namespace Orvel.Engine;

/// <summary>Keeps a folder for this program: only one uses it at a time.</summary>
public sealed class FolderLock : IDisposable
{
    private const string LockName = "in-use";
    private const int Tries = 50, MillisecondsBetweenTries = 100;

    /// <summary>How the systems say that another program has a file.</summary>
    private const int HeldOnWindows = unchecked((int)0x80070020), HeldOnLinux = 11, HeldOnMac = 35;

    private readonly FileStream _held;

    private FolderLock(FileStream held) => _held = held;

    /// <summary>None when another program has the folder.</summary>
    public static FolderLock? Take(string path)
    {
        var file = Path.Combine(Directory.CreateDirectory(path).FullName, LockName);
        try { return new FolderLock(new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)); }
        catch (IOException error) when (error.HResult is HeldOnWindows or HeldOnLinux or HeldOnMac) { return null; }
    }

    /// <summary>The same for whoever ends a program and starts it again at once: the old one may still be saving.</summary>
    public static async Task<FolderLock?> TakeSoon(string path)
    {
        for (var tries = 1; ; tries++)
        {
            if (Take(path) is { } taken)
                return taken;
            if (tries == Tries)
                return null;
            await Task.Delay(MillisecondsBetweenTries);
        }
    }

    public void Dispose() => _held.Dispose();
}
