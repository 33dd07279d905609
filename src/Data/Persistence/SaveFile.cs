using System.Security.Cryptography;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>One save record in an encrypted file of its own. Neither reading nor writing ever stops the game.</summary>
/// <param name="isVersioned">Whether the record carries the header that names its layout.</param>
public sealed class SaveFile<T>(string name, bool isVersioned = true) where T : SaveDataBase
{
    private const int Version = 0;

    public bool Exists => LocalFileManager.GameDataFileExists(name);

    /// <summary>The record; none when there is no file, or when it cannot be read: then it is put aside.</summary>
    public T? Load()
    {
        if (!Exists)
            return null;
        try
        {
            var data = VersioningProcessor.ToOriginData(LocalFileManager.LoadGameData(name)).Data;
            if (MessagePackManager.Deserialize<T>(data) is { } record)
                return record;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or CryptographicException or ArgumentException)
        {
            Log.Error($"{name}: ロード失敗[{error.Message}]");
        }
        LocalFileManager.PutAside(name);
        return null;
    }

    public bool Save(T record)
    {
        if (MessagePackManager.Serialize(record) is not { } data)
            return false;
        try
        {
            LocalFileManager.SaveGameData(name, isVersioned ? VersioningProcessor.ToVersioningData(Version, data) : data);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{name}: セーブ失敗[{error.Message}]");
            return false;
        }
    }
}
