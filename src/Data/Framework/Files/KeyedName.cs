using System.Security.Cryptography;
using System.Text;

namespace Orvel.Game;

/// <summary>Names for files that say nothing about what they stand for.</summary>
internal static class KeyedName
{
    public static string Of(string domain, string text) =>
        Convert.ToBase64String(HMACSHA256.HashData(Encoding.UTF8.GetBytes(domain), Encoding.UTF8.GetBytes(text))).Replace('/', '_').Replace('+', '_').Replace('=', '_');
}
