using System.Reflection;
using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>
/// Makes an object known to all members of the room, so that its components can call each other's methods and read what the owner
/// writes. Objects of a scene have a number of their own; those made for everybody get one.
/// </summary>
public sealed class NetworkView : Component
{
    private int _viewId;

    /// <summary>The same on every client. Scenes use 1 to 999.</summary>
    public int ViewId
    {
        get => _viewId;
        internal set => _viewId = value;
    }

    /// <summary>0 for what belongs to the room.</summary>
    public int OwnerActorNumber { get; internal set; }

    public RoomPlayer? Owner => RoomNetwork.Client.CurrentRoom?.GetPlayer(OwnerActorNumber);

    /// <summary>Belongs to this player, or to the room while this player is its master client.</summary>
    public bool IsMine => OwnerActorNumber == 0 ? RoomNetwork.Client.IsMasterClient : OwnerActorNumber == RoomNetwork.Client.LocalPlayer.ActorNumber;

    /// <summary>Calls a method marked with <see cref="RemoteCallAttribute"/> on the copies of all members.</summary>
    /// <param name="reachesSelf">Also here, when its turn comes among all that happens in the room.</param>
    public void Call(string method, bool reachesSelf, params object[] arguments) => RoomNetwork.Client.Call(ViewId, method, reachesSelf, arguments);

    internal void Receive(ObjectCalled call)
    {
        foreach (var component in Object.Components)
            if (Find(component.GetType(), call) is { } method)
            {
                method.Invoke(component, call.Arguments);
                return;
            }
        Log.Warning($"'{Object.Path}' has no remote call {call.Method} for these arguments.");
    }

    protected override void OnCreated() => NetworkViews.Add(this);

    protected override void OnDestroyed() => NetworkViews.Remove(this);

    private static MethodInfo? Find(Type type, ObjectCalled call)
    {
        var method = type.GetMethod(call.Method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [.. call.Arguments.Select(static x => x.GetType())]);
        return method?.GetCustomAttribute<RemoteCallAttribute>() == null ? null : method;
    }
}
