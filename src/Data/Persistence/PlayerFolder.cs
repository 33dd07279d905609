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

    /// <summary>Where the player has joined other servers, the last one first.</summary>
    public static IReadOnlyList<Uri> JoinedServers => [.. Joined.Select(static x => x.Address)];

    /// <summary>A damaged address is written anew when the player joins there again.</summary>
    private static IEnumerable<(string Folder, Uri Address)> Joined =>
        from file in Directory.CreateDirectory(Path.Combine(Folders.Persistent, Servers)).GetFiles(AddressFile, SearchOption.AllDirectories)
        orderby file.LastWriteTimeUtc descending
        let address = Uri.TryCreate(File.ReadAllText(file.FullName), UriKind.Absolute, out var known) ? known : null
        where address?.Scheme == Uri.UriSchemeHttps
        select (Path.Combine(Servers, file.Directory!.Name), address);

    /// <summary>Turns to what belongs to the server that was met.</summary>
    public static void Enter(Uri address)
    {
        _server = Peer.Key == "" ? "" : Path.Combine(Servers, Peer.Key);
        if (_server != "")
            SafeFile.Write(Path.Combine(FullPath, AddressFile), Encoding.UTF8.GetBytes(address.AbsoluteUri));
    }

    /// <summary>Turns to what belongs to the server that the player last met at an address, whoever answers there now. False where he has met none.</summary>
    /// <param name="address">None for this machine's own server, as long as it has not started.</param>
    public static bool Return(Uri? address)
    {
        var folder = address?.Scheme == Uri.UriSchemeHttps ? Joined.FirstOrDefault(x => x.Address == address).Folder : "";
        _server = folder ?? _server;
        return folder != null;
    }

    /// <summary>The player has nothing on this server any more.</summary>
    public static void Leave() => File.Delete(Path.Combine(FullPath, AddressFile));
}
