using System.Security.Cryptography;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Files that only this installation can read: AES in CBC mode over 16 random bytes and the data. The initialisation
/// vector is not kept; a reader with another one gets just the random bytes wrong, and drops them.
/// </summary>
internal static class CryptoFile
{
    private const int BlockSize = 16;

    public static void Write(string path, byte[] key, ReadOnlySpan<byte> data)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        byte[] plain = [.. RandomNumberGenerator.GetBytes(BlockSize), .. data];
        SafeFile.Write(path, aes.EncryptCbc(plain, RandomNumberGenerator.GetBytes(BlockSize)));
    }

    /// <exception cref="CryptographicException">The file is damaged, or another installation has written it.</exception>
    public static byte[] Read(string path, byte[] key)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var plain = aes.DecryptCbc(File.ReadAllBytes(path), new byte[BlockSize]);
        return plain.Length >= BlockSize
            ? plain[BlockSize..]
            : throw new CryptographicException($"'{path}' is too short for a file of this game.");
    }
}
