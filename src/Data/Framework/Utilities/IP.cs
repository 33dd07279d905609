using System.Net;
using System.Net.Sockets;

namespace Orvel.Game;

/// <summary>Where this machine can be reached.</summary>
public static class IP
{
    /// <summary>Connecting a datagram socket sends nothing; it only chooses the way out.</summary>
    private static readonly IPEndPoint Outside = new(new IPAddress([192, 0, 2, 1]), 65530);

    public static IPAddress LocalIPAddressSync()
    {
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        socket.Connect(Outside);
        return ((IPEndPoint)socket.LocalEndPoint!).Address;
    }

    public static Task<IPAddress> LocalIPAddress() => Task.Run(LocalIPAddressSync);
}
