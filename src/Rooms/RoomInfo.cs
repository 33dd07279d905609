using MessagePack;

namespace Orvel.Rooms;

/// <summary>A room in the lobby's list.</summary>
[MessagePackObject]
public sealed record RoomInfo(
    [property: Key(0)] string Name,
    [property: Key(1)] int PlayerCount,
    [property: Key(2)] int MaxPlayers,
    [property: Key(3)] bool IsOpen,
    [property: Key(4)] PropertyTable CustomProperties);
