namespace Orvel.Rooms;

/// <summary>A client on the line, as the hall knows it.</summary>
/// <param name="key">Stays the same when the client comes back on another line.</param>
/// <param name="tell">Must not wait: it is called while the hall is busy.</param>
/// <param name="hangUp">Ends the line from this side.</param>
/// <param name="player">Whose client it is, where a server knows that.</param>
public sealed class Guest(string key, Action<RoomMessage> tell, Action hangUp, PlayerIdentity? player = null)
{
    internal PlayerIdentity? Player { get; } = player;

    internal string Key { get; } = key;

    internal Heartbeat Heart { get; } = new();

    internal Seat? Seat { get; set; }

    internal bool IsInLobby { get; set; }

    internal void Tell(RoomMessage message) => tell(message);

    internal void HangUp() => hangUp();
}
