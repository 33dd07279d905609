using System.Net.Sockets;

namespace Orvel.Play.Tests;

internal static class Carrying
{
    /// <summary>Carries bytes until either end is closed, which is no error.</summary>
    public static async Task UntilClosed(this Task carrying)
    {
        try { await carrying.ConfigureAwait(false); }
        catch (Exception error) when (error is IOException or SocketException or ObjectDisposedException) { }
    }
}
