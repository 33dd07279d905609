using MessagePack;

namespace Orvel.Rooms;

/// <summary>The answer to an <see cref="EnterRoom"/>: all that the members know already.</summary>
/// <param name="Options">As they are now; their properties too.</param>
[MessagePackObject]
public sealed record RoomEntered(
    [property: Key(0)] int Request,
    [property: Key(1)] bool IsNew,
    [property: Key(2)] int Actor,
    [property: Key(3)] int Master,
    [property: Key(4)] string Name,
    [property: Key(5)] RoomOptions Options,
    [property: Key(6)] PlayerState[] Players,
    [property: Key(7)] NetworkedObject[] Objects) : RoomMessage;
