/*
 * Drives the awaitable room calls and PeerWait to their ends and checks how each one ends: with a
 * value, an exception or a PeerWaitEnd. The network state is static, so the steps of a test build
 * on the connection and room left by the steps before. Clients made by Enter play the other side.
 */
using Orvel.Rooms;
using RoomTasker;

namespace Orvel.Game.Tests;

public sealed class RoomTaskerTests : OnlineTest
{
    [Fact]
    public void Requests_end_with_a_room_or_say_why_not()
    {
        Run(RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false));
        Assert.True(Run(RoomTaskerNetwork.JoinOrCreateRoomAsync("match", new RoomOptions { MaxPlayers = 1 })));
        // The player is still in the room "match", so creating another is an InvalidRoomError, not
        // a refusal by the server.
        Assert.Throws<InvalidRoomError>(() => Run(RoomTaskerNetwork.CreateRoomAsync("match", new RoomOptions())));
        Run(RoomTaskerNetwork.DisconnectAsync());
        // Disconnecting without a connection has to finish as well, not wait forever.
        Run(RoomTaskerNetwork.DisconnectAsync());

        Enter("taken");
        Run(RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false));
        Assert.Equal(RoomRefusal.NameTaken, Assert.Throws<CreateRoomError>(() => Run(RoomTaskerNetwork.CreateRoomAsync("taken", new RoomOptions()))).StatusCode);
        // False means joined: the other client made this room. The same call gave true above,
        // where it had to create one.
        Assert.False(Run(RoomTaskerNetwork.JoinOrCreateRoomAsync("taken", new RoomOptions())));
    }

    /// <summary>A game against the computer needs no server, and the next one against a player gets one.</summary>
    [Fact]
    public void Offline_mode_is_a_connection_of_its_own()
    {
        Run(RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: true));
        Run(RoomTaskerNetwork.JoinOrCreateRoomAsync("offline", new RoomOptions()));
        Assert.Equal((1, true), (Own.LocalPlayer.ActorNumber, Own.IsMasterClient));
        // The other client finds itself alone under the same name, which shows that the offline
        // room never reached the server.
        var other = Enter("offline");
        Assert.Single(other.CurrentRoom!.Players);

        RoomNetwork.IsOfflineMode = false;
        Play(2);
        Run(RoomTaskerNetwork.ConnectUsingSettingsAsync(new ConnectionSettings(), startInOfflineMode: false));
        Run(RoomTaskerNetwork.JoinOrCreateRoomAsync("offline", new RoomOptions()));
        Assert.Equal(2, Own.LocalPlayer.ActorNumber);
    }

    [Fact]
    public void Waits_for_others_end_in_every_case()
    {
        EnterOwn("room");
        Assert.Equal(PeerWaitEnd.Done, Run(PeerWait.Until(static () => true)));
        Assert.Equal(PeerWaitEnd.OthersGone, Run(PeerWait.Until(static () => false)));
        var other = Enter("room");
        Play(1);
        Assert.Equal(PeerWaitEnd.TimeOver, Run(PeerWait.Until(static () => false, seconds: 0.05)));
        // Started before the connection goes, so the loss has to end a wait that is already
        // running.
        var wait = PeerWait.Until(() => other.LocalPlayer.IsReady());
        Own.Disconnect();
        Assert.Equal(PeerWaitEnd.RoomLost, Run(wait));
    }
}
