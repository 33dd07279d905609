using Orvel.Engine;
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Play.Tests;

/// <summary>
/// The rooms of the server behind <see cref="ScreenHere"/>, reached without a wire: they keep the pace of the game's frames, so that
/// half a minute of silence costs a test a moment.
/// </summary>
internal sealed class RoomsHere : IDisposable
{
    private readonly Func<ConnectionSettings, IRoomServer> _before = RoomNetwork.Server;
    private readonly RoomHall _hall = ScreenHere.Hall;
    private readonly List<Door> _doors = [];

    public RoomsHere()
    {
        Own = DoorFor(static () => PlayerDataStore.DataStore.Player.id);
        RoomNetwork.Server = _ => Own;
        FrameLoop.WriteNetwork += _hall.Review;
    }

    /// <summary>The way that the game itself takes.</summary>
    public Door Own { get; }

    public Door DoorFor(Func<long> account)
    {
        var door = new Door(_hall, account);
        _doors.Add(door);
        return door;
    }

    /// <summary>Nobody reaches the rooms any more.</summary>
    public void GoDown() => _doors.ForEach(static x => x.Cut());

    public void ComeBack() => _doors.ForEach(static x => x.Mend());

    /// <summary>The game's own line breaks, and can be had again after a while.</summary>
    public async Task BreakFor(double seconds)
    {
        Own.Cut();
        await Delay.RealSeconds(seconds);
        Own.Mend();
    }

    public void Dispose()
    {
        FrameLoop.WriteNetwork -= _hall.Review;
        RoomNetwork.Server = _before;
    }

    /// <summary>One player's way to the rooms, which a test can cut.</summary>
    internal sealed class Door(RoomHall hall, Func<long> account) : IRoomServer
    {
        private bool _isCut;
        private Line? _line;

        public TimeProvider Time => Clock.Wall;

        public bool KeepsPaceOfWall => false;

        public IRoomLine Open(string clientKey, RoomInbox inbox)
        {
            _line = new Line(hall, new Guest(clientKey, inbox.Add, () => inbox.End(DisconnectCause.LineLost), ScreenHere.Players.Transact(x => x.Open(account()).Identity)), inbox);
            if (_isCut)
                inbox.End(DisconnectCause.NotReached);
            else
                _line.Begin();
            return _line;
        }

        /// <summary>The connection breaks, both ends notice it, and no other one comes about until the way is mended.</summary>
        public void Cut()
        {
            _isCut = true;
            _line?.Break();
        }

        public void Mend() => _isCut = false;

        private sealed class Line(RoomHall hall, Guest guest, RoomInbox inbox) : IRoomLine
        {
            public void Begin() => hall.Enter(guest);

            public void Send(RoomMessage message) => hall.Receive(guest, message);

            public void Close() => hall.Lose(guest);

            public void Break()
            {
                hall.Lose(guest);
                inbox.End(DisconnectCause.LineLost);
            }
        }
    }
}
