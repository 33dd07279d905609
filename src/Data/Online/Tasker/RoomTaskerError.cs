namespace RoomTasker;

/// <summary>A request to the rooms has failed.</summary>
public class RoomTaskerError(string message) : Exception(message);
