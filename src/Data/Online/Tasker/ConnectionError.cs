/*
 * Carries why a wait for the rooms failed; the cause is None when connecting was refused at once.
 */
using Orvel.Game;

namespace RoomTasker;

/// <summary>No connection came about.</summary>
public sealed class ConnectionError(DisconnectCause cause) : RoomTaskerError($"There is no line to the rooms: {cause}.")
{
    public DisconnectCause DisconnectCause => cause;
}
