namespace Orvel.Game;

/// <summary>How a wait for other players can end.</summary>
public enum PeerWaitEnd
{
    Done,
    OthersGone,
    RoomLost,
    TimeOver,
}
