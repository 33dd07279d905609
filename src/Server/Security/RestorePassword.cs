using System.Security.Cryptography;

namespace Orvel.Server.Security;

/// <summary>The password that moves an account to another device. Only its salted, slow hash is kept.</summary>
static class RestorePassword
{
    private const int Length = 12;
    private const string Characters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    private const int SaltLength = 16;
    private const int HashLength = 32;
    private const int Iterations = 210_000;

    public static string Create() => RandomNumberGenerator.GetString(Characters, Length);

    public static byte[] Hash(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(SaltLength);
        return [.. salt, .. Hash(password, salt)];
    }

    /// <param name="stored">What <see cref="Hash(string)"/> gave; null for an account without a password, which takes as long.</param>
    public static bool Matches(string password, byte[]? stored)
    {
        var expected = stored ?? new byte[SaltLength + HashLength];
        var hash = Hash(password, expected[..SaltLength]);
        return CryptographicOperations.FixedTimeEquals(hash, expected.AsSpan(SaltLength)) && stored is not null;
    }

    private static byte[] Hash(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Iterations, HashAlgorithmName.SHA512, HashLength);
}
