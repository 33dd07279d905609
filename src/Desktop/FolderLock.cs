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
        Directory.CreateDirectory(path);
        try { return new FolderLock(new FileStream(Path.Combine(path, LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)); }
        catch (IOException) { return null; }
    }

    public void Dispose() => _held.Dispose();
}
