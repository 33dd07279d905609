using MessagePack;

namespace Orvel.Rooms;

/// <summary>The settings of a room that change while it is used. Only the master client opens and closes it.</summary>
[MessagePackObject]
public sealed record RoomChanged([property: Key(0)] bool IsOpen, [property: Key(1)] int PlayerTtl) : RoomMessage;
