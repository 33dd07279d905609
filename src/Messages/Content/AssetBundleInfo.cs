using System.Security.Cryptography;

namespace Orvel.Messages;

/// <summary>A file of the packed content.</summary>
/// <param name="bundleName">Its path below the content's folder, with '/'.</param>
/// <param name="hash">32 hexadecimal digits.</param>
public sealed record AssetBundleInfo(string bundleName, string hash, long size)
{
    private const int HashLength = 16;

    public static string HashOf(ReadOnlySpan<byte> content) => Convert.ToHexStringLower(SHA256.HashData(content).AsSpan(0, HashLength));
}
