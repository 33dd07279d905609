using MessagePack;

namespace Orvel.Rooms;

/// <summary>The master client sends somebody away.</summary>
[MessagePackObject]
public sealed record RemovePlayer([property: Key(0)] int Actor) : RoomMessage;
