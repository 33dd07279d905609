using MessagePack;

namespace Orvel.Rooms;

/// <summary>Somebody has written properties; everybody hears it, the writer included.</summary>
/// <param name="Writer">Filled in by the hall.</param>
/// <param name="Actor">Whose properties; 0 for those of the room.</param>
[MessagePackObject]
public sealed record PropertiesChanged([property: Key(0)] int Writer, [property: Key(1)] int Actor, [property: Key(2)] PropertyTable Changes) : RoomMessage;
