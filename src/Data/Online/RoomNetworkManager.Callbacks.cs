/*
 * Gives screens one method for each room event and keeps their subscriptions in one list, so that
 * a single call ends them together. OnCreated fills the RoomCallback with fresh subjects, which
 * must happen before the first StartSubscribe call, and the client's events then flow through
 * these subjects to the actions. The two subscriptions to the outcome of a join also lower
 * IsWaitJoin, which JoinRoom has raised.
 */
using Orvel.Rooms;
using R3;

namespace Orvel.Game;

/// <summary>What screens subscribe to.</summary>
public sealed partial class RoomNetworkManager
{
    /// <summary>
    /// Owns what Subscribe adds; subscriptions made directly on OnMasterClientSwitched are not in
    /// it.
    /// </summary>
    private readonly List<IDisposable> disposeCallbackList = [];
    private readonly RoomCallback punCallback = null!;

    /// <summary>The caller ends its subscription itself.</summary>
    public Observable<RoomPlayer> OnMasterClientSwitched => punCallback.OnMasterClientSwitchedSubject!;

    public void StartSubscribeConnectedToMaster(Action? action) => Subscribe(punCallback.OnConnectedToMasterSubject, _ => action?.Invoke());

    public void StartSubscribeDisconnected(Action<DisconnectCause>? action) => Subscribe(punCallback.OnDisconnectedSubject, action);

    public void StartSubscribeCreateRoom(Action? action) => Subscribe(punCallback.OnCreateRoomSubject, _ => action?.Invoke());

    public void StartSubscribeCreateRoomFailed(Action<string>? action) => Subscribe(punCallback.OnCreateRoomFailedSubject, action);

    public void StartSubscribeJoinedRoom(Action? action) => Subscribe(punCallback.OnJoinedRoomSubject, _ =>
    {
        // Lowered before the action runs, so an action that asks sees the join as answered. This
        // happens inside the subscription, hence even a null action has an effect here.
        IsWaitJoin = false;
        action?.Invoke();
    });

    public void StartSubscribeJoinRoomFailed(Action<(short ReturnCode, string Message)>? action) => Subscribe(punCallback.OnJoinRoomFailedSubject, failure =>
    {
        // Comes first so that the action can call JoinRoom again: the flag which that raises is
        // then not wiped out afterwards.
        IsWaitJoin = false;
        action?.Invoke(failure);
    });

    public void StartSubscribeLeftRoom(Action? action) => Subscribe(punCallback.OnLeftRoomSubject, _ => action?.Invoke());

    public void StartSubscribePlayerEnteredRoom(Action<RoomPlayer>? action) => Subscribe(punCallback.OnPlayerEnteredRoomSubject, action);

    public void StartSubscribePlayerLeftRoom(Action<RoomPlayer>? action) => Subscribe(punCallback.OnPlayerLeftRoomSubject, action);

    public void StartSubscribeRoomPropertiesUpdate(Action<PropertyTable>? action) => Subscribe(punCallback.OnRoomPropertiesUpdateSubject, action);

    public void StartSubscribePlayerPropertiesUpdate(Action<RoomPlayer, PropertyTable>? action) =>
        Subscribe(punCallback.OnPlayerPropertiesUpdateSubject, update => action?.Invoke(update.Player, update.Changes));

    /// <summary>Ends all that has been subscribed to here.</summary>
    public void DisposeAllCallBack()
    {
        foreach (var subscription in disposeCallbackList)
            subscription.Dispose();
        // Emptied so that the next screen starts with a list of its own and nothing is disposed
        // twice.
        disposeCallbackList.Clear();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // An object that is not the one Instance makes no subjects.
        if (Instance == this)
            InitRoomCallBack();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        DisposeAllCallBack();
    }

    /// <summary>
    /// Replaces the subjects outright. Whoever subscribed to an earlier one would hear nothing
    /// more, so this belongs at the start only.
    /// </summary>
    private void InitRoomCallBack()
    {
        punCallback.OnConnectedToMasterSubject = new();
        punCallback.OnDisconnectedSubject = new();
        punCallback.OnCreateRoomSubject = new();
        punCallback.OnCreateRoomFailedSubject = new();
        punCallback.OnJoinedRoomSubject = new();
        punCallback.OnJoinRoomFailedSubject = new();
        punCallback.OnLeftRoomSubject = new();
        punCallback.OnPlayerEnteredRoomSubject = new();
        punCallback.OnPlayerLeftRoomSubject = new();
        punCallback.OnRoomPropertiesUpdateSubject = new();
        punCallback.OnPlayerPropertiesUpdateSubject = new();
        punCallback.OnMasterClientSwitchedSubject = new();
    }

    /// <summary>
    /// Subscribing twice with the same action makes it run twice for one event, as nothing is
    /// compared or replaced. The stream must exist already.
    /// </summary>
    private void Subscribe<T>(Subject<T>? stream, Action<T>? action) => disposeCallbackList.Add(stream!.Subscribe(x => action?.Invoke(x)));
}
