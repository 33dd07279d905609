using System.Security.Cryptography;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The game's own files on the device.</summary>
public static partial class LocalFileManager
{
    private const int KeySize = 16;
    private const string KeyName = "enckey";
    private const string GameData = "GData";

    /// <summary>The folder of the save records.</summary>
    public static string GAME_DATA_FULL_PATH => Path.Combine(PlayerFolder.FullPath, GameData);

    public static bool GameDataFileExists(string name) => File.Exists(GameDataPath(name));

    /// <summary>Whether more than so many bytes are free.</summary>
    public static bool CheckStrageSpace(long length) => Device.FreeSpace(Folders.Persistent) > length;

    /// <exception cref="IOException">The file is missing or cannot be opened.</exception>
    /// <exception cref="CryptographicException">The file is damaged, or another installation has written it.</exception>
    public static byte[] LoadGameData(string name) => CryptoFile.Read(GameDataPath(name), CryptoKey());

    public static void SaveGameData(string name, byte[] data) => CryptoFile.Write(GameDataPath(name), CryptoKey(), data);

    public static void DaleteGameData(string name) => File.Delete(GameDataPath(name));

    /// <summary>Takes a file that nobody can read out of the way. It is kept, in case somebody can.</summary>
    internal static void PutAside(string name)
    {
        var path = GameDataPath(name);
        try { File.Move(path, path + ".damaged", overwrite: true); }
        catch (IOException error) { Log.Error($"'{path}' cannot be put aside: {error.Message}"); }
    }

    internal static string GameDataPath(string name) => Path.Combine(GAME_DATA_FULL_PATH, name);

    /// <summary>Made at the first start and kept for the life of the installation.</summary>
    private static byte[] CryptoKey()
    {
        var key = new byte[KeySize];
        if (Convert.TryFromBase64String(ProtectedPrefs.Get(KeyName), key, out var length) && length == KeySize)
            return key;
        key = RandomNumberGenerator.GetBytes(KeySize);
        ProtectedPrefs.Set(KeyName, Convert.ToBase64String(key));
        return key;
    }
}
