namespace RoomTasker;

/// <summary>The client is not in a state to ask for a room.</summary>
public sealed class InvalidRoomError(string message) : RoomTaskerError(message);
