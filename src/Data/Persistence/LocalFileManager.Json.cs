/*
 * Turns a record into JSON, gzips it in memory, encrypts it and writes it under its name with an
 * underscore in front; reading takes the same steps backwards. Both ways ask CryptoKey for the
 * key, which is made on first use and kept in ProtectedPrefs.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Copies of downloaded records: JSON, compressed and encrypted. The file is the length of the compressed text
/// (big-endian), the initialisation vector and the cipher text.
/// </summary>
public static partial class LocalFileManager
{
    private const int LengthSize = 4;
    private const int IvSize = 16;

    /// <summary>
    /// Without this the serializer skips public fields, and records made of them would come out
    /// empty.
    /// </summary>
    private static readonly JsonSerializerOptions JsonWithFields = new() { IncludeFields = true };

    public static void writeDataToPersist<T>(string name, T record)
    {
        using var compressed = new MemoryStream();
        // The inner block closes the gzip stream before ToArray, since its last bytes are written
        // only then.
        using (var gzip = new GZipStream(compressed, CompressionMode.Compress))
            JsonSerializer.Serialize(gzip, record, JsonWithFields);
        SafeFile.Write(PersistentPath("_" + name), encrypt(CryptoKey(), compressed.ToArray()));
    }

    public static T? ReadDataFromPersist<T>(string name)
    {
        var compressed = decrypt(CryptoKey(), File.ReadAllBytes(PersistentPath("_" + name)));
        using var gzip = new GZipStream(new MemoryStream(compressed), CompressionMode.Decompress);
        return JsonSerializer.Deserialize<T>(gzip, JsonWithFields);
    }

    /// <summary>
    /// 100 compressed bytes are padded to 112, so the file has 4 + 16 + 112 = 132.
    /// </summary>
    private static byte[] encrypt(byte[] key, byte[] source)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var length = new byte[LengthSize];
        BinaryPrimitives.WriteInt32BigEndian(length, source.Length);
        var iv = RandomNumberGenerator.GetBytes(IvSize);
        return [.. length, .. iv, .. aes.EncryptCbc(source, iv)];
    }

    private static byte[] decrypt(byte[] key, byte[] file)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var plain = aes.DecryptCbc(file.AsSpan(LengthSize + IvSize), file.AsSpan(LengthSize, IvSize));
        // The stored length counts the bytes before padding, which DecryptCbc has already removed.
        return plain.Length >= BinaryPrimitives.ReadInt32BigEndian(file)
            ? plain
            : throw new InvalidDataException("The file is shorter than it says.");
    }
}
