using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Orvel.Server.Security;

/// <summary>Keys and tokens: random texts of 256 bits, which need no slow hash.</summary>
static class Secret
{
    public static string Create() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));

    public static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
