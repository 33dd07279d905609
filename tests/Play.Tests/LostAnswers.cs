using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;
using Orvel.Game;

namespace Orvel.Play.Tests;

/// <summary>A line to the server that breaks whenever the answer to a certain call is on its way, until it is mended.</summary>
internal sealed partial class LostAnswers : WatchedLine
{
    private readonly Func<string, bool> _isMeant;

    private int _calls;
    private volatile bool _isMended;

    /// <summary>The game calls through it from now on.</summary>
    public LostAnswers(string path) : this(call => call.Contains(path, StringComparison.Ordinal))
    {
    }

    private LostAnswers(Func<string, bool> isMeant) : base(ApiCrypto.ApiBaseAddress!)
    {
        _isMeant = isMeant;
        ApiCrypto.ApiBaseAddress = Address;
    }

    /// <summary>Each call has to be made at least twice.</summary>
    public static LostAnswers ToAllFirstTries()
    {
        var made = new ConcurrentDictionary<string, bool>();
        return new(call => Hash().Match(call) is { Success: true, Value: var hash } && made.TryAdd(hash, true));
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
            if (_isMeant(Encoding.ASCII.GetString(bytes, 0, length)))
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

    [GeneratedRegex("X-Quvex-Request-Hash: .*")]
    private static partial Regex Hash();
}
