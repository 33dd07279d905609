using MessagePack;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Benchmarks;

/// <summary>Rooms in this program that count what clients would send to a server.</summary>
internal sealed class CountedHall : IRoomServer
{
    /// <summary>What a message costs besides itself, on an encrypted line.</summary>
    private const int Envelope = 50;

    private readonly OwnHall _hall = new(Clock.Wall);

    public long Bytes { get; private set; }

    public TimeProvider Time => _hall.Time;

    public bool KeepsPaceOfWall => true;

    public IRoomLine Open(string clientKey, RoomInbox inbox) => new Line(this, _hall.Open(clientKey, inbox));

    private sealed class Line(CountedHall hall, IRoomLine line) : IRoomLine
    {
        public void Send(RoomMessage message)
        {
            hall.Bytes += Envelope + MessagePackSerializer.Serialize(message, RoomWire.Options).Length;
            line.Send(message);
        }

        public void Close() => line.Close();
    }
}
