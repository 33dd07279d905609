using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>
/// The way of co-op play to its rooms. Properties written through it in a frame go out together at the frame's end, and a screen drops
/// all that the one before it has subscribed to with one call.
/// </summary>
public sealed partial class RoomNetworkManager : PersistentSingleton<RoomNetworkManager>
{
    private readonly PropertyTable stackRoomCustomProperties = [];
    private readonly PropertyTable stackPlayerCustomProperties = [];

    private static RoomClient Client => RoomNetwork.Client;

    /// <summary>A join has been sent and not been answered.</summary>
    public bool IsWaitJoin { get; private set; }

    public bool IsConnectedAndReady => Client.IsConnectedAndReady;

    public bool IsConnected => Client.IsConnected;

    public bool InRoom => Client.InRoom;

    public bool IsConnectedAndInRoom => IsConnected && InRoom;

    public bool IsMasterClient => Client.IsMasterClient;

    public Room? CurrentRoom => Client.CurrentRoom;

    /// <summary>In the order of their actor numbers; none outside a room.</summary>
    public IReadOnlyList<RoomPlayer> PlayerList => CurrentRoom?.Players ?? [];

    /// <summary>Somebody in the room is ready and waits.</summary>
    public bool IsWaitingRoomAllPlayer => PlayerList.Any(PlayerPropertiesExtends.IsWaiting);

    public RoomPlayer? GetLocalPlayer() => IsConnectedAndReady ? Client.LocalPlayer : null;

    public RoomPlayer? GetPlayerFromActorNumber(int actorNumber) => CurrentRoom?.GetPlayer(actorNumber);

    public List<int> GetAllPlayerActorNumber() => [.. PlayerList.Select(static x => x.ActorNumber)];

    public bool IsMe(RoomPlayer player) => GetLocalPlayer() is { } self && self == player;

    public SceneObject? GetHostNetworkView(int viewId) => NetworkViews.Find(viewId)?.Object;

    public PropertyTable? GetCurrentRoomCustomProperties() => CurrentRoom?.CustomProperties;

    public PropertyTable? GetLocalPlayerCustomProperties() => InRoom ? Client.LocalPlayer.CustomProperties : null;

    public PropertyTable? GetPlayerCustomProperties(int actorNumber) => GetPlayerFromActorNumber(actorNumber)?.CustomProperties;

    /// <summary>Goes out at once.</summary>
    public void SetPlayerCustomProperties(int actorNumber, PropertyTable changes) => GetPlayerFromActorNumber(actorNumber)?.SetCustomProperties(changes);

    public void SetCurrentRoomCustomProperties(string key, object value) => Stage(stackRoomCustomProperties, key, value);

    public void SetLocalPlayerCustomProperties(string key, object value) => Stage(stackPlayerCustomProperties, key, value);

    /// <summary>Sends what has been written in this frame; the screen or battle of the moment calls it when everything has moved.</summary>
    public void CycleSendCustomProperties()
    {
        if (stackRoomCustomProperties.Count > 0)
            CurrentRoom?.SetCustomProperties(stackRoomCustomProperties);
        if (stackPlayerCustomProperties.Count > 0 && InRoom)
            Client.LocalPlayer.SetCustomProperties(stackPlayerCustomProperties);
        stackRoomCustomProperties.Clear();
        stackPlayerCustomProperties.Clear();
    }

    public bool Connect() => RoomNetwork.ConnectUsingSettings(new ConnectionSettings());

    public void Disconnect()
    {
        IsWaitJoin = false;
        Client.Disconnect();
    }

    public bool CreateRoom(string roomId, RoomOptions options) => Client.CreateRoom(roomId, options);

    public bool JoinOrCreateRoom(string roomId, RoomOptions options) => Client.JoinOrCreateRoom(roomId, options);

    public bool JoinRoom(string roomId)
    {
        var isSent = Client.JoinRoom(roomId);
        IsWaitJoin |= isSent;
        return isSent;
    }

    public bool LeaveRoom() => Client.LeaveRoom();

    /// <summary>Only the master client opens and closes the room.</summary>
    public void SetCurrentRoomIsOpen(bool isOpen)
    {
        if (IsMasterClient)
            CurrentRoom!.IsOpen = isOpen;
    }

    /// <summary>Sends a player out of the room.</summary>
    public bool CloseConnection(RoomPlayer player) => Client.CloseConnection(player);

    public void SetLocalPlayerNickName(string name) => Client.LocalPlayer.NickName = name;

    /// <summary>Makes an object that belongs to the room; none outside a room.</summary>
    public SceneObject? GetInstanceNetworkViewObject(string templateName) => NetworkViews.Instantiate(templateName, isRooms: true);

    private void Stage(PropertyTable table, string key, object value)
    {
        if (InRoom)
            table[key] = value;
    }
}
