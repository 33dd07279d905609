using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Files of the device, whoever plays on it and where: not encrypted, read and written beside the frame loop.</summary>
public static partial class LocalFileManager
{
    private static readonly FileWriter _fileWriter = new();

    public static Task<byte[]> LoadGameDataAsync(string name) => LoadFileAsync(DevicePath(name));

    public static Task SaveGameDataAsync(string name, byte[] data) => _fileWriter.WriteAsync(PersistentPath(DevicePath(name)), data);

    public static Task<byte[]> LoadFileAsync(string path) => Background.Run(() => File.ReadAllBytes(PersistentPath(path)));

    /// <exception cref="IOException">There is no room for the data.</exception>
    public static Task SaveFileAsync(string path, byte[] data) => CheckStrageSpace(data.Length)
        ? _fileWriter.WriteAsync(PersistentPath(path), data)
        : Task.FromException(new IOException($"There is no room for '{path}'."));

    private static string DevicePath(string name) => Path.Combine(GameData, name);

    private static string PersistentPath(string path) => Path.Combine(Folders.Persistent, path);
}
