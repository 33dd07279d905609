using MessagePack;

namespace Orvel.Rooms;

/// <summary>The answer to a <see cref="Beat"/>.</summary>
[MessagePackObject]
public sealed record HallTime([property: Key(0)] long SentAt, [property: Key(1)] int Milliseconds) : RoomMessage;
