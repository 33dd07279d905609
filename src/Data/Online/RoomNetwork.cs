using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The game's own line to other players. The frames move it on: what has come is told before anything else happens in a frame.</summary>
public static class RoomNetwork
{
    private static RoomClient? _client;
    private static bool _isOfflineMode, _keepsPaceOfWall;

    static RoomNetwork() => FrameLoop.WriteNetwork += Write;

    public static RoomClient Client => _client ??= Begin();

    /// <summary>Where an online connection goes: to the server that the player is logged in to, unless a test has another one.</summary>
    public static Func<ConnectionSettings, IRoomServer> Server { get; set; } = static settings => new HubServer(settings.Address, ApiCrypto.SessionToken);

    /// <summary>Rooms of one's own without a server, in which everything else is the same. A connection of the other kind ends.</summary>
    public static bool IsOfflineMode
    {
        get => _isOfflineMode;
        set
        {
            if (_isOfflineMode == value)
                return;
            _isOfflineMode = value;
            _client?.Disconnect();
        }
    }

    public static bool ConnectUsingSettings(ConnectionSettings settings, bool startInOfflineMode = false)
    {
        if (Client.State != ClientState.Disconnected)
            return false;
        IsOfflineMode = startInOfflineMode;
        var server = startInOfflineMode ? new OwnHall(Clock.Wall) : Server(settings);
        _keepsPaceOfWall = server.KeepsPaceOfWall;
        return Client.Connect(server);
    }

    /// <summary>A battle loads behind its curtain, and frames may take long: the others are patient for a while.</summary>
    public static bool IsPreparing { private get; set; }

    /// <summary>A component hears of the connection and the room until it ends.</summary>
    public static void Tell<T>(T receiver) where T : Component, IRoomCallbacks
    {
        var client = Client;
        client.Add(receiver);
        receiver.EndToken.Register(() => client.Remove(receiver));
    }

    /// <summary>Tests begin with a client that nobody knows.</summary>
    public static void Reset()
    {
        _client?.Disconnect();
        (_client, _isOfflineMode) = (null, false);
    }

    private static RoomClient Begin()
    {
        RoomClient? made = null;
        made = new RoomClient(Clock.Wall, () => MainThread.Post(made!.Dispatch));
        NetworkViews.Follow(made);
        return made;
    }

    private static void Write()
    {
        if (_client == null)
            return;
        _client.IsLoading = Scenes.IsChanging || IsPreparing;
        Pace.IsShared = _keepsPaceOfWall && (_client.State != ClientState.Disconnected || _client.MayReturn);
        NetworkViews.Tick(_client);
        _client.Write();
    }
}
