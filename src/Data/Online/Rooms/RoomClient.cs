using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>
/// A client of the rooms in which players meet. Requests answer at once whether they could be sent; what comes of them is told in
/// <see cref="Dispatch"/>. The game has one, tests have many.
/// </summary>
/// <param name="time">The clock by which it waits.</param>
/// <param name="wake">Told, on any thread, that there is something to dispatch.</param>
public sealed partial class RoomClient(TimeProvider time, Action wake)
{
    private readonly string _key = Guid.NewGuid().ToString("N");
    private readonly List<IRoomCallbacks> _receivers = [];
    private RoomInbox _inbox = new(time, wake);
    private IRoomLine? _line;
    private Room? _room;

    public RoomClient(TimeProvider time) : this(time, static () => { })
    {
    }

    public ClientState State { get; private set; }

    public bool IsConnected => State is not (ClientState.Disconnected or ClientState.Connecting);

    /// <summary>Out of the line without having wished so: <see cref="ReconnectAndRejoin"/> may lead back to the room.</summary>
    public bool MayReturn { get; private set; }

    /// <summary>Takes requests.</summary>
    public bool IsConnectedAndReady => State is ClientState.ConnectedToMaster or ClientState.InLobby or ClientState.Joined;

    public bool InRoom => State == ClientState.Joined;

    public Room? CurrentRoom => InRoom ? _room : null;

    public RoomPlayer LocalPlayer => field ??= new RoomPlayer(this, -1);

    public bool IsMasterClient => CurrentRoom?.MasterClient == LocalPlayer;

    /// <summary>Somebody else is in the room and on the line.</summary>
    public bool HasCompany => CurrentRoom?.Players.Any(static x => !x.IsLocal && !x.IsInactive) == true;

    /// <summary>Milliseconds, the same for all clients; they may wrap round.</summary>
    public int ServerTimestamp => unchecked((int)(long)_inbox.HallClock.Milliseconds);

    /// <summary>The same in seconds.</summary>
    public double ServerTime => _inbox.HallClock.Milliseconds / 1000;

    /// <summary>Set while the game loads and its frames may stand still.</summary>
    public bool IsLoading { get; set; }

    /// <summary>What is written by several calls and goes out together.</summary>
    internal PropertyTable StagedForPlayer { get; } = [];

    public void Add(IRoomCallbacks receiver) => _receivers.Add(receiver);

    public void Remove(IRoomCallbacks receiver) => _receivers.Remove(receiver);

    internal void Send(RoomMessage message)
    {
        if (InRoom)
            _line!.Send(message);
    }

    internal bool Write(SharedTable table, int actor, PropertyTable changes)
    {
        if (!InRoom)
        {
            table.Values.Merge(changes);
            return false;
        }
        table.Write(changes);
        Send(new PropertiesChanged(LocalPlayer.ActorNumber, actor, changes.Copy()));
        return true;
    }

    private void Tell(Action<IRoomCallbacks> call)
    {
        foreach (var receiver in _receivers.ToArray())
            if (receiver.IsListening)
                Engine.Errors.Guard(() => call(receiver));
    }
}
