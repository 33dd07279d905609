using Orvel.Engine;
using Orvel.Server;

namespace Orvel;

/// <summary>
/// The game server of a data folder. It starts beside whatever else is starting. Whoever plays while another program serves
/// friends with the same data plays on that server.
/// </summary>
internal sealed class OwnServer : IDisposable
{
    private const string AddressFile = "address";
    private const int MillisecondsBetweenLooks = 100;

    private static readonly string Folder = Path.Combine(Folders.Persistent, "server");

    private readonly Action<string> _tell;
    private readonly Task<Uri> _start;
    private FolderLock? _folder;
    private GameServer? _server;

    /// <param name="door">Where friends join; none lets nobody in.</param>
    /// <param name="tell">Told who comes and what is refused.</param>
    public OwnServer(Uri? door = null, Action<string>? tell = null)
    {
        _tell = tell ?? (static _ => { });
        _start = Task.Run(() => Start(door));
    }

    /// <summary>Where friends join; known when the server listens.</summary>
    public Uri? Door => _server?.Door;

    /// <summary>Where this machine plays; known when the server listens.</summary>
    /// <exception cref="IOException">It could not start; the message says why.</exception>
    public async Task<Uri> Address()
    {
        try { return await _start.ConfigureAwait(false); }
        catch (Exception error) { throw new IOException($"The game's server could not start: {error.Message}", error); }
    }

    /// <summary>Waits for the server's end on another thread: no frame runs any more that could go on with it here.</summary>
    public void Dispose()
    {
        if (_server != null)
            Task.Run(async () => await _server.DisposeAsync()).Wait();
        _folder?.Dispose();
    }

    private async Task<Uri> Start(Uri? door)
    {
        var addressFile = Path.Combine(Folder, AddressFile);
        while ((_folder = FolderLock.Take(Folder)) == null)
        {
            if (door != null)
                throw new IOException($"another one runs already with the data in '{Folders.Persistent}'.");
            if (File.Exists(addressFile))
                return new Uri(await File.ReadAllTextAsync(addressFile));
            await Task.Delay(MillisecondsBetweenLooks);
        }
        File.Delete(addressFile);
        _server = await GameServer.StartAsync(new ServerSettings
        {
            DataFolder = Folder, ContentFolder = Folders.Content, Time = new GameTime(), Door = door, Tell = _tell,
        });
        SafeFile.Write(addressFile, System.Text.Encoding.UTF8.GetBytes(_server.Address.AbsoluteUri));
        return _server.Address;
    }
}
