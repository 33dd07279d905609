/*
 * Keeps the seats, properties and objects of one room and passes on what its members send.
 * RoomHall calls Seat for a client who enters, Receive for its messages, Lose when it leaves or
 * its line ends, and EndLostSeats again and again. Receive handles the room and its players and
 * leaves the rest to Relay, which drops what it does not know or allow. There is no lock here: the
 * common order of messages rests on RoomHall making one call at a time.
 */
namespace Orvel.Rooms;

/// <summary>A room with its seats. It tells every member all that happens, to all in the same order.</summary>
sealed class HallRoom(string name, RoomOptions options)
{
    /// <summary>How many objects each player can number.</summary>
    public const int ObjectsOfPlayer = 1000;

    private readonly PropertyTable _properties = options.CustomProperties.Copy();
    private readonly List<Seat> _seats = [];
    private readonly OrderedDictionary<int, NetworkedObject> _objects = [];
    private int _playerTtl = options.PlayerTtl;
    private int _lastActor, _master;

    public string Name => name;

    public bool IsOpen { get; private set; } = options.IsOpen;

    public bool IsVisible => options.IsVisible;

    /// <summary>
    /// Lost players still count while their seats are kept.
    /// </summary>
    public bool IsFull => _seats.Count >= options.MaxPlayers;

    public bool IsEmpty => _seats.Count == 0;

    public RoomInfo Info => new(name, _seats.Count, options.MaxPlayers, IsOpen, ForLobby());

    public bool HasSeat(string key) => SeatOf(key) != null;

    /// <summary>Gives a client its old seat or a new one, also if its earlier line has not been missed yet.</summary>
    public void Seat(Guest guest, EnterRoom entry, bool isNew)
    {
        var seat = SeatOf(guest.Key) ?? AddSeat(guest);
        if (seat.Guest is { } earlier)
        {
            // Must be cleared before the line ends; otherwise RoomHall would pass this seat to
            // Lose and take it from the new line.
            earlier.Seat = null;
            earlier.HangUp();
        }
        (seat.Guest, guest.Seat) = (guest, seat);
        seat.NickName = entry.NickName;
        seat.Write(entry.Properties);

        // Comes before RoomEntered, which carries the master. In a new room _master is 0 and
        // matches no seat, so the first player, actor 1, gets the role.
        ChooseMaster();
        guest.Tell(new RoomEntered(entry.Request, isNew, seat.Actor, _master, name, Options(), [.. _seats.Select(static x => x.State)], [.. _objects.Values]));
        TellOthers(seat, new PlayerEntered(seat.State));
    }

    public void Receive(Seat sender, RoomMessage message, TimeSpan now)
    {
        switch (message)
        {
            // Write stores the change as part of the condition. For an unknown actor it returns
            // false, and the message is dropped in Relay.
            case PropertiesChanged change when Write(change):
                TellAll(change with { Writer = sender.Actor });
                break;
            case PlayerRenamed renamed:
                sender.NickName = renamed.NickName;
                TellOthers(sender, renamed with { Actor = sender.Actor });
                break;
            case RoomChanged change:
                // Only the master's word counts here; all are told the values now in force, not
                // those asked for.
                IsOpen = sender.Actor == _master ? change.IsOpen : IsOpen;
                _playerTtl = change.PlayerTtl;
                TellAll(new RoomChanged(IsOpen, _playerTtl));
                // A shorter time may be up already: when it goes from 60000 to 5000, a seat lost 8
                // seconds ago ends now.
                EndLostSeats(now);
                break;
            case MasterChanged change when change.Actor != _master && _seats.Any(x => x.Actor == change.Actor && x.Guest != null):
                _master = change.Actor;
                TellAll(change);
                break;
            case RemovePlayer removal when sender.Actor == _master && _seats.Find(x => x.Actor == removal.Actor) is { } seat:
                Remove(seat);
                break;
            default:
                Relay(sender, message);
                break;
        }
    }

    /// <summary>The player is gone; the seat stays as long as the room keeps seats.</summary>
    public void Lose(Seat seat, TimeSpan now)
    {
        if (_playerTtl <= 0)
        {
            End(seat);
            return;
        }
        (seat.Guest, seat.LostAt) = (null, now);
        // Needs Guest to be null already, so that the role can pass to somebody on the line. The
        // objects of the lost player stay.
        ChooseMaster();
        TellAll(new PlayerLeft(seat.Actor, KeepsSeat: true, _master));
    }

    public void EndLostSeats(TimeSpan now)
    {
        // The array is needed because End removes from _seats.
        foreach (var seat in _seats.Where(x => x.Guest == null && (now - x.LostAt).TotalMilliseconds >= _playerTtl).ToArray())
            End(seat);
    }

    /// <summary>What concerns objects passes through; the room remembers the objects for those who come later.</summary>
    private void Relay(Seat sender, RoomMessage message)
    {
        switch (message)
        {
            // The number shows the maker: actor 3 may use 3000 to 3999. An object with owner 0
            // needs such a number too, but outlives its maker's seat.
            case ObjectMade { Object: var made } when made.Id / ObjectsOfPlayer == sender.Actor && (made.Owner == 0 || made.Owner == sender.Actor):
                _objects[made.Id] = made;
                TellOthers(sender, message);
                break;
            case ObjectsEnded { Ids: var ids }:
                EndObjects(sender, ids);
                break;
            case ObjectCalled call:
                TellOthers(sender, call with { Sender = sender.Actor });
                if (call.ReachesSender)
                    sender.Guest?.Tell(call with { Sender = sender.Actor });
                break;
            // Ticks pass only from the owner and are not stored.
            case ObjectTicked tick when _objects.TryGetValue(tick.Id, out var ticked) && ticked.Owner == sender.Actor:
                TellOthers(sender, tick);
                break;
        }
    }

    private void EndObjects(Seat sender, int[] ids)
    {
        // Settled before anything is removed, since the condition looks into _objects. Ids that
        // the sender may not end are left out, and the rest still go.
        var ended = ids.Where(id => _objects.TryGetValue(id, out var known) && (known.Owner == sender.Actor || sender.Actor == _master)).ToArray();
        foreach (var id in ended)
            _objects.Remove(id);
        if (ended.Length > 0)
            TellOthers(sender, new ObjectsEnded(ended));
    }

    private void Remove(Seat seat)
    {
        if (seat.Guest is { } guest)
        {
            // Frees the client to enter another room; its line stays open.
            guest.Seat = null;
            guest.Tell(new RoomLeft());
        }
        End(seat);
    }

    private void End(Seat seat)
    {
        // The seat goes first, so that the role cannot fall to it and its client gets no
        // PlayerLeft. No ObjectsEnded follows: KeepsSeat false is the only sign that the objects
        // went too.
        _seats.Remove(seat);
        foreach (var ended in _objects.Values.Where(x => x.Owner == seat.Actor).ToArray())
            _objects.Remove(ended.Id);
        ChooseMaster();
        TellAll(new PlayerLeft(seat.Actor, KeepsSeat: false, _master));
    }

    private Seat AddSeat(Guest guest)
    {
        // Actor 0 stays free, as it stands for the room in property changes and as an owner.
        var seat = new Seat(this, ++_lastActor, guest.Key, guest.Player);
        _seats.Add(seat);
        return seat;
    }

    private Seat? SeatOf(string key) => _seats.Find(x => x.Key == key);

    /// <summary>False for a player who is not there.</summary>
    private bool Write(PropertiesChanged change)
    {
        if (change.Actor == 0)
        {
            _properties.Merge(change.Changes);
            return true;
        }
        var seat = _seats.Find(x => x.Actor == change.Actor);
        seat?.Write(change.Changes);
        return seat != null;
    }

    /// <summary>Whoever has the role keeps it while on the line; then it falls to the first who is.</summary>
    private void ChooseMaster()
    {
        // With actor 1 lost and 2 and 3 on the line, 2 becomes master and keeps the role when 1
        // returns. With nobody on the line the old number stays.
        if (!_seats.Any(x => x.Actor == _master && x.Guest != null))
            _master = _seats.Find(static x => x.Guest != null)?.Actor ?? _master;
    }

    private RoomOptions Options() => options with { IsOpen = IsOpen, PlayerTtl = _playerTtl, CustomProperties = _properties.Copy() };

    /// <summary>
    /// Picks only the properties named in LobbyKeys; the others are seen by members alone.
    /// </summary>
    private PropertyTable ForLobby()
    {
        var shown = new PropertyTable();
        foreach (var (key, value) in _properties)
            if (options.LobbyKeys.Contains(key))
                shown[key] = value;
        return shown;
    }

    private void TellAll(RoomMessage message)
    {
        foreach (var seat in _seats)
            seat.Guest?.Tell(message);
    }

    private void TellOthers(Seat sender, RoomMessage message)
    {
        foreach (var seat in _seats)
            if (seat != sender)
                seat.Guest?.Tell(message);
    }
}
