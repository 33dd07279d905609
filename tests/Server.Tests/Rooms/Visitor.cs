/*
 * Turns what a RoomClient reports into short lines of text that tests can compare. The constructor
 * subscribes to the client's callbacks and object events, and each adds one line to Heard, in the
 * order they come. The client moves on when a test or Meeting calls Frame. The wording is a
 * contract with the tests, which expect these lines to the letter.
 */
using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Server.Tests;

/// <summary>A plain client of the rooms, without a game, that notes what it hears.</summary>
public sealed class Visitor : IRoomCallbacks
{
    public Visitor(TimeProvider time)
    {
        Client = new RoomClient(time);
        Client.Add(this);
        Client.ObjectArrived += x => Heard.Add($"object {x.Template} of {x.Owner}");
        Client.ObjectGone += x => Heard.Add($"no {x.Template}");
        Client.ObjectReached += x => Heard.Add($"{x.Sender}: {x.Method} {string.Join(' ', x.Arguments)}");
        Client.ObjectRead += x => Heard.Add($"tick {string.Join(' ', x.Values)}");
    }

    public RoomClient Client { get; }

    public List<string> Heard { get; } = [];

    /// <summary>Its game stands still: it reads and writes nothing.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>
    /// Throws outside a room, so a test that asks too early fails here with a clear reason.
    /// </summary>
    public Room Room => Client.CurrentRoom ?? throw new InvalidOperationException("Not in a room.");

    public RoomPlayer Self => Client.LocalPlayer;

    /// <summary>
    /// Reads before it writes, so what this frame's callbacks ask for can still go out in the same
    /// frame. Tests that count frames by hand rely on this.
    /// </summary>
    public void Frame()
    {
        if (IsFrozen)
            return;
        Client.Dispatch();
        Client.Write();
    }

    /// <summary>What it has heard since it was last asked.</summary>
    public string[] TakeHeard()
    {
        // Copied before clearing, since Heard stays the same list and would be empty for the
        // caller.
        var heard = Heard.ToArray();
        Heard.Clear();
        return heard;
    }

    void IRoomCallbacks.OnConnected() => Heard.Add("connected");

    void IRoomCallbacks.OnConnectedToMaster() => Heard.Add("ready");

    void IRoomCallbacks.OnDisconnected(DisconnectCause cause) => Heard.Add($"disconnected: {cause}");

    /// <summary>
    /// No rooms gives just "rooms:", and a closed full one gives "rooms: room 2/2 closed".
    /// </summary>
    void IRoomCallbacks.OnRoomListUpdate(IReadOnlyList<RoomInfo> rooms) =>
        Heard.Add("rooms:" + string.Concat(rooms.Select(static x => $" {x.Name} {x.PlayerCount}/{x.MaxPlayers}{(x.IsOpen ? "" : " closed")}")));

    void IRoomCallbacks.OnCreatedRoom() => Heard.Add("created");

    /// <summary>
    /// Only the code is noted, so tests do not depend on the wording of the message.
    /// </summary>
    void IRoomCallbacks.OnCreateRoomFailed(short returnCode, string message) => Heard.Add($"not created: {returnCode}");

    void IRoomCallbacks.OnJoinedRoom() => Heard.Add($"joined as {Self.ActorNumber}");

    void IRoomCallbacks.OnJoinRoomFailed(short returnCode, string message) => Heard.Add($"not joined: {returnCode}");

    void IRoomCallbacks.OnLeftRoom() => Heard.Add("left");

    void IRoomCallbacks.OnPlayerEnteredRoom(RoomPlayer player) => Heard.Add($"{player.ActorNumber} came");

    /// <summary>
    /// Reads the room after the change: a kept seat still counts, as in "1 went, the master, 2
    /// seats, master 2".
    /// </summary>
    void IRoomCallbacks.OnPlayerLeftRoom(RoomPlayer player) =>
        Heard.Add($"{player.ActorNumber} went{(player.IsMasterClient ? ", the master" : "")}, {Room.Players.Count} seats, master {Room.MasterClient.ActorNumber}");

    void IRoomCallbacks.OnRoomPropertiesUpdate(PropertyTable changes) => Heard.Add("room" + Describe(changes));

    /// <summary>
    /// A number joined to text: player 1 with OK set to 1 gives "1 OK=1".
    /// </summary>
    void IRoomCallbacks.OnPlayerPropertiesUpdate(RoomPlayer player, PropertyTable changes) => Heard.Add(player.ActorNumber + Describe(changes));

    void IRoomCallbacks.OnMasterClientSwitched(RoomPlayer master) => Heard.Add($"master {master.ActorNumber}");

    /// <summary>
    /// Each entry brings its own leading space, in the order of the table, so an empty table adds
    /// nothing.
    /// </summary>
    private static string Describe(PropertyTable changes) => string.Concat(changes.Select(static x => $" {x.Key}={x.Value}"));
}
