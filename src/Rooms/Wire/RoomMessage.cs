using MessagePack;

namespace Orvel.Rooms;

/// <summary>
/// What clients and the hall say to each other. Where the same message goes both ways, the hall passes on to the members of the
/// room what one of them has said.
/// </summary>
[Union(0, typeof(Beat))]
[Union(1, typeof(HallTime))]
[Union(2, typeof(LobbyEntered))]
[Union(3, typeof(RoomsListed))]
[Union(4, typeof(EnterRoom))]
[Union(5, typeof(RoomEntered))]
[Union(6, typeof(RoomRefused))]
[Union(7, typeof(LeaveRoom))]
[Union(8, typeof(RoomLeft))]
[Union(9, typeof(PlayerEntered))]
[Union(10, typeof(PlayerLeft))]
[Union(11, typeof(MasterChanged))]
[Union(12, typeof(RemovePlayer))]
[Union(13, typeof(PropertiesChanged))]
[Union(14, typeof(PlayerRenamed))]
[Union(15, typeof(RoomChanged))]
[Union(16, typeof(ObjectMade))]
[Union(17, typeof(ObjectsEnded))]
[Union(18, typeof(ObjectCalled))]
[Union(19, typeof(ObjectTicked))]
public abstract record RoomMessage;
