using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client asks for a new master client; the hall tells everybody.</summary>
[MessagePackObject]
public sealed record MasterChanged([property: Key(0)] int Actor) : RoomMessage;
