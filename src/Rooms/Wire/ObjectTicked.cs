using MessagePack;

namespace Orvel.Rooms;

/// <summary>What the owner of an object writes thirty times a second and the other copies read.</summary>
/// <param name="SentAt">In the time of the hall.</param>
[MessagePackObject]
public sealed record ObjectTicked([property: Key(0)] int Id, [property: Key(1)] int SentAt, [property: Key(2), MessagePackFormatter(typeof(TypedValuesFormatter))] object[] Values) : RoomMessage;
