using System.Net.Sockets;

namespace Orvel.Play.Tests;

/// <summary>A line to a server that a test can cut.</summary>
internal sealed class CutLine(Uri server) : WatchedLine(server)
{
    private CancellationTokenSource _connections = new();
    private long _left = long.MaxValue;

    /// <summary>The line stays, but nothing that the server says comes over it.</summary>
    public bool IsSilent { get; set; }

    protected override CancellationToken Cutting => _connections.Token;

    /// <summary>The line breaks when the server has sent so many bytes more.</summary>
    public void CutAfter(long bytes) => Interlocked.Exchange(ref _left, bytes);

    /// <summary>Breaks all connections at once; no new one comes about until the line is mended.</summary>
    public void Cut()
    {
        CutAfter(0);
        Interlocked.Exchange(ref _connections, new()).Cancel();
    }

    public void Mend() => CutAfter(long.MaxValue);

    protected override async Task Answer(NetworkStream server, NetworkStream game)
    {
        var bytes = new byte[16384];
        while (await server.ReadAsync(bytes) is > 0 and var count && Interlocked.Add(ref _left, -count) > 0)
        {
            while (IsSilent)
                await Task.Delay(1);
            await game.WriteAsync(bytes.AsMemory(0, count));
        }
    }
}
