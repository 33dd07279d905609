/*
 * Bridges callbacks of the rooms to tasks: a method ending in Async hands out the pending task of
 * one NextValue, and the callback of the same event completes it. A wait sees only what is told
 * after it began, so it must be taken before the request whose outcome it awaits. Callers that
 * wait for the same event at the same time share one task. On creation the receiver hands itself
 * to RoomNetwork.
 */
using Orvel.Engine;
using Orvel.Game;

namespace RoomTasker;

/// <summary>Turns what the rooms tell into waits that end.</summary>
public sealed class RoomTaskerCallbackReceiver : Component, IRoomCallbacks
{
    /// <summary>
    /// The true given to these carries no meaning, it only ends the wait. NextValue drops its task
    /// before completing it, so a wait begun afterwards gets a fresh one.
    /// </summary>
    private readonly NextValue<bool> _onConnectedToMaster = new(), _onConnected = new(), _onCreatedRoom = new(), _onJoinedRoom = new();
    private readonly NextValue<DisconnectCause> _onDisConnected = new();
    private readonly NextValue<(short ReturnCode, string Message)> _onCreateRoomFailed = new(), _onJoinRoomFailed = new();

    public Task OnConnectedToMasterAsync() => _onConnectedToMaster.Wait();

    public Task OnConnectedAsync() => _onConnected.Wait();

    public Task<DisconnectCause> OnDisconnectedAsync() => _onDisConnected.Wait();

    public Task OnCreatedRoomAsync() => _onCreatedRoom.Wait();

    public Task OnJoinedRoomAsync() => _onJoinedRoom.Wait();

    public Task<(short ReturnCode, string Message)> OnCreateRoomFailedAsync() => _onCreateRoomFailed.Wait();

    public Task<(short ReturnCode, string Message)> OnJoinRoomFailedAsync() => _onJoinRoomFailed.Wait();

    protected override void OnCreated() => RoomNetwork.Tell(this);

    void IRoomCallbacks.OnConnectedToMaster() => _onConnectedToMaster.Set(true);

    void IRoomCallbacks.OnConnected() => _onConnected.Set(true);

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause) => _onDisConnected.Set(cause);

    void IRoomCallbacks.OnCreatedRoom() => _onCreatedRoom.Set(true);

    void IRoomCallbacks.OnJoinedRoom() => _onJoinedRoom.Set(true);

    void IRoomCallbacks.OnCreateRoomFailed(short returnCode, string message) => _onCreateRoomFailed.Set((returnCode, message));

    void IRoomCallbacks.OnJoinRoomFailed(short returnCode, string message) => _onJoinRoomFailed.Set((returnCode, message));
}
