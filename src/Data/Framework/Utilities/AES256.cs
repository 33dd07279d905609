using System.Security.Cryptography;
using System.Text;

namespace Orvel.Game;

/// <summary>Hides texts under a key of 32 bytes. Each gets a vector of its own, which stands before it; a changed one is noticed.</summary>
public sealed class AES256(byte[] keyBytes)
{
    public const int KeySize = 32;

    private const int NonceSize = 12, TagSize = 16;

    public AES256(string key)
        : this(Encoding.UTF8.GetBytes(key))
    {
    }

    public string Encrypt(string text) => Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(text)));

    /// <exception cref="CryptographicException">It was hidden under another key, or changed since.</exception>
    public string Decrypt(string text) => Encoding.UTF8.GetString(Decrypt(Convert.FromBase64String(text)));

    public byte[] Encrypt(byte[] plain)
    {
        var hidden = new byte[NonceSize + TagSize + plain.Length];
        RandomNumberGenerator.Fill(hidden.AsSpan(0, NonceSize));
        using var aes = new AesGcm(keyBytes, TagSize);
        aes.Encrypt(hidden.AsSpan(0, NonceSize), plain, hidden.AsSpan(NonceSize + TagSize), hidden.AsSpan(NonceSize, TagSize));
        return hidden;
    }

    /// <inheritdoc cref="Decrypt(string)"/>
    public byte[] Decrypt(byte[] hidden)
    {
        var plain = new byte[hidden.Length - NonceSize - TagSize];
        using var aes = new AesGcm(keyBytes, TagSize);
        aes.Decrypt(hidden.AsSpan(0, NonceSize), hidden.AsSpan(NonceSize + TagSize), hidden.AsSpan(NonceSize, TagSize), plain);
        return plain;
    }
}
