using System.Net.Sockets;
using System.Text;
using Orvel.Game;

namespace Orvel.Play.Tests;

/// <summary>A line to the server that breaks whenever the answer to a certain call is on its way, until it is mended.</summary>
internal sealed class LostAnswers : WatchedLine
{
    private readonly string _path;

    private int _calls;
    private volatile bool _isMended;

    /// <summary>The game calls through it from now on.</summary>
    public LostAnswers(string path) : base(ApiCrypto.ApiBaseAddress!)
    {
        _path = path;
        ApiCrypto.ApiBaseAddress = Address;
    }

    public void Mend() => _isMended = true;

    public override void Dispose()
    {
        ApiCrypto.ApiBaseAddress = Server;
        base.Dispose();
    }

    protected override async Task Ask(NetworkStream game, NetworkStream server)
    {
        var bytes = new byte[65536];
        while (await game.ReadAsync(bytes) is > 0 and var length)
        {
            if (Encoding.ASCII.GetString(bytes, 0, length).Contains(_path, StringComparison.Ordinal))
                _calls++;
            await server.WriteAsync(bytes.AsMemory(0, length));
        }
    }

    protected override async Task Answer(NetworkStream server, NetworkStream game)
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
