using System.Net;
using System.Net.Sockets;
using Orvel.Engine;

namespace Orvel.Play.Tests;

/// <summary>A line to a server that leads through the test, which may keep something back.</summary>
internal abstract class WatchedLine : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly Task _accepting;

    protected WatchedLine(Uri server)
    {
        Server = server;
        _listener.Start();
        Address = new UriBuilder(server) { Port = ((IPEndPoint)_listener.LocalEndpoint).Port }.Uri;
        _accepting = Task.Run(Accept);
    }

    public Uri Address { get; }

    protected Uri Server { get; }

    /// <summary>Ends the connections that there are.</summary>
    protected virtual CancellationToken Cutting => default;

    public virtual void Dispose()
    {
        _listener.Dispose();
        // What ends after its test, in the context of the test, is waited for in vain.
        _accepting.Wait();
    }

    /// <summary>Carries what the game says.</summary>
    protected virtual Task Ask(NetworkStream game, NetworkStream server) => game.CopyToAsync(server);

    /// <summary>Carries what the server says. It begins before the game has said anything, and the connection ends with it.</summary>
    protected abstract Task Answer(NetworkStream server, NetworkStream game);

    private async Task Accept()
    {
        try
        {
            while (true)
                Connect(await _listener.AcceptTcpClientAsync()).Forget(this);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException) { }
    }

    private async Task Connect(TcpClient client)
    {
        using var game = client;
        using var server = new TcpClient();
        using var cut = Cutting.Register(game.Close);
        try
        {
            await server.ConnectAsync(Server.Host, Server.Port);
            var answers = UntilClosed(Answer(server.GetStream(), game.GetStream()));
            await Task.WhenAny(answers, UntilClosed(Ask(game.GetStream(), server.GetStream())));
        }
        catch (Exception error) when (error is SocketException or IOException or ObjectDisposedException or InvalidOperationException) { }
    }

    /// <summary>Carries bytes until either end is closed, which is no error.</summary>
    private static async Task UntilClosed(Task carrying)
    {
        try { await carrying; }
        catch (Exception error) when (error is IOException or SocketException or ObjectDisposedException) { }
    }
}
