using System.Security.Cryptography;
using System.Text;

namespace Orvel.Messages;

/// <summary>The value of "X-Quvex-Request-Hash": shows that a request has arrived as it was sent.</summary>
/// <param name="path">Without "/v1".</param>
/// <param name="timestamp">As the header "X-Quvex-Timestamp" has it.</param>
public sealed class RequestHashBuilder(string sessionToken, string path, byte[]? body, string timestamp)
{
    /// <summary>Client and server share it; the environment variable ORVEL_REQUEST_SALT sets another.</summary>
    private static readonly string Salt =
        Environment.GetEnvironmentVariable("ORVEL_REQUEST_SALT") ?? "e5dc8badeaf462b4ef565f5dcb7aad594e1f081f";

    public static string Calculate(string sessionToken, string path, byte[]? body, string timestamp) =>
        new RequestHashBuilder(sessionToken, path, body, timestamp).ComputeHash();

    /// <summary>64 lower-case hexadecimal digits.</summary>
    public string ComputeHash()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(sessionToken + path));
        hash.AppendData(body ?? []);
        hash.AppendData(Encoding.UTF8.GetBytes(timestamp + Salt));
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
