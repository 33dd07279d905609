namespace Orvel.Game;

/// <summary>How far a client has come. It takes requests only where it stands still.</summary>
public enum ClientState
{
    Disconnected,
    Connecting,
    ConnectedToMaster,
    InLobby,
    Joining,
    Joined,
    Leaving,
    Disconnecting,
}
