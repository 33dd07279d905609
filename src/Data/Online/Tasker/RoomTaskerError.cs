namespace RoomTasker;

/// <summary>A request to the rooms has failed.</summary>
public class RoomTaskerError : Exception
{
    public RoomTaskerError()
    {
    }

    public RoomTaskerError(string message) : base(message)
    {
    }
}
