using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client wants to hear of the rooms, or no longer.</summary>
[MessagePackObject]
public sealed record LobbyEntered([property: Key(0)] bool IsInside) : RoomMessage;
