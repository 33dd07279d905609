namespace RoomTasker;

/// <summary>The room could not be entered.</summary>
public sealed class JoinRoomError(short statusCode, string errorMessage) : RoomTaskerError(errorMessage)
{
    public short StatusCode => statusCode;

    public string ErrorMessage => Message;
}
