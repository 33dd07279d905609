/*
 * Takes the hall's messages one at a time, brings state, room and players up to date and then
 * tells the receivers. Read handles what changes the state of the connection and hands the rest to
 * ReadInRoom while the client is in a room; what that does not know goes to ReadObjects. A message
 * that does not fit the current state is not acted on by the guarded cases. End closes the account
 * when the connection is gone and decides whether a return is possible.
 */
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>What a client makes of the messages of the hall.</summary>
public sealed partial class RoomClient
{
    private void Read(RoomMessage message)
    {
        switch (message)
        {
            // The first time from the hall serves as its greeting. Greet leaves Connecting, so
            // later ones do not match here.
            case HallTime when State == ClientState.Connecting:
                Greet();
                break;
            case RoomsListed list:
                Tell(x => x.OnRoomListUpdate(list.Rooms));
                break;
            // The number ties an answer to the latest request: while _request is 5, an answer to 4
            // does not lead into a room.
            case RoomEntered entered when State == ClientState.Joining && entered.Request == _request:
                Enter(entered);
                break;
            case RoomRefused refused when State == ClientState.Joining && refused.Request == _request:
                // Set before the callbacks, so that a receiver may already send its next request.
                State = ClientState.ConnectedToMaster;
                Tell(x => Refuse(x, refused));
                break;
            // Joined counts too, because a client can be put out of a room without having asked to
            // leave.
            case RoomLeft when State is ClientState.Joined or ClientState.Leaving:
                State = ClientState.ConnectedToMaster;
                LoseRoom();
                break;
            default:
                if (InRoom)
                    ReadInRoom(message);
                break;
        }
    }

    private void ReadInRoom(RoomMessage message)
    {
        switch (message)
        {
            case PlayerEntered entered:
                var player = _room!.Seat(entered.Player);
                Tell(x => x.OnPlayerEnteredRoom(player));
                break;
            case PlayerLeft left:
                Lose(left);
                break;
            case MasterChanged change:
                // Kept beforehand, since Follow moves MasterClient on and marks only the new one.
                // It answers false for an unknown actor or the present master.
                var old = _room!.MasterClient;
                if (!_room.Follow(change.Actor))
                    break;
                old.IsMasterClient = false;
                Tell(x => x.OnMasterClientSwitched(_room.MasterClient));
                break;
            case RoomChanged change:
                _room!.Receive(change);
                break;
            case PlayerRenamed renamed:
                _room!.GetPlayer(renamed.Actor)?.Rename(renamed.NickName);
                break;
            // Actor 0 stands for the room itself and must be sorted out before the players: 0
            // changes the room's table, 3 that of player 3.
            case PropertiesChanged { Actor: 0 } change:
                // Tells the table whether the change is this client's own write coming back.
                _room!.Receive(change, change.Writer == LocalPlayer.ActorNumber);
                Tell(x => x.OnRoomPropertiesUpdate(change.Changes));
                break;
            case PropertiesChanged change when _room!.GetPlayer(change.Actor) is { } owner:
                owner.Table.Receive(change.Changes, change.Writer == LocalPlayer.ActorNumber);
                Tell(x => x.OnPlayerPropertiesUpdate(owner, change.Changes));
                break;
            default:
                ReadObjects(message);
                break;
        }
    }

    private void Greet()
    {
        State = ClientState.ConnectedToMaster;
        Tell(static x => x.OnConnected());
        Tell(static x => x.OnConnectedToMaster());
        // After a lost connection the client goes back to its last room by itself, once the
        // receivers know of the connection.
        if (_isReturning)
            Enter(RoomEntry.Return, _lastRoom, new RoomOptions());
    }

    private void Enter(RoomEntered entered)
    {
        // Must precede the new Room, which compares actor numbers to seat LocalPlayer itself and
        // not a second object for the same player.
        LocalPlayer.ActorNumber = entered.Actor;
        _room = new Room(this, entered);
        (_lastRoom, State) = (entered.Name, ClientState.Joined);
        if (entered.IsNew)
            Tell(static x => x.OnCreatedRoom());
        Tell(static x => x.OnJoinedRoom());
        // The objects already in the room follow the callbacks, so receivers know of the room
        // first.
        TakeObjects(entered.Objects);
    }

    private static void Refuse(IRoomCallbacks receiver, RoomRefused refused)
    {
        if (refused.IsCreation)
            receiver.OnCreateRoomFailed(refused.Code, refused.Reason);
        else
            receiver.OnJoinRoomFailed(refused.Code, refused.Reason);
    }

    /// <summary>First the list and the role are right, then the callbacks come; the one who goes still has the mark of his role.</summary>
    private void Lose(PlayerLeft left)
    {
        if (_room!.Remove(left) is not { } gone)
            return;
        // If master 1 goes and left.Master is 2, player 2 gets the role and the switch is told,
        // then the leaving of 1, who loses his mark only afterwards.
        if (_room.Follow(left.Master))
            Tell(x => x.OnMasterClientSwitched(_room.MasterClient));
        Tell(x => x.OnPlayerLeftRoom(gone));
        gone.IsMasterClient = gone == _room.MasterClient;
        // A player whose seat is kept may return, so his objects stay.
        if (!left.KeepsSeat)
            EndObjectsOf(gone);
    }

    private void LoseRoom()
    {
        EndObjectsHere();
        LocalPlayer.IsMasterClient = false;
        Tell(static x => x.OnLeftRoom());
    }

    private void End(DisconnectCause cause)
    {
        var wasInRoom = _wasInRoom || State is ClientState.Joined or ClientState.Leaving;
        (State, _wasInRoom) = (ClientState.Disconnected, false);
        // Only a connection that was not ended on purpose can be resumed, and only from a room or
        // during an earlier return.
        MayReturn = cause != DisconnectCause.Asked && (wasInRoom || _isReturning);
        // Receivers hear that the room is gone before they hear of the disconnection.
        if (wasInRoom)
            LoseRoom();
        Tell(x => x.OnDisconnected(cause));
    }
}
