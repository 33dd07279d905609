/*
 * Receives the callbacks of the room client and passes each on to a subject of its own. OnCreated
 * registers the component with RoomNetwork, which removes it again when its EndToken fires. The
 * subjects are null at first and are put in by RoomNetworkManager.InitRoomCallBack; until then an
 * event is dropped without a sound. OnConnected and OnRoomListUpdate are not taken up here, so the
 * empty bodies of the interface serve for them.
 */
using Orvel.Engine;
using Orvel.Rooms;
using R3;

namespace Orvel.Game;

/// <summary>Turns what the connection and the room tell into streams.</summary>
public sealed class RoomCallback : Component, IRoomCallbacks
{
    /// <summary>
    /// Fires once for a connection, not again on coming back from a room.
    /// </summary>
    public Subject<Unit>? OnConnectedToMasterSubject { get; internal set; }

    public Subject<DisconnectCause>? OnDisconnectedSubject { get; internal set; }

    public Subject<Unit>? OnCreateRoomSubject { get; internal set; }

    /// <summary>
    /// Carries the message alone; the return code is left out, unlike in OnJoinRoomFailedSubject.
    /// </summary>
    public Subject<string>? OnCreateRoomFailedSubject { get; internal set; }

    public Subject<Unit>? OnJoinedRoomSubject { get; internal set; }

    public Subject<(short ReturnCode, string Message)>? OnJoinRoomFailedSubject { get; internal set; }

    public Subject<Unit>? OnLeftRoomSubject { get; internal set; }

    public Subject<RoomPlayer>? OnPlayerEnteredRoomSubject { get; internal set; }

    /// <summary>
    /// Can fire twice for one player: when he is lost, and again when his kept seat is given up.
    /// </summary>
    public Subject<RoomPlayer>? OnPlayerLeftRoomSubject { get; internal set; }

    /// <summary>
    /// Carries the changed entries, not the whole table; the room's own table has already taken
    /// them in.
    /// </summary>
    public Subject<PropertyTable>? OnRoomPropertiesUpdateSubject { get; internal set; }

    public Subject<(RoomPlayer Player, PropertyTable Changes)>? OnPlayerPropertiesUpdateSubject { get; internal set; }

    public Subject<RoomPlayer>? OnMasterClientSwitchedSubject { get; internal set; }

    /// <summary>
    /// Registers for the component's whole life. While it is inactive, the default IsListening is
    /// false and events pass it by.
    /// </summary>
    protected override void OnCreated() => RoomNetwork.Tell(this);

    void IRoomCallbacks.OnConnectedToMaster() => OnConnectedToMasterSubject?.OnNext(Unit.Default);

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause) => OnDisconnectedSubject?.OnNext(cause);

    void IRoomCallbacks.OnCreatedRoom() => OnCreateRoomSubject?.OnNext(Unit.Default);

    void IRoomCallbacks.OnCreateRoomFailed(short returnCode, string message) => OnCreateRoomFailedSubject?.OnNext(message);

    void IRoomCallbacks.OnJoinedRoom() => OnJoinedRoomSubject?.OnNext(Unit.Default);

    void IRoomCallbacks.OnJoinRoomFailed(short returnCode, string message) => OnJoinRoomFailedSubject?.OnNext((returnCode, message));

    void IRoomCallbacks.OnLeftRoom() => OnLeftRoomSubject?.OnNext(Unit.Default);

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => OnPlayerEnteredRoomSubject?.OnNext(player);

    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player) => OnPlayerLeftRoomSubject?.OnNext(player);

    void IRoomCallbacks.OnRoomPropertiesUpdate(PropertyTable changes) => OnRoomPropertiesUpdateSubject?.OnNext(changes);

    void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes) => OnPlayerPropertiesUpdateSubject?.OnNext((player, changes));

    void IRoomCallbacks.OnMasterClientSwitched(RoomPlayer master) => OnMasterClientSwitchedSubject?.OnNext(master);
}
