using MessagePack;

namespace Orvel.Rooms;

/// <summary>What others learn of a player in a room.</summary>
[MessagePackObject]
public sealed record PlayerState(
    [property: Key(0)] int Actor,
    [property: Key(1)] string NickName,
    [property: Key(2)] bool IsInactive,
    [property: Key(3)] PropertyTable Properties);
