using MessagePack;

namespace Orvel.Rooms;

/// <summary>Somebody has come, or come back to his seat.</summary>
[MessagePackObject]
public sealed record PlayerEntered([property: Key(0)] PlayerState Player) : RoomMessage;
