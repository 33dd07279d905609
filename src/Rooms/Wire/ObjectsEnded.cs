using MessagePack;

namespace Orvel.Rooms;

/// <summary>Objects are gone: one of their own, or any if the master client ends them.</summary>
[MessagePackObject]
public sealed record ObjectsEnded([property: Key(0)] int[] Ids) : RoomMessage;
