using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>Objects of which every member of the room has a copy.</summary>
public sealed partial class RoomClient
{
    private const int ObjectsOfPlayer = 1000;

    private readonly OrderedDictionary<int, NetworkedObject> _objects = [];
    private int _lastObject;

    /// <summary>A copy is due here.</summary>
    public event Action<NetworkedObject>? ObjectArrived;

    /// <summary>The copy here is to end.</summary>
    public event Action<NetworkedObject>? ObjectGone;

    /// <summary>Somebody calls a method of an object.</summary>
    public event Action<ObjectCalled>? ObjectReached;

    /// <summary>The owner of an object has written.</summary>
    public event Action<ObjectTicked>? ObjectRead;

    /// <summary>In the order in which they were made.</summary>
    public IEnumerable<NetworkedObject> Objects => _objects.Values;

    /// <summary>Makes an object for everybody in the room. The caller makes its own copy.</summary>
    /// <param name="isRooms">It stays when its maker goes.</param>
    public NetworkedObject? MakeObject(string template, bool isRooms = false)
    {
        if (!InRoom)
            return null;
        var actor = LocalPlayer.ActorNumber;
        var made = new NetworkedObject(actor * ObjectsOfPlayer + _lastObject++ % ObjectsOfPlayer, isRooms ? 0 : actor, template);
        _objects[made.Id] = made;
        Send(new ObjectMade(made));
        return made;
    }

    /// <summary>Ends an object everywhere; the copy here goes at once.</summary>
    public void EndObject(int id) => EndObjects([id]);

    /// <summary>As the master client only can.</summary>
    public void EndAllObjects()
    {
        if (IsMasterClient)
            EndObjects([.. _objects.Keys]);
    }

    /// <summary>Calls a method on the copies of all members, in the same place among all that happens for each.</summary>
    /// <param name="reachesSelf">Also here, in its turn.</param>
    public void Call(int id, string method, bool reachesSelf, params object[] arguments) =>
        Send(new ObjectCalled(LocalPlayer.ActorNumber, id, method, reachesSelf, arguments));

    /// <summary>Sends what the other copies read.</summary>
    public void Tick(int id, object[] values) => Send(new ObjectTicked(id, ServerTimestamp, values));

    private void EndObjects(int[] ids)
    {
        if (!ids.Any(_objects.ContainsKey))
            return;
        Send(new ObjectsEnded(ids));
        EndHere(ids);
    }

    private void ReadObjects(RoomMessage message)
    {
        switch (message)
        {
            case ObjectMade { Object: var made }:
                _objects[made.Id] = made;
                ObjectArrived?.Invoke(made);
                break;
            case ObjectsEnded ended:
                EndHere(ended.Ids);
                break;
            case ObjectCalled call:
                ObjectReached?.Invoke(call);
                break;
            case ObjectTicked tick:
                ObjectRead?.Invoke(tick);
                break;
        }
    }

    /// <summary>On coming back all copies are made anew, one's own included.</summary>
    private void TakeObjects(NetworkedObject[] objects)
    {
        foreach (var known in objects)
        {
            _objects[known.Id] = known;
            ObjectArrived?.Invoke(known);
        }
    }

    private void EndObjectsOf(RoomPlayer player) => EndHere([.. _objects.Values.Where(x => x.Owner == player.ActorNumber).Select(static x => x.Id)]);

    private void EndObjectsHere() => EndHere([.. _objects.Keys]);

    private void EndHere(int[] ids)
    {
        foreach (var id in ids)
            if (_objects.Remove(id, out var ended))
                ObjectGone?.Invoke(ended);
    }
}
