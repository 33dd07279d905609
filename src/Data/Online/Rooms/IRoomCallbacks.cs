using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>What a client tells of its connection and its room. Take what you need; nothing comes inside a request.</summary>
public interface IRoomCallbacks
{
    /// <summary>Who does not listen misses what happens meanwhile; components listen while they are active.</summary>
    bool IsListening => this is not Component component || component.IsActive;

    void OnConnected()
    {
    }

    /// <summary>Rooms can be entered. Comes once a connection, not again after a room.</summary>
    void OnConnectedToMaster()
    {
    }

    void OnDisconnected(DisconnectCause cause)
    {
    }

    void OnRoomListUpdate(IReadOnlyList<RoomInfo> rooms)
    {
    }

    void OnCreatedRoom()
    {
    }

    void OnCreateRoomFailed(short returnCode, string message)
    {
    }

    void OnJoinedRoom()
    {
    }

    void OnJoinRoomFailed(short returnCode, string message)
    {
    }

    /// <summary>This client is out of its room, whatever the reason.</summary>
    void OnLeftRoom()
    {
    }

    /// <summary>Also for a player who comes back, even if nobody has missed him.</summary>
    void OnPlayerEnteredRoom(RoomPlayer player)
    {
    }

    /// <summary>Comes a second time when the seat of a lost player is given up.</summary>
    void OnPlayerLeftRoom(RoomPlayer player)
    {
    }

    void OnRoomPropertiesUpdate(PropertyTable changes)
    {
    }

    void OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes)
    {
    }

    void OnMasterClientSwitched(RoomPlayer master)
    {
    }
}
