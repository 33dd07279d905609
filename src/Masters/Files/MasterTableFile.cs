using System.Buffers.Text;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Orvel.Masters;

/// <summary>A master table as the server hands it out: JSON, compressed with raw Deflate, encrypted, in Base64.</summary>
public static class MasterTableFile
{
    private const int LongestTable = 16 << 20;

    private static readonly byte[] Iv = Encoding.UTF8.GetBytes(ContentKey.Iv);

    /// <summary>What the file of a table is called where it is offered: it changes with the table's content, which can be checked against it.</summary>
    public static string NameOf(string table, ReadOnlySpan<byte> json) => $"{table}-{Convert.ToHexStringLower(SHA256.HashData(json))[..16]}";

    public static byte[] Encode(ReadOnlySpan<byte> json)
    {
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal, leaveOpen: true))
            deflate.Write(json);

        using var aes = CreateCipher();
        var encrypted = aes.EncryptCbc(packed.GetBuffer().AsSpan(0, (int)packed.Length), Iv);
        return Encoding.ASCII.GetBytes(Convert.ToBase64String(encrypted));
    }

    /// <summary>The table's JSON in UTF-8.</summary>
    /// <exception cref="InvalidDataException">The file is damaged or was made with another key.</exception>
    public static byte[] Decode(ReadOnlySpan<byte> file)
    {
        try
        {
            using var aes = CreateCipher();
            using var packed = new MemoryStream(aes.DecryptCbc(DecodeBase64(file), Iv));
            using var inflate = new DeflateStream(packed, CompressionMode.Decompress);
            return ReadAll(inflate);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            throw new InvalidDataException("The file is damaged or was made with another key.", exception);
        }
    }

    /// <summary>A small file can unfold to more than any table has.</summary>
    private static byte[] ReadAll(Stream unfolding)
    {
        var json = new MemoryStream();
        var piece = new byte[1 << 16];
        while (unfolding.Read(piece) is > 0 and var length)
        {
            json.Write(piece, 0, length);
            if (json.Length > LongestTable)
                throw new InvalidDataException("The file holds more than a table.");
        }
        return json.ToArray();
    }

    private static ReadOnlySpan<byte> DecodeBase64(ReadOnlySpan<byte> text)
    {
        var bytes = new byte[Base64.GetMaxDecodedFromUtf8Length(text.Length)];
        return Base64.DecodeFromUtf8(text, bytes, out _, out var written) == System.Buffers.OperationStatus.Done
            ? bytes.AsSpan(0, written)
            : throw new FormatException("Not Base64.");
    }

    private static Aes CreateCipher()
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(ContentKey.Key);
        return aes;
    }
}
