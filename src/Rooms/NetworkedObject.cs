using MessagePack;

namespace Orvel.Rooms;

/// <summary>An object of which every member of the room has a copy.</summary>
/// <param name="Owner">The actor number of the player with whom it ends; 0 where it belongs to the room.</param>
[MessagePackObject]
public sealed record NetworkedObject([property: Key(0)] int Id, [property: Key(1)] int Owner, [property: Key(2)] string Template);
