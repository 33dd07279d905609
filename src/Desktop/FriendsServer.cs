using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;

namespace Orvel;

/// <summary>A server that friends join, until the program is told to end.</summary>
internal static class FriendsServer
{
    public static void Run(Uri door)
    {
        using var server = new OwnServer(door, static line => Console.WriteLine($"{DateTime.Now:HH:mm:ss} {line}"));
        server.Address().GetAwaiter().GetResult();
        Console.WriteLine(Welcome(server.Door!));
        using var end = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        end.Wait();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
    }

    private static string Welcome(Uri door)
    {
        var who = door.IsLoopback ? "Players on this machine, each with a folder of data of their own," : "Friends in your network";
        var commands = Ways(door).Select(way => $"\n    ./play --server {way}");
        return $"The server is open until you press Ctrl+C. {who} join it with{string.Concat(commands)}";
    }

    /// <summary>An address that stands for all of this machine is of no use to others: they need one of those that it has.</summary>
    private static IEnumerable<string> Ways(Uri door)
    {
        var address = IPAddress.Parse(door.DnsSafeHost);
        if (!address.Equals(IPAddress.Any) && !address.Equals(IPAddress.IPv6Any))
            return [door.Authority];
        return NetworkInterface.GetAllNetworkInterfaces()
            .Where(static x => x.OperationalStatus == OperationalStatus.Up && x.NetworkInterfaceType != NetworkInterfaceType.Loopback)
            .SelectMany(static x => x.GetIPProperties().UnicastAddresses)
            .Where(static x => x.Address.AddressFamily == AddressFamily.InterNetwork)
            .Select(x => $"{x.Address}:{door.Port}")
            .DefaultIfEmpty($"127.0.0.1:{door.Port}");
    }
}
