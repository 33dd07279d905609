using System.Net;
using System.Net.Sockets;
using Orvel.Engine;

namespace Orvel.Play.Tests;

/// <summary>A line to a server that a test can cut.</summary>
internal sealed class CutLine : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly Uri _server;
    private readonly Task _accepting;
    private CancellationTokenSource _connections = new();
    private long _left = long.MaxValue;

    public CutLine(Uri server)
    {
        _server = server;
        _listener.Start();
        Address = new UriBuilder(server) { Port = ((IPEndPoint)_listener.LocalEndpoint).Port }.Uri;
        _accepting = Accept();
    }

    public Uri Address { get; }

    /// <summary>The line breaks when the server has sent so many bytes more.</summary>
    public void CutAfter(long bytes) => Interlocked.Exchange(ref _left, bytes);

    /// <summary>Breaks all connections at once; no new one comes about until the line is mended.</summary>
    public void Cut()
    {
        CutAfter(0);
        Interlocked.Exchange(ref _connections, new()).Cancel();
    }

    public void Mend() => CutAfter(long.MaxValue);

    public void Dispose()
    {
        _listener.Dispose();
        // What ends after its test, in the context of the test, is waited for in vain.
        _accepting.Wait();
    }

    private async Task Accept()
    {
        try
        {
            while (true)
                Connect(await _listener.AcceptTcpClientAsync().ConfigureAwait(false)).Forget(this);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException) { }
    }

    private async Task Connect(TcpClient client)
    {
        using var near = client;
        using var far = new TcpClient();
        using var cut = _connections.Token.Register(near.Close);
        try
        {
            await far.ConnectAsync(_server.Host, _server.Port).ConfigureAwait(false);
            await Task.WhenAny(near.GetStream().CopyToAsync(far.GetStream()).UntilClosed(), Bring(far.GetStream(), near.GetStream()).UntilClosed()).ConfigureAwait(false);
        }
        catch (Exception error) when (error is SocketException or IOException or ObjectDisposedException or InvalidOperationException) { }
    }

    private async Task Bring(NetworkStream from, NetworkStream to)
    {
        var bytes = new byte[16384];
        while (await from.ReadAsync(bytes).ConfigureAwait(false) is > 0 and var count && Interlocked.Add(ref _left, -count) > 0)
            await to.WriteAsync(bytes.AsMemory(0, count)).ConfigureAwait(false);
    }
}
