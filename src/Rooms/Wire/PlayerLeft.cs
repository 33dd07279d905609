using MessagePack;

namespace Orvel.Rooms;

/// <summary>Somebody has gone; when a kept seat ends, the others hear it a second time.</summary>
/// <param name="Master">Who is the master client from now on.</param>
[MessagePackObject]
public sealed record PlayerLeft([property: Key(0)] int Actor, [property: Key(1)] bool KeepsSeat, [property: Key(2)] int Master) : RoomMessage;
