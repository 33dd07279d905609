using System.Net;
using System.Net.Sockets;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel;

/// <summary>A server that friends join, until the program is told to end.</summary>
internal static class FriendsServer
{
    public static void Run(Uri door)
    {
        using var end = new ManualResetEventSlim();
        using var requests = new EndRequests(end.Set);
        using var server = new OwnServer(door, static line => Terminal.Say($"{DateTime.Now:HH:mm:ss} {line.AsLine()}"));
        server.Address().GetAwaiter().GetResult();
        Terminal.Say(Welcome(server.Door!));
        end.Wait();
    }

    private static string Welcome(Uri door)
    {
        var who = door.IsLoopback ? "Players on this machine, each with a folder of data of their own," : "Friends in your network";
        return $"The server is open until you press Ctrl+C. {who} join it with --server {AddressFor(door)}:{door.Port}";
    }

    /// <summary>An address that stands for all of this machine is of no use to others: they need the one by which it goes out.</summary>
    private static string AddressFor(Uri door)
    {
        var address = IPAddress.Parse(door.DnsSafeHost);
        if (!address.Equals(IPAddress.Any) && !address.Equals(IPAddress.IPv6Any))
            return door.Host;
        try { return IP.LocalIPAddressSync().ToString(); }
        catch (SocketException) { return IPAddress.Loopback.ToString(); }
    }
}
