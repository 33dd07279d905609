using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Orvel.Engine;

/// <summary>
/// The one server that requests go to. This machine's own is called plainly. Any other is known by its public key, not by its
/// address: it proves the key whenever a connection opens, and whoever answers in its place hears nothing.
/// </summary>
public static class Peer
{
    private const int KeyLength = 16;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);

    /// <summary>32 hexadecimal digits; empty for this machine's own server.</summary>
    public static string Key { get; private set; } = "";

    internal static HttpClient Client { get; private set; } = CreateClient();

    /// <summary>Makes the server at an address the one that requests go to, as soon as it has proved its key. False when none does.</summary>
    public static async Task<bool> Meet(Uri address)
    {
        using var work = OutsideWork.Begin();
        try
        {
            Use(IsOwn(address) ? "" : await Task.Run(() => ProvedKey(address)));
            return true;
        }
        catch (Exception error) when (error is SocketException or IOException or AuthenticationException or OperationCanceledException)
        {
            Log.Warning($"No server proves its key at {address.Authority}: {error.Message}");
            return false;
        }
    }

    /// <summary>Whether a certificate is that of the server which was met.</summary>
    public static bool IsMet(X509Certificate? certificate) => certificate != null && KeyOf(certificate) == Key;

    /// <summary>Whether a request may go there at all. What is not encrypted stays on this machine.</summary>
    public static bool MayHear(Uri address) => Key == "" ? IsOwn(address) : address.Scheme == Uri.UriSchemeHttps;

    internal static void Reset() => Use("");

    private static void Use(string key)
    {
        if (key == Key)
            return;
        // Connections that are open were opened to the former server.
        (Key, Client) = (key, CreateClient());
    }

    private static bool IsOwn(Uri address) => address.Scheme == Uri.UriSchemeHttp && address.IsLoopback;

    private static HttpClient CreateClient() => new(new SocketsHttpHandler
    {
        AutomaticDecompression = DecompressionMethods.All,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
        SslOptions = { RemoteCertificateValidationCallback = static (_, certificate, _, _) => IsMet(certificate) },
    }) { Timeout = Timeout.InfiniteTimeSpan };

    private static async Task<string> ProvedKey(Uri address)
    {
        using var patience = new CancellationTokenSource(Patience);
        using var line = new TcpClient();
        await line.ConnectAsync(address.DnsSafeHost, address.Port, patience.Token);
        await using var secured = new SslStream(line.GetStream());
        var options = new SslClientAuthenticationOptions
        {
            TargetHost = address.DnsSafeHost,
            RemoteCertificateValidationCallback = static (_, certificate, _, _) => certificate != null,
        };
        await secured.AuthenticateAsClientAsync(options, patience.Token);
        return KeyOf(secured.RemoteCertificate!);
    }

    private static string KeyOf(X509Certificate certificate)
    {
        using var full = new X509Certificate2(certificate);
        return Convert.ToHexStringLower(SHA256.HashData(full.PublicKey.ExportSubjectPublicKeyInfo()).AsSpan(0, KeyLength));
    }
}
