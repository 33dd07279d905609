using Orvel.Rooms;

namespace Orvel.Game;

public sealed partial class RoomClient
{
    private IRoomServer? _server;
    private string _lastRoom = "";
    private int _request;
    private bool _isReturning;

    public bool Connect(IRoomServer server)
    {
        if (State != ClientState.Disconnected)
            return false;
        (_server, _isReturning) = (server, false);
        Open();
        return true;
    }

    /// <summary>Connects again and takes one's seat in the last room, if it is still kept.</summary>
    public bool ReconnectAndRejoin()
    {
        if (State != ClientState.Disconnected || _server == null || _lastRoom == "")
            return false;
        _isReturning = true;
        Open();
        return true;
    }

    public void Disconnect()
    {
        MayReturn = false;
        if (State is ClientState.Disconnected or ClientState.Disconnecting)
            return;
        _wasInRoom = InRoom;
        State = ClientState.Disconnecting;
        _inbox.End(DisconnectCause.Asked); // before the closed line tells that it is lost
        _line!.Close();
    }

    public bool CreateRoom(string name, RoomOptions options) => Enter(RoomEntry.Create, name, options);

    public bool JoinRoom(string name) => Enter(RoomEntry.Join, name, new RoomOptions());

    public bool JoinOrCreateRoom(string name, RoomOptions options) => Enter(RoomEntry.JoinOrCreate, name, options);

    /// <summary>Leaves the room; the seat is kept as long as the room keeps seats.</summary>
    public bool LeaveRoom()
    {
        if (!InRoom)
            return false;
        Send(new LeaveRoom());
        Await(ClientState.Leaving);
        return true;
    }

    /// <summary>Asks to hear of the rooms that there are.</summary>
    public bool JoinLobby()
    {
        if (State != ClientState.ConnectedToMaster)
            return false;
        State = ClientState.InLobby;
        _line!.Send(new LobbyEntered(IsInside: true));
        return true;
    }

    /// <summary>Anybody may ask for the role, for himself or another.</summary>
    public bool SetMasterClient(RoomPlayer player)
    {
        Send(new MasterChanged(player.ActorNumber));
        return InRoom;
    }

    /// <summary>Sends a player out of the room, as only the master client can.</summary>
    public bool CloseConnection(RoomPlayer player)
    {
        if (!IsMasterClient || player.IsLocal)
            return false;
        Send(new RemovePlayer(player.ActorNumber));
        return true;
    }

    private void Open()
    {
        _inbox = new RoomInbox(_server!.Time, wake);
        Await(ClientState.Connecting);
        _line = _server.Open(_key, _inbox);
        Beat();
    }

    private bool Enter(RoomEntry entry, string name, RoomOptions options)
    {
        if (State is not (ClientState.ConnectedToMaster or ClientState.InLobby) || name == "")
            return false;
        _entry = entry;
        _line!.Send(new EnterRoom(++_request, entry, name, options with { CustomProperties = options.CustomProperties.Copy() }, LocalPlayer.NickName, LocalPlayer.CustomProperties.Copy()));
        Await(ClientState.Joining);
        return true;
    }
}
