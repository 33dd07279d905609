namespace RoomTasker;

/// <summary>The room could not be made.</summary>
public sealed class CreateRoomError(short statusCode, string errorMessage) : RoomTaskerError(errorMessage)
{
    public short StatusCode => statusCode;

    public string ErrorMessage => Message;
}
