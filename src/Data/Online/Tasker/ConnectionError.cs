using Orvel.Game;

namespace RoomTasker;

/// <summary>No connection came about.</summary>
public sealed class ConnectionError(DisconnectCause cause) : RoomTaskerError
{
    public DisconnectCause DisconnectCause => cause;
}
