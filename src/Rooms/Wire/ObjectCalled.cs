using MessagePack;

namespace Orvel.Rooms;

/// <summary>A method is called on every copy of an object.</summary>
/// <param name="Sender">Filled in by the hall.</param>
[MessagePackObject]
public sealed record ObjectCalled([property: Key(0)] int Sender, [property: Key(1)] int Id, [property: Key(2)] string Method, [property: Key(3)] bool ReachesSender,
    [property: Key(4), MessagePackFormatter(typeof(TypedValuesFormatter))] object[] Arguments) : RoomMessage;
