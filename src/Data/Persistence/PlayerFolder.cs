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

    /// <summary>Where this machine's own server keeps what all its players own.</summary>
    public static string OwnServer => Path.Combine(Folders.Persistent, "server");

    /// <summary>The player is on this machine's own server.</summary>
    public static bool IsAtHome => _server == "";

    /// <summary>Where the player has joined other servers, the last one first. A damaged address is written anew when he joins there again.</summary>
    public static IReadOnlyList<Uri> JoinedServers =>
    [
        .. Directory.CreateDirectory(Path.Combine(Folders.Persistent, Servers)).GetFiles(AddressFile, SearchOption.AllDirectories)
            .OrderByDescending(static x => x.LastWriteTimeUtc)
            .Select(static x => Uri.TryCreate(File.ReadAllText(x.FullName), UriKind.Absolute, out var address) ? address : null)
            .OfType<Uri>().Where(static x => x.Scheme == Uri.UriSchemeHttps),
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
