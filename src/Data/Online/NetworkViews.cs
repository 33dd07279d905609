using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>The objects here that other players know too.</summary>
public static class NetworkViews
{
    private const string Folder = "Online/";

    private static readonly OrderedDictionary<int, NetworkView> Known = [];

    /// <summary>In the order in which they came.</summary>
    public static IReadOnlyCollection<NetworkView> All => Known.Values;

    public static NetworkView? Find(int viewId) => Known.GetValueOrDefault(viewId);

    /// <summary>Makes an object for everybody in the room from a prefab in the folder of such objects.</summary>
    /// <param name="isRooms">It outlives its maker and all scenes; others end with the scene in which they are made.</param>
    public static SceneObject? Instantiate(string template, bool isRooms = false) =>
        RoomNetwork.Client.MakeObject(template, isRooms) is { } made ? Make(made, staysAcrossScenes: isRooms) : null;

    /// <summary>Ends an object for everybody.</summary>
    public static void Destroy(NetworkView view) => RoomNetwork.Client.EndObject(view.ViewId);

    internal static void Follow(RoomClient client)
    {
        client.ObjectArrived += made => Make(made, staysAcrossScenes: made.Owner != client.LocalPlayer.ActorNumber);
        client.ObjectGone += static gone => Find(gone.Id)?.Object.Destroy();
        client.ObjectReached += static call => Find(call.Id)?.Receive(call);
        client.ObjectRead += static tick => Read(tick);
    }

    internal static void Add(NetworkView view)
    {
        if (view.ViewId > 0)
            Known[view.ViewId] = view;
    }

    internal static void Remove(NetworkView view)
    {
        if (Known.GetValueOrDefault(view.ViewId) != view)
            return;
        Known.Remove(view.ViewId);
        if (view.OwnerActorNumber != 0 && view.IsMine)
            Destroy(view);
    }

    /// <summary>Nobody is told anything while nobody is there; what waits is told later.</summary>
    internal static void Tick(RoomClient client)
    {
        if (!client.HasCompany)
            return;
        foreach (var view in Known.Values)
            if (view is { OwnerActorNumber: > 0, IsMine: true, IsActive: true } && view.Get<INetworkTicks>() is { } owner)
                client.Tick(view.ViewId, owner.WriteTick());
    }

    private static void Read(ObjectTicked tick)
    {
        if (Find(tick.Id) is { IsActive: true } view)
            view.Get<INetworkTicks>()?.ReadTick(tick.Values, tick.SentAt);
    }

    /// <summary>Others name the prefab, so it can be nothing but one that is meant for this.</summary>
    private static SceneObject? Make(NetworkedObject made, bool staysAcrossScenes)
    {
        if (made.Template.Contains('/') || Resources.FindPrefab(Folder + made.Template) is not { } prefab)
        {
            Log.Warning($"There is no object '{made.Template}' to share.");
            return null;
        }
        var copy = prefab.Make();
        if (staysAcrossScenes)
            copy.KeepAcrossScenes();
        var view = copy.Get<NetworkView>()!;
        (view.ViewId, view.OwnerActorNumber) = (made.Id, made.Owner);
        Add(view);
        return copy;
    }
}
