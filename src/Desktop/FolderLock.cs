namespace Orvel;

/// <summary>Keeps a folder of data for this program: only one uses it at a time.</summary>
internal sealed class FolderLock : IDisposable
{
    private const string LockName = "in-use";

    private readonly FileStream _held;

    private FolderLock(FileStream held) => _held = held;

    /// <summary>None when another program has the folder.</summary>
    public static FolderLock? Take(string path)
    {
        var file = Path.Combine(Directory.CreateDirectory(path).FullName, LockName);
        try { return new FolderLock(new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)); }
        catch (IOException) when (File.Exists(file)) { return null; }
    }

    public void Dispose() => _held.Dispose();
}
