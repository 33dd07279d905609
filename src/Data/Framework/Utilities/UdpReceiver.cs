/*
 * Opens a UDP socket and starts receiving in the constructor. The loop waits away from the main
 * thread and posts each datagram to it. Dispose closes the socket, which breaks the pending wait
 * with an exception that the loop takes as its end.
 */
using System.Net;
using System.Net.Sockets;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Hands datagrams over as they arrive, on the main thread.</summary>
public sealed class UdpReceiver : IDisposable
{
    private readonly UdpClient udp;

    /// <param name="port">0 takes a free one.</param>
    public UdpReceiver(int port, Action<byte[]> receiver)
    {
        udp = new UdpClient(new IPEndPoint(IPAddress.Any, port));
        Receive(receiver).Forget(this);
    }

    /// <summary>
    /// The port really bound, which tells the number after 0 was asked for.
    /// </summary>
    public int Port => ((IPEndPoint)udp.Client.LocalEndPoint!).Port;

    public void Dispose() => udp.Dispose();

    private async Task Receive(Action<byte[]> receiver)
    {
        try
        {
            while (true)
            {
                var datagram = (await udp.ReceiveAsync().ConfigureAwait(false)).Buffer;
                // Each round has its own variable, so a posted call keeps its datagram while the
                // loop goes on.
                MainThread.Post(() => receiver(datagram));
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException) { Log.Debug($"rec e:{error.Message}"); }
    }
}
