using MessagePack;

namespace Orvel.Rooms;

/// <summary>A player has another name.</summary>
/// <param name="Actor">Filled in by the hall.</param>
[MessagePackObject]
public sealed record PlayerRenamed([property: Key(0)] int Actor, [property: Key(1)] string NickName) : RoomMessage;
