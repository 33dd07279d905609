using System.Security.Cryptography;
using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Keeps secrets of the player on the device: encrypted under a key that lies in a file only its owner can read, and twice, so
/// that one damaged file loses nothing.
/// </summary>
internal static class ProtectedPrefs
{
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    private static readonly LocalStore First = new("secrets", Open), Second = new("secrets.copy", Open);

    /// <summary>Something could not be read: what is missing may have been there.</summary>
    public static bool IsDamaged => First.Preferences.IsDamaged || Second.Preferences.IsDamaged;

    public static string Get(string key)
    {
        if (!First.Preferences.Has(key) && Second.Preferences.Has(key))
            First.Preferences.Set(key, Second.Preferences.GetText(key));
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
        var key = KeyOf(path + ".key");
        return new Preferences(path, plain => Encrypt(key, plain), cipher => Decrypt(key, cipher));
    }

    private static byte[] KeyOf(string path)
    {
        if (SafeFile.Read(path) is { Length: KeySize } known)
            return known;
        if (File.Exists(path))
            File.Move(path, path + ".damaged", overwrite: true);
        var key = RandomNumberGenerator.GetBytes(KeySize);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(key);
        file.Flush(flushToDisk: true);
        return key;
    }

    private static string Encrypt(byte[] key, string plain)
    {
        var text = Encoding.UTF8.GetBytes(plain);
        var sealedText = new byte[NonceSize + TagSize + text.Length];
        RandomNumberGenerator.Fill(sealedText.AsSpan(0, NonceSize));
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(
            sealedText.AsSpan(0, NonceSize), text, sealedText.AsSpan(NonceSize + TagSize), sealedText.AsSpan(NonceSize, TagSize));
        return Convert.ToBase64String(sealedText);
    }

    private static string Decrypt(byte[] key, string cipher)
    {
        var sealedText = Convert.FromBase64String(cipher);
        var text = new byte[sealedText.Length - NonceSize - TagSize];
        using var aes = new AesGcm(key, TagSize);
        aes.Decrypt(
            sealedText.AsSpan(0, NonceSize), sealedText.AsSpan(NonceSize + TagSize), sealedText.AsSpan(NonceSize, TagSize), text);
        return Encoding.UTF8.GetString(text);
    }
}
