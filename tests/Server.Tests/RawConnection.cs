using System.Net.Sockets;
using System.Text;

namespace Orvel.Server.Tests;

/// <summary>A line to the server over which any bytes can go, not only what a well-behaved client would send.</summary>
internal sealed class RawConnection : IDisposable
{
    private readonly TcpClient _line = new();
    private readonly Uri _address;

    private RawConnection(Uri address) => _address = address;

    public static async Task<RawConnection> Open(Uri address)
    {
        var connection = new RawConnection(address);
        await connection._line.ConnectAsync(address.Host, address.Port);
        return connection;
    }

    /// <summary>Sends a call and does not wait for the answer.</summary>
    public async Task Send(HttpRequestMessage call)
    {
        var body = await call.Content!.ReadAsByteArrayAsync();
        var headers = string.Concat(call.Headers.Select(header => $"{header.Key}: {header.Value.First()}\r\n"));
        await Write($"POST {call.RequestUri} HTTP/1.1\r\nHost: {_address.Authority}\r\nContent-Length: {body.Length}\r\n{headers}\r\n", body);
    }

    /// <summary>The answer to a path that is sent exactly as written.</summary>
    public async Task<string> Get(string path)
    {
        await Write($"GET {path} HTTP/1.1\r\nHost: {_address.Authority}\r\nConnection: close\r\n\r\n", []);
        using var answer = new StreamReader(_line.GetStream());
        return await answer.ReadToEndAsync();
    }

    public void Dispose() => _line.Dispose();

    private async Task Write(string head, byte[] body) =>
        await _line.GetStream().WriteAsync((byte[])[.. Encoding.ASCII.GetBytes(head), .. body]);
}
