using MessagePack;

namespace Orvel.Rooms;

/// <summary>All rooms that the lobby shows, whenever one has changed.</summary>
[MessagePackObject]
public sealed record RoomsListed([property: Key(0)] RoomInfo[] Rooms) : RoomMessage;
