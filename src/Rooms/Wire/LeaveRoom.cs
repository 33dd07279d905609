using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client goes; its seat is kept as long as that of a lost one.</summary>
[MessagePackObject]
public sealed record LeaveRoom() : RoomMessage;
