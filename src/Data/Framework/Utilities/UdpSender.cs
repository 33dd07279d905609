/*
 * Ties a UDP socket to one target when it is made, so a send needs only the bytes; the count it
 * returns doesn't prove that they arrived.
 */
using System.Net;
using System.Net.Sockets;

namespace Orvel.Game;

/// <summary>Sends datagrams to one place.</summary>
public sealed class UdpSender : IDisposable
{
    private readonly UdpClient udp = new();

    public UdpSender(IPAddress targetIP, int port) => udp.Connect(targetIP, port);

    public int SendSync(byte[] data) => udp.Send(data);

    public Task<int> Send(byte[] data) => udp.SendAsync(data, data.Length);

    public void Dispose() => udp.Dispose();
}
