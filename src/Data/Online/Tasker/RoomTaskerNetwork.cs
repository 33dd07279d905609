/*
 * Turns requests of the room client into tasks that end with the outcome or throw a
 * RoomTaskerError. Each method takes its waits from the receiver first, then makes the request,
 * then awaits what comes; a wait taken later could miss an outcome already told. Entry gathers the
 * possible outcomes for the three ways into a room, so that they fail alike.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;

namespace RoomTasker;

/// <summary>Requests to the rooms that can be awaited. A cancelled wait does not take its request back.</summary>
public static class RoomTaskerNetwork
{
    private static RoomTaskerCallbackReceiver Receiver => RoomTaskerCallback.Receiver;

    /// <exception cref="ConnectionError">There is no connection.</exception>
    public static async Task ConnectUsingSettingsAsync(ConnectionSettings settings, bool startInOfflineMode, CancellationToken token = default)
    {
        token.ThrowIfCancellationRequested();
        Log.Debug("[RoomTasker] Try connect master server.");
        // True in each state but Disconnected and Connecting, so a client already in a lobby or a
        // room returns here without a wait.
        if (RoomNetwork.Client.IsConnected)
            return;
        var (connected, disconnected) = (Receiver.OnConnectedToMasterAsync(), Receiver.OnDisconnectedAsync());
        if (!RoomNetwork.ConnectUsingSettings(settings, startInOfflineMode))
            throw new ConnectionError(DisconnectCause.None);
        // WhenAny returns the task that ended first, so comparing it tells success from failure. A
        // client that gets no answer for 10 seconds while connecting gives up with NoAnswer.
        if (await Task.WhenAny(connected, disconnected).WaitAsync(token) == disconnected)
            throw new ConnectionError(await disconnected);
        Log.Debug("[RoomTasker] Success connect!");
    }

    /// <exception cref="RoomTaskerError">There is no room.</exception>
    public static async Task CreateRoomAsync(string roomName, RoomOptions options, CancellationToken token = default)
    {
        var entry = new Entry();
        // False when the client is neither ConnectedToMaster nor InLobby, or the name is empty;
        // nothing has been sent then, so no outcome would ever end the entry.
        if (!RoomNetwork.Client.CreateRoom(roomName, options))
            throw new InvalidRoomError("It is not ready to create a room.");
        await entry.End(token);
    }

    /// <exception cref="RoomTaskerError">There is no such room, or no place in it.</exception>
    public static async Task JoinRoomAsync(string roomName, CancellationToken token = default)
    {
        var entry = new Entry();
        if (!RoomNetwork.Client.JoinRoom(roomName))
            throw new InvalidRoomError("It is not ready to join a room.");
        await entry.End(token);
    }

    /// <returns>Whether the room is new.</returns>
    /// <exception cref="RoomTaskerError">There is no room.</exception>
    public static async Task<bool> JoinOrCreateRoomAsync(string roomName, RoomOptions options, CancellationToken token = default)
    {
        Log.Debug("[RoomTasker] Try join or create room.");
        var (entry, created) = (new Entry(), Receiver.OnCreatedRoomAsync());
        if (!RoomNetwork.Client.JoinOrCreateRoom(roomName, options))
            throw new InvalidRoomError("It is not ready to join a room.");
        await entry.End(token);
        Log.Debug("[RoomTasker] Success Join or Create Room!");
        // Read without waiting: it is true only if OnCreatedRoom has been told by now, so that
        // callback must not come later than OnJoinedRoom.
        return created.IsCompleted;
    }

    public static async Task DisconnectAsync()
    {
        Log.Debug("[RoomTasker] Try disconnect server.");
        if (RoomNetwork.Client.State == ClientState.Disconnected)
            return;
        // If the client is already disconnecting, the call below closes nothing again, and this
        // wait ends with the disconnect under way.
        var disconnected = Receiver.OnDisconnectedAsync();
        RoomNetwork.Client.Disconnect();
        await disconnected;
    }

    /// <summary>The outcomes of a way into a room, watched from before the request.</summary>
    private sealed class Entry
    {
        private readonly Task _joined = Receiver.OnJoinedRoomAsync();
        private readonly Task<(short ReturnCode, string Message)> _notCreated = Receiver.OnCreateRoomFailedAsync(), _notJoined = Receiver.OnJoinRoomFailedAsync();
        private readonly Task<DisconnectCause> _disconnected = Receiver.OnDisconnectedAsync();

        public async Task End(CancellationToken token)
        {
            // A lost line is watched too, as neither a join nor a refusal need follow it. If
            // _joined is first, no branch below applies and the method simply returns. Reading
            // Result there does not block, since that task has ended.
            var first = await Task.WhenAny(_joined, _notCreated, _notJoined, _disconnected).WaitAsync(token);
            if (first == _notCreated)
                throw new CreateRoomError(_notCreated.Result.ReturnCode, _notCreated.Result.Message);
            if (first == _notJoined)
                throw new JoinRoomError(_notJoined.Result.ReturnCode, _notJoined.Result.Message);
            if (first == _disconnected)
                throw new ConnectionError(_disconnected.Result);
        }
    }
}
