using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client has made an object of which everybody gets a copy.</summary>
[MessagePackObject]
public sealed record ObjectMade([property: Key(0)] NetworkedObject Object) : RoomMessage;
