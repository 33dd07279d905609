using System.Net;
using System.Net.Sockets;
using System.Text;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests;

/// <summary>A line to the server that breaks whenever the answer to a certain call is on its way, until it is mended.</summary>
internal sealed class LostAnswers : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly Uri _server = ApiCrypto.ApiBaseAddress!;
    private readonly string _path;

    private int _calls;
    private volatile bool _isMended;

    /// <summary>The game calls through it from now on.</summary>
    public LostAnswers(string path)
    {
        _path = path;
        _listener.Start();
        Task.Run(Serve).Forget(this);
        ApiCrypto.ApiBaseAddress = new Uri($"http://127.0.0.1:{((IPEndPoint)_listener.LocalEndpoint).Port}");
    }

    public void Mend() => _isMended = true;

    public void Dispose()
    {
        ApiCrypto.ApiBaseAddress = _server;
        _listener.Dispose();
    }

    private async Task Serve()
    {
        try
        {
            while (true)
                Pass(await _listener.AcceptTcpClientAsync()).Forget(this);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException) { }
    }

    private async Task Pass(TcpClient game)
    {
        using var server = new TcpClient();
        await server.ConnectAsync(_server.Host, _server.Port);
        using (game)
            await Task.WhenAny(Answer(server.GetStream(), game.GetStream()).UntilClosed(), Ask(game.GetStream(), server.GetStream()).UntilClosed());
    }

    private async Task Ask(NetworkStream game, NetworkStream server)
    {
        var bytes = new byte[65536];
        while (await game.ReadAsync(bytes) is > 0 and var length)
        {
            if (Encoding.ASCII.GetString(bytes, 0, length).Contains(_path, StringComparison.Ordinal))
                _calls++;
            await server.WriteAsync(bytes.AsMemory(0, length));
        }
    }

    private async Task Answer(NetworkStream server, NetworkStream game)
    {
        var bytes = new byte[65536];
        var before = _calls;
        while (await server.ReadAsync(bytes) is > 0 and var length)
        {
            if (_calls > before && !_isMended)
                return;
            await game.WriteAsync(bytes.AsMemory(0, length));
            before = _calls;
        }
    }
}
