using MessagePack;

namespace Orvel.Rooms;

/// <summary>A client says that its game goes on. The hall answers with its time.</summary>
/// <param name="IsLoading">The next beats may come late.</param>
/// <param name="SentAt">By the clock of the client, which gets it back.</param>
[MessagePackObject]
public sealed record Beat([property: Key(0)] bool IsLoading, [property: Key(1)] long SentAt) : RoomMessage;
