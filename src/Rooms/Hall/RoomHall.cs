namespace Orvel.Rooms;

/// <summary>
/// The rooms in which players meet, and everybody who is on the line. A server has one for all its players; a player who plays
/// alone has one in the game. Any thread may call; one call is done before the next begins, so that all hear everything in one order.
/// </summary>
public sealed class RoomHall(TimeProvider time)
{
    private readonly Lock _lock = new();
    private readonly long _begun = time.GetTimestamp();
    private readonly Dictionary<string, HallRoom> _rooms = [];
    private readonly HashSet<Guest> _guests = [];

    private TimeSpan Now => time.GetElapsedTime(_begun);

    public void Enter(Guest guest)
    {
        lock (_lock)
            _guests.Add(guest);
    }

    /// <summary>The line to a client has ended.</summary>
    public void Lose(Guest guest)
    {
        lock (_lock)
            Forget(guest);
    }

    public void Receive(Guest guest, RoomMessage message)
    {
        lock (_lock)
        {
            if (!_guests.Contains(guest))
                return;
            Answer(guest, message);
            EndEmptyRooms();
        }
    }

    /// <summary>Sends away who has fallen silent and ends the seats of players who do not come back. To be called several times a second.</summary>
    public void Review()
    {
        lock (_lock)
        {
            foreach (var guest in _guests.Where(x => x.Heart.HasStopped(Now)).ToArray())
            {
                Forget(guest);
                guest.HangUp();
            }
            foreach (var room in _rooms.Values)
                room.EndLostSeats(Now);
            EndEmptyRooms();
        }
    }

    /// <summary>Whether all of these players sit in one room now.</summary>
    public bool AreTogether(string room, IEnumerable<long> accounts)
    {
        lock (_lock)
            return _rooms.GetValueOrDefault(room) is { } found && accounts.All(x => _guests.Any(guest => guest.Player?.Id == x && guest.Seat?.Room == found));
    }

    private void Answer(Guest guest, RoomMessage message)
    {
        switch (message)
        {
            case Beat beat:
                guest.Heart.Hear(beat.IsLoading, Now);
                guest.Tell(new HallTime(beat.SentAt, unchecked((int)(long)Now.TotalMilliseconds)));
                break;
            case LobbyEntered lobby:
                guest.IsInLobby = lobby.IsInside;
                if (guest.IsInLobby)
                    guest.Tell(ListRooms());
                break;
            case EnterRoom entry when guest.Seat == null:
                Open(guest, entry);
                break;
            case LeaveRoom:
                guest.Seat?.Room.Lose(guest.Seat, Now);
                guest.Seat = null;
                guest.Tell(new RoomLeft());
                TellLobby();
                break;
            default:
                guest.Seat?.Room.Receive(guest.Seat, message, Now);
                if (message is RoomChanged or PropertiesChanged { Actor: 0 } or RemovePlayer)
                    TellLobby();
                break;
        }
    }

    private void Open(Guest guest, EnterRoom entry)
    {
        var room = _rooms.GetValueOrDefault(entry.Name);
        var (code, reason) = Refusal(room, entry, guest.Key);
        if (code != 0)
        {
            guest.Tell(new RoomRefused(entry.Request, entry.Entry == RoomEntry.Create, code, reason));
            return;
        }
        var isNew = room == null;
        room ??= _rooms[entry.Name] = new HallRoom(entry.Name, entry.Options);
        guest.IsInLobby = false;
        room.Seat(guest, entry, isNew);
        TellLobby();
    }

    private static (short Code, string Reason) Refusal(HallRoom? room, EnterRoom entry, string key)
    {
        if (room == null)
            return entry.Entry is RoomEntry.Create or RoomEntry.JoinOrCreate ? default : (RoomRefusal.NoSuchRoom, "The room does not exist.");
        if (entry.Entry == RoomEntry.Create)
            return (RoomRefusal.NameTaken, "A room of this name exists.");
        if (room.HasSeat(key))
            return default;
        if (entry.Entry == RoomEntry.Return)
            return (RoomRefusal.NoSeatLeft, "The seat has been given up.");
        if (!room.IsOpen)
            return (RoomRefusal.Closed, "The room is closed.");
        return room.IsFull ? (RoomRefusal.Full, "The room is full.") : default;
    }

    private void Forget(Guest guest)
    {
        if (!_guests.Remove(guest) || guest.Seat == null)
            return;
        guest.Seat.Room.Lose(guest.Seat, Now);
        guest.Seat = null;
        EndEmptyRooms();
        TellLobby();
    }

    private void EndEmptyRooms()
    {
        foreach (var room in _rooms.Values.Where(static x => x.IsEmpty).ToArray())
            _rooms.Remove(room.Name);
    }

    private void TellLobby()
    {
        RoomMessage? list = null;
        foreach (var guest in _guests)
            if (guest.IsInLobby)
                guest.Tell(list ??= ListRooms());
    }

    private RoomsListed ListRooms() => new([.. _rooms.Values.Where(static x => x is { IsVisible: true, IsEmpty: false }).Select(static x => x.Info)]);
}
