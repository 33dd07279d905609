using System.Text;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Where the player's own lies on this device: account, progress, what the screens remember. Every server has a folder of its
/// own; for this machine's server it is the folder of all data.
/// </summary>
public static class PlayerFolder
{
    private const string Servers = "servers", AddressFile = "address";

    private static string _server = "";

    public static string FullPath => Path.Combine(Folders.Persistent, _server);

    /// <summary>Where the player has joined other servers, the last one first.</summary>
    public static IReadOnlyList<Uri> JoinedServers =>
    [
        .. Directory.CreateDirectory(Path.Combine(Folders.Persistent, Servers)).GetFiles(AddressFile, SearchOption.AllDirectories)
            .OrderByDescending(static x => x.LastWriteTimeUtc).Select(static x => new Uri(File.ReadAllText(x.FullName))),
    ];

    /// <summary>Turns to what belongs to the server that was met.</summary>
    public static void Enter(Uri address)
    {
        _server = Peer.Key == "" ? "" : Path.Combine(Servers, Peer.Key);
        if (_server != "")
            SafeFile.Write(Path.Combine(FullPath, AddressFile), Encoding.UTF8.GetBytes(address.AbsoluteUri));
    }

    /// <summary>The player has nothing on this server any more.</summary>
    public static void Leave() => File.Delete(Path.Combine(FullPath, AddressFile));
}
