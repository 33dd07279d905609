/*
 * Checks that shared objects, calls on them and their ticks reach the clients of a room complete
 * and in order, and that objects end when they should. Meeting gathers the players and runs their
 * frames until the notes or ticks have arrived. The maker of an object gets no note of its
 * arrival, so waits for "object" notes look at the others only.
 */
namespace Orvel.Server.Tests;

public sealed class SharedObjectTests
{
    /// <summary>Properties, calls, ticks, comings and goings reach everybody in one order; only what one's own ticks say one knows already.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task All_hear_everything_in_one_order(bool overWire)
    {
        await using var meeting = await Meeting.Begin(overWire);
        var players = await meeting.Gather(3);
        var shared = players[0].Client.MakeObject("Shared", isRooms: true)!;
        await meeting.Until(() => players[1..].All(static x => x.Heard.Count == 1));
        players[1].Heard.Clear();
        players[2].Heard.Clear();

        for (var i = 0; i < 40; i++)
        {
            // Caller and writer are different clients in every round, so the common order cannot
            // come from one sender alone. The second argument, 2147483648, is one too large for an
            // int and must arrive as a long.
            players[i % 3].Client.Call(shared.Id, "Hit", reachesSelf: true, i, 1L + int.MaxValue);
            players[(i + 1) % 3].Room.SetCustomProperties(new() { ["hp"] = i });
        }
        // 40 calls and 40 property changes; reachesSelf lets the caller hear his own call too.
        await meeting.Until(() => players.All(static x => x.Heard.Count == 80));
        Assert.Equal(players[0].Heard, players[1].Heard);
        Assert.Equal(players[0].Heard, players[2].Heard);
        Assert.Contains("1: Hit 0 2147483648", players[0].Heard);
    }

    [Fact]
    public async Task A_full_chunk_and_two_thousand_ticks_arrive_in_order()
    {
        await using var meeting = await Meeting.Begin(overWire: true);
        var players = await meeting.Gather(2);
        var channel = players[0].Client.MakeObject("Channel")!;
        var received = new List<object>();
        players[1].Client.ObjectRead += tick => received.Add(tick.Values[0]);

        // No frame runs between these calls, so all 2005 ticks are handed over before the meeting
        // goes on.
        for (var i = 0; i < 2000; i++)
            players[0].Client.Tick(channel.Id, [i]);
        for (var i = 0; i < 5; i++)
            players[0].Client.Tick(channel.Id, [new byte[102405]]);
        await meeting.Until(() => received.Count == 2005);
        Assert.Equal(Enumerable.Range(0, 2000), received.Take(2000).Cast<int>());
        Assert.All(received.Skip(2000), static x => Assert.Equal(102405, ((byte[])x).Length));
    }

    [Fact]
    public async Task Objects_of_a_room_outlive_their_maker_and_those_of_a_player_do_not()
    {
        await using var meeting = await Meeting.Begin(overWire: false);
        var players = await meeting.Gather(2);
        players[0].Client.MakeObject("Shared", isRooms: true);
        players[0].Client.MakeObject("Channel");
        players[0].Client.LeaveRoom();
        // A room's object has owner 0 and stays. The Channel of player 1 ends after his departure
        // is told.
        await meeting.Hears(players[1], "object Shared of 0", "object Channel of 1", "master 2", "1 went, the master, 1 seats, master 2", "no Channel");

        var late = await meeting.Invite();
        late.Client.JoinRoom("room");
        // The newcomer gets number 3, not the free 1, and is told of the objects still there.
        await meeting.Hears(late, "joined as 3", "object Shared of 0");
        // Player 2 did not make Shared but is master by now, and his call ends it.
        players[1].Client.EndAllObjects();
        await meeting.Hears(late, "no Shared");
    }

    [Fact]
    public async Task All_clients_read_the_same_time()
    {
        await using var meeting = await Meeting.Begin(overWire: true);
        var players = await meeting.Gather(3);
        // The clocks may need some frames to draw together, so this waits until they are less than
        // 0.02 apart; if they never are, Until fails when its patience ends.
        await meeting.Until(() => players.Max(static x => x.Client.ServerTime) - players.Min(static x => x.Client.ServerTime) < 0.02);
    }
}
