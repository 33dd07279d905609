/*
 * Checks what clients hear when a line breaks, a game falls silent or a server gives no answer.
 * The tests run Visitor clients, either by hand or through Meeting, and compare the notes in Heard
 * with an exact list, order included. A visitor reads and writes only in Frame, so each step needs
 * its frames before the next list is compared. Where time matters a TestClock is moved on instead
 * of waiting. DeafServer and BrokenLine stand between a client and its hall to cause losses at a
 * chosen moment.
 */
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Server.Tests;

public sealed class LostPlayerTests
{
    /// <summary>
    /// The time is in milliseconds: a lost player's seat is kept for 25 seconds, which the first
    /// test spends in five steps of 5.
    /// </summary>
    private static readonly RoomOptions KeepsSeats = new() { MaxPlayers = 2, PlayerTtl = 25000 };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_lost_player_comes_back_to_a_kept_seat(bool overWire)
    {
        await using var meeting = await Meeting.Begin(overWire);
        var players = await meeting.Gather(2, KeepsSeats);
        var (host, guest) = (players[0], players[1]);
        host.Client.MakeObject("Channel");
        host.Self.SetCustomProperties(new() { ["OK"] = 1 });
        await meeting.Hears(guest, "object Channel of 1", "1 OK=1");
        await meeting.Hears(host, "1 OK=1");

        host.Client.Disconnect();
        await meeting.Hears(guest, "master 2", "1 went, the master, 2 seats, master 2");
        await meeting.Hears(host, "no Channel", "left", "disconnected: Asked");
        Assert.True(host.Client.ReconnectAndRejoin());
        // Refused because the return begun by the call before it is still under way.
        Assert.False(host.Client.ReconnectAndRejoin());
        await meeting.Hears(host, "connected", "ready", "joined as 1", "object Channel of 1");
        // A return is heard as a coming, although the seat, its number and its properties were
        // kept. The master's role is not handed back with them.
        await meeting.Hears(guest, "1 came");
        Assert.Equal(1, host.Self.CustomProperties.Get<int>("OK"));
        Assert.True(guest.Client.IsMasterClient);

        host.Client.Disconnect();
        await meeting.Hears(guest, "1 went, 2 seats, master 2");
        // Far from the ten seconds after which a silent game is put out itself, however slow the machine is.
        for (var beat = 1; beat <= 4; beat++)
        {
            meeting.Clock.Pass(TimeSpan.FromSeconds(5));
            // Waiting for each beat runs the guest's frames, so it does not fall silent itself.
            // After four beats 20 of the 25 seconds are gone and no second "1 went" may have been
            // heard.
            guest.Room.SetCustomProperties(new() { ["beat"] = beat });
            await meeting.Hears(guest, $"room beat={beat}");
        }
        // This step completes the 25 seconds. The guest hears "1 went" again, now with 1 seat
        // instead of 2, and the player's own Channel ends only with the seat.
        meeting.Clock.Pass(TimeSpan.FromSeconds(5));
        await meeting.Hears(guest, "1 went, 1 seats, master 2", "no Channel");
        // Drops what the second disconnection left in the list, so that only the failed return is
        // compared.
        host.Heard.Clear();
        host.Client.ReconnectAndRejoin();
        await meeting.Hears(host, "connected", "ready", $"not joined: {RoomRefusal.NoSeatLeft}");
    }

    /// <summary>A short break of the line is over before anybody has noticed it.</summary>
    [Fact]
    public async Task Who_comes_back_unmissed_is_announced_all_the_same()
    {
        var clock = new TestClock();
        var hall = new RoomHall(clock);
        var (host, guest, broken) = (new Visitor(clock), new Visitor(clock), new BrokenLine(new OwnHall(hall, clock)));
        Enter(host, new OwnHall(hall, clock));
        Enter(guest, broken);
        // Only the guest's inbox learns of the break, and the hall still counts the player as
        // present. That is why the host hears "2 came" twice with no "2 went" between.
        broken.Break();
        guest.Frame();
        guest.Client.ReconnectAndRejoin();
        guest.Frame();
        guest.Frame();
        host.Frame();
        Assert.Equal(["connected", "ready", "joined as 2", "left", "disconnected: LineLost", "connected", "ready", "joined as 2"], guest.Heard);
        Assert.Equal(["connected", "ready", "created", "joined as 1", "2 came", "2 came"], host.Heard);

        static void Enter(Visitor visitor, IRoomServer server)
        {
            visitor.Client.Connect(server);
            visitor.Frame();
            visitor.Client.JoinOrCreateRoom("room", KeepsSeats);
            visitor.Frame();
        }
    }

    /// <summary>Who loads may be silent for half a minute, but not load for ever.</summary>
    [Theory]
    [InlineData(false, 11, 1)]
    [InlineData(true, 31, 1)]
    [InlineData(true, 25, 3)]
    public async Task A_silent_game_keeps_nobody_waiting(bool isLoading, int seconds, int beats)
    {
        // The first two rows are one silence just past the limit: 11 seconds when playing, 31 when
        // loading. In the third each silence of 25 seconds is within the half minute, but three of
        // them make 75, which is too long even for loading.
        await using var meeting = await Meeting.Begin(overWire: false);
        var players = await meeting.Gather(2);
        players[1].Client.IsLoading = isLoading;
        players[1].Frame();
        for (var beat = 1; beat <= beats; beat++)
        {
            players[1].Frame();
            players[1].IsFrozen = true;
            meeting.Clock.Pass(TimeSpan.FromSeconds(seconds));
            players[0].Frame();
            players[1].IsFrozen = false;
        }
        // Hears runs the frames of all visitors, so without this the silent one would speak up
        // before it is put out. It is thawed afterwards to learn of its own loss.
        players[1].IsFrozen = true;
        await meeting.Hears(players[0], "2 went, 1 seats, master 1");
        players[1].IsFrozen = false;
        await meeting.Hears(players[1], "left", "disconnected: LineLost");
    }

    [Fact]
    public async Task Every_request_without_an_answer_ends_in_one_callback()
    {
        var clock = new TestClock();
        var (visitor, server) = (new Visitor(clock), new DeafServer(clock));
        visitor.Client.Connect(server);
        Wait();
        Assert.Equal(["disconnected: NoAnswer"], visitor.TakeHeard());

        // The hall answers just long enough for the client to get ready, then goes deaf again, so
        // that the join and not the connection is what stays unanswered.
        server.IsDeaf = false;
        visitor.Client.Connect(server);
        visitor.Frame();
        server.IsDeaf = true;
        visitor.Client.JoinRoom("room");
        Wait();
        Assert.Equal(["connected", "ready", $"not joined: {RoomRefusal.NoAnswer}"], visitor.TakeHeard());
        visitor.Client.CreateRoom("room", new RoomOptions());
        Wait();
        Assert.Equal([$"not created: {RoomRefusal.NoAnswer}"], visitor.TakeHeard());

        void Wait()
        {
            clock.Pass(TimeSpan.FromSeconds(10));
            // More than one frame, so that a second callback for the same request would show up in
            // the list.
            for (var frame = 0; frame < 3; frame++)
                visitor.Frame();
        }
    }

    /// <summary>Otherwise the game would wait for a return, and run on in a minimised window.</summary>
    [Fact]
    public void Who_leaves_has_not_lost_the_line()
    {
        var visitor = new Visitor(TimeProvider.System);
        visitor.Client.Connect(new DeafServer(TimeProvider.System) { IsDeaf = false });
        visitor.Frame();
        visitor.Client.JoinOrCreateRoom("room", new RoomOptions());
        visitor.Frame();
        visitor.TakeHeard();
        // DeafServer's line reports LineLost as soon as it is closed. The client must still give
        // Asked as the cause, and must not offer a return.
        visitor.Client.Disconnect();
        visitor.Frame();
        Assert.Equal(["left", "disconnected: Asked"], visitor.Heard);
        Assert.False(visitor.Client.MayReturn);
    }

    [Fact]
    public async Task Only_who_is_logged_in_gets_a_line()
    {
        await using var server = await TestServer.Start();
        var stranger = new Visitor(server.Clock);
        stranger.Client.Connect(new HubServer(server.Address, "made up"));
        // The limit is wall time, because the server's own clock moves only when a test moves it.
        // The loop ends at the first note, which must be the loss, with no "connected" before it.
        for (var begun = DateTime.UtcNow; stranger.Heard.Count == 0 && DateTime.UtcNow - begun < TimeSpan.FromSeconds(20); await Task.Delay(5))
            stranger.Frame();
        Assert.Equal(["disconnected: LineLost"], stranger.Heard);
    }

    /// <summary>Takes lines, but passes nothing on while it is deaf. A closed one says at once that it is lost.</summary>
    private sealed class DeafServer(TimeProvider time) : IRoomServer
    {
        private readonly OwnHall _hall = new(time);

        public bool IsDeaf { get; set; } = true;

        public TimeProvider Time => time;

        public bool KeepsPaceOfWall => false;

        /// <summary>
        /// The hall writes straight into the client's inbox, so deafness stops only what the client
        /// sends.
        /// </summary>
        public IRoomLine Open(string clientKey, RoomInbox inbox) => new Line(this, _hall.Open(clientKey, inbox), inbox);

        private sealed class Line(DeafServer server, IRoomLine line, RoomInbox inbox) : IRoomLine
        {
            public void Send(RoomMessage message)
            {
                // Asked at each sending, so a change of IsDeaf also affects lines already open.
                // What is dropped is not sent later.
                if (!server.IsDeaf)
                    line.Send(message);
            }

            public void Close()
            {
                line.Close();
                inbox.End(DisconnectCause.LineLost);
            }
        }
    }

    /// <summary>A line that can break at this end only.</summary>
    private sealed class BrokenLine(IRoomServer server) : IRoomServer
    {
        private RoomInbox? _inbox;

        public TimeProvider Time => server.Time;

        public bool KeepsPaceOfWall => false;

        /// <summary>
        /// Keeps the inbox of the latest line, so after a reconnection Break would end the new one.
        /// Break needs an Open before it.
        /// </summary>
        public IRoomLine Open(string clientKey, RoomInbox inbox) => server.Open(clientKey, _inbox = inbox);

        public void Break() => _inbox!.End(DisconnectCause.LineLost);
    }
}
