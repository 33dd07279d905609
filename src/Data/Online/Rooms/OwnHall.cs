using Orvel.Rooms;

namespace Orvel.Game;

/// <summary>Rooms in this program, for who plays alone and for tests: the same hall as on a server, without a wire.</summary>
public sealed class OwnHall(RoomHall hall, TimeProvider time) : IRoomServer
{
    public OwnHall(TimeProvider time) : this(new RoomHall(time), time)
    {
    }

    public TimeProvider Time => time;

    public bool KeepsPaceOfWall => false;

    public IRoomLine Open(string clientKey, RoomInbox inbox)
    {
        var guest = new Guest(clientKey, inbox.Add, () => inbox.End(DisconnectCause.LineLost));
        hall.Enter(guest);
        return new Line(hall, guest);
    }

    private sealed class Line(RoomHall hall, Guest guest) : IRoomLine
    {
        public void Send(RoomMessage message) => hall.Receive(guest, message);

        public void Close() => hall.Lose(guest);
    }
}
