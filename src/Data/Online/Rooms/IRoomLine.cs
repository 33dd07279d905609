using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>A client's end of a line to the rooms.</summary>
public interface IRoomLine
{
    /// <summary>Never waits. Messages arrive in their order, or the line breaks.</summary>
    void Send(RoomMessage message);

    /// <summary>Ends the line when what was sent has gone out.</summary>
    void Close();
}
