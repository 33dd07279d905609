using Orvel.Engine;
using Orvel.Server;

namespace Orvel;

/// <summary>A game server in this program. It starts beside whatever else is starting.</summary>
internal sealed class OwnServer : IDisposable
{
    private readonly Task<GameServer> _server;

    public OwnServer(Uri? address = null)
    {
        var settings = new ServerSettings { DataFolder = Path.Combine(Folders.Persistent, "server"), ContentFolder = Folders.Content, Time = new GameTime() };
        _server = Task.Run(() => GameServer.StartAsync(address == null ? settings : settings with { Address = address }));
    }

    /// <summary>Known when the server listens.</summary>
    /// <exception cref="IOException">It could not start; the message says why.</exception>
    public async Task<Uri> Address()
    {
        try { return (await _server.ConfigureAwait(false)).Address; }
        catch (Exception error) { throw new IOException($"The game's server could not start: {error.Message}", error); }
    }

    /// <summary>Waits for the server's end on another thread: no frame runs any more that could go on with it here.</summary>
    public void Dispose()
    {
        if (_server.IsCompletedSuccessfully)
            Task.Run(async () => await _server.Result.DisposeAsync()).Wait();
    }
}
