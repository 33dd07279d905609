using MessagePack;

namespace Orvel.Rooms;

/// <summary>The answer to an <see cref="EnterRoom"/> that has failed.</summary>
[MessagePackObject]
public sealed record RoomRefused([property: Key(0)] int Request, [property: Key(1)] bool IsCreation, [property: Key(2)] short Code, [property: Key(3)] string Reason) : RoomMessage;
