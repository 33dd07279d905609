using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client wants to enter a room.</summary>
/// <param name="Request">Comes back with the answer.</param>
/// <param name="Properties">What the player has already written about itself.</param>
[MessagePackObject]
public sealed record EnterRoom(
    [property: Key(0)] int Request,
    [property: Key(1)] RoomEntry Entry,
    [property: Key(2)] string Name,
    [property: Key(3)] RoomOptions Options,
    [property: Key(4)] string NickName,
    [property: Key(5)] PropertyTable Properties) : RoomMessage;
