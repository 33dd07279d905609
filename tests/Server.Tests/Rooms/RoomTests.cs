/*
 * Checks the rules of rooms: who gets in, what players learn of each other, who is master and what
 * the lobby shows. Each test lets Meeting run the frames of its clients, and Hears both waits for
 * notes and removes them, so every expected list starts where the last one ended. Tests with
 * overWire run once against a server and once in a hall of this process, and expect the same of
 * both.
 */
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Server.Tests;

public sealed class RoomTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Players_meet_tell_each_other_all_and_part(bool overWire)
    {
        await using var meeting = await Meeting.Begin(overWire);
        var (host, guest, late) = (await meeting.Invite(), await meeting.Invite(), await meeting.Invite());
        host.Client.CreateRoom("room", new RoomOptions { MaxPlayers = 2, CustomProperties = new() { ["RID"] = "AB12C" } });
        await meeting.Hears(host, "created", "joined as 1");

        // Set before the guest is in any room, so name and properties must travel with the join
        // and be there when the host hears "2 came".
        guest.Self.NickName = "みなと";
        guest.Self.SetCustomProperties(new() { ["PCID"] = 5L });
        guest.Client.JoinRoom("room");
        await meeting.Hears(guest, "joined as 2");
        Assert.Equal("AB12C", guest.Room.CustomProperties.Get<string>("RID"));
        await meeting.Hears(host, "2 came");
        var seen = host.Room.GetPlayer(2)!;
        // Values keep their type: PCID was set as a long, so asking for an int gives 0 and not 5.
        Assert.Equal(("みなと", 5L, 0), (seen.NickName, seen.CustomProperties.Get<long>("PCID"), seen.CustomProperties.Get<int>("PCID")));

        late.Client.JoinRoom("room");
        await meeting.Hears(late, $"not joined: {RoomRefusal.Full}");

        // One value of each of six types. The table is emptied before another frame runs, so the
        // call must already have taken its contents.
        var everything = new PropertyTable { ["a"] = true, ["b"] = 1, ["c"] = 1L, ["d"] = 0.5f, ["e"] = "é", ["f"] = new byte[] { 7 } };
        host.Room.SetCustomProperties(everything);
        everything.Clear();
        await meeting.Until(() => host.Heard.Count > 0 && guest.Heard.Count > 0);
        // Skips RID, which the room has had since it was made; the six new values follow in the
        // order they were set.
        Assert.Equal([true, 1, 1L, 0.5f, "é", new byte[] { 7 }], guest.Room.CustomProperties.Skip(1).Select(static x => x.Value));

        host.Heard.Clear();
        guest.Heard.Clear();
        host.Client.Disconnect();
        // The new master is announced before the departure, yet the one who left is still marked
        // as the master in that second note.
        await meeting.Hears(guest, "master 2", "1 went, the master, 1 seats, master 2");
        await meeting.Hears(host, "left", "disconnected: Asked");
    }

    /// <summary>The others act on it: under another's id one could end his room, or take his victory.</summary>
    [Fact]
    public async Task Nobody_passes_for_somebody_else()
    {
        await using var meeting = await Meeting.Begin(overWire: true);
        var (host, liar) = (await meeting.Invite(), await meeting.Invite());
        host.Client.CreateRoom("room", new RoomOptions());
        await meeting.Hears(host, "created", "joined as 1");
        var lies = new PropertyTable { ["PLID"] = 7L, ["PID"] = "somebody" };
        // The false ids are tried three ways: before joining, from inside the room, and by the
        // host writing to the other's player. Each time the values the server gave must stand.
        liar.Self.SetCustomProperties(lies);
        liar.Client.JoinRoom("room");
        await meeting.Hears(host, "2 came");
        var seen = host.Room.GetPlayer(2)!.CustomProperties;
        // Built from what the host saw on the join, in the form Visitor notes a change, so that
        // later notes can be compared with it.
        var truth = $"2 PLID={seen["PLID"]} PID={seen["PID"]}";
        Assert.NotEqual("2 PLID=7 PID=somebody", truth);
        liar.Self.SetCustomProperties(lies);
        await meeting.Hears(host, truth);
        host.Room.GetPlayer(2)!.SetCustomProperties(lies);
        await meeting.Hears(liar, "joined as 2", truth, truth);
    }

    [Fact]
    public async Task Rooms_refuse_who_has_no_place_in_them()
    {
        await using var meeting = await Meeting.Begin(overWire: false);
        var (host, guest) = (await meeting.Invite(), await meeting.Invite());
        host.Client.CreateRoom("room", new RoomOptions());
        await meeting.Hears(host, "created", "joined as 1");

        // An empty name is refused by the return value alone. No callback follows, or the next
        // list would have one note more.
        Assert.False(guest.Client.CreateRoom("", new RoomOptions()));
        guest.Client.CreateRoom("room", new RoomOptions());
        await meeting.Hears(guest, $"not created: {RoomRefusal.NameTaken}");
        guest.Client.JoinRoom("elsewhere");
        // Refused at once because the join before it is still waiting for its answer, which is
        // then the only one heard.
        Assert.False(guest.Client.JoinRoom("room"));
        await meeting.Hears(guest, $"not joined: {RoomRefusal.NoSuchRoom}");
        host.Room.IsOpen = false;
        // The room exists, so being closed leads to a refusal and not to a second room. The host
        // was invited first, so its frame runs before the guest's.
        guest.Client.JoinOrCreateRoom("room", new RoomOptions());
        await meeting.Hears(guest, $"not joined: {RoomRefusal.Closed}");
        host.Client.LeaveRoom();
        await meeting.Hears(host, "left");
        // The last player has left, and the room has gone with him.
        guest.Client.JoinRoom("room");
        await meeting.Hears(guest, $"not joined: {RoomRefusal.NoSuchRoom}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_several_write_at_once_ends_alike_and_no_step_is_lost(bool overWire)
    {
        await using var meeting = await Meeting.Begin(overWire);
        var players = await meeting.Gather(3);
        for (var step = 1; step <= 50; step++)
        {
            foreach (var player in players)
            {
                // The actor's number times 100 keeps writers apart: step 50 of actor 2 gives 250,
                // which nobody else writes.
                player.Room.SetCustomProperties(new() { ["last"] = player.Self.ActorNumber * 100 + step });
                // Builds on the player's own last value, which must be visible before its echo
                // returns. If a late echo set it back, the count would end below 50.
                player.Self.SetCustomProperties(new() { ["count"] = player.Self.CustomProperties.Get<int>("count") + 1 });
                player.Frame();
            }
        }
        // Three players with 50 steps of two changes each make 300 notes, one's own included.
        await meeting.Until(() => players.All(static x => x.Heard.Count == 300));
        Assert.Single(players.Select(static x => x.Room.CustomProperties.Get<int>("last")).Distinct());
        Assert.Equal(players[0].Heard, players[1].Heard);
        Assert.All(players, x => Assert.All(x.Room.Players, player => Assert.Equal(50, player.CustomProperties.Get<int>("count"))));
    }

    [Fact]
    public async Task The_master_client_sends_away_and_hands_over()
    {
        await using var meeting = await Meeting.Begin(overWire: false);
        var players = await meeting.Gather(3);
        // Only the master may send somebody away; from anyone else the call returns false.
        Assert.False(players[1].Client.CloseConnection(players[2].Self));
        players[0].Client.CloseConnection(players[0].Room.GetPlayer(2)!);
        await meeting.Hears(players[1], "left");
        await meeting.Hears(players[2], "2 went, 2 seats, master 1");
        // Who is sent away loses the room but keeps his connection, and could enter another.
        Assert.Equal(ClientState.ConnectedToMaster, players[1].Client.State);

        // The call comes from a player who is not the master and names himself, and it is granted.
        players[2].Client.SetMasterClient(players[2].Self);
        await meeting.Hears(players[2], "master 3");
        Assert.True(players[2].Client.IsMasterClient);
        await meeting.Until(() => !players[0].Client.IsMasterClient);
    }

    [Fact]
    public async Task The_lobby_lists_the_rooms_that_can_be_seen()
    {
        await using var meeting = await Meeting.Begin(overWire: false);
        var watcher = await meeting.Invite();
        watcher.Client.JoinLobby();
        await meeting.Hears(watcher, "rooms:");
        var players = await meeting.Gather(2, new RoomOptions { MaxPlayers = 2 });
        players[0].Room.IsOpen = false;
        // Gather clears only the lists of its own players, so the watcher still has one note for
        // each change: made, joined, closed.
        await meeting.Hears(watcher, "rooms: room 1/2", "rooms: room 2/2", "rooms: room 2/2 closed");
    }
}
