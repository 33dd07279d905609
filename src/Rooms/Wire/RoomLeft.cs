using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client is out of its room, by its own wish or that of the master client.</summary>
[MessagePackObject]
public sealed record RoomLeft() : RoomMessage;
