using Orvel.Engine;

namespace Orvel;

/// <summary>The folder of all data of one player. Only one program uses it at a time.</summary>
internal sealed class DataFolder : IDisposable
{
    private const string LockName = "in-use";

    private readonly FileStream _lock;

    private DataFolder(FileStream held) => _lock = held;

    /// <summary>Takes the folder for this program; none when another one has it.</summary>
    public static DataFolder? Take(string path)
    {
        Folders.Use(path);
        try { return new DataFolder(new FileStream(Path.Combine(path, LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None)); }
        catch (IOException) { return null; }
    }

    public void Dispose() => _lock.Dispose();
}
