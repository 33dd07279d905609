using System.Security.Cryptography;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Keeps secrets of the player on the device: encrypted under a key that lies in a file only its owner can read, and twice, so
/// that one damaged file loses nothing.
/// </summary>
internal static class ProtectedPrefs
{
    private static readonly LocalStore First = new("secrets", Open), Second = new("secrets.copy", Open);

    /// <summary>Something could not be read: what is missing may have been there.</summary>
    public static bool IsDamaged => First.Preferences.IsDamaged || Second.Preferences.IsDamaged;

    public static string Get(string key)
    {
        if (First.Preferences.GetText(key) == "" && Second.Preferences.GetText(key) is { Length: > 0 } copy)
            First.Preferences.Set(key, copy);
        return First.Preferences.GetText(key);
    }

    public static void Set(string key, string value)
    {
        First.Preferences.Set(key, value);
        Second.Preferences.Set(key, value);
    }

    public static void Delete(string key)
    {
        Second.Preferences.Remove(key);
        First.Preferences.Remove(key);
    }

    public static void ForgetDamage()
    {
        First.Preferences.ForgetDamage();
        Second.Preferences.ForgetDamage();
    }

    private static Preferences Open(string path)
    {
        var cipher = new AES256(KeyOf(path + ".key"));
        return new Preferences(path, cipher.Encrypt, cipher.Decrypt);
    }

    private static byte[] KeyOf(string path)
    {
        if (SafeFile.Read(path) is { Length: AES256.KeySize } known)
            return known;
        if (File.Exists(path))
            File.Move(path, path + ".damaged", overwrite: true);
        var key = RandomNumberGenerator.GetBytes(AES256.KeySize);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(key);
        file.Flush(flushToDisk: true);
        return key;
    }
}
