/*
 * Checks that RoomNetworkManager collects property changes until CycleSendCustomProperties sends
 * them, and that it reports joins to its subscribers. The manager is made from a small prefab text
 * that ties its punCallback field to a RoomCallback object. Play carries messages to the hall and
 * back, so results are checked after it.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests;

public sealed class RoomNetworkManagerTests : OnlineTest
{
    private readonly RoomNetworkManager _manager;

    public RoomNetworkManagerTests()
    {
        Resources.Texts.Add("Rooms.prefab", "Rooms.prefab", "world RoomNetworkManager\n    object callbacks -> punCallback with RoomCallback");
        _manager = Prefab.Load("Rooms").Make<RoomNetworkManager>();
    }

    [Fact]
    public void Properties_of_a_frame_go_out_together_and_only_in_a_room()
    {
        // There is no room yet, so this value must be dropped and not sent on entering.
        _manager.SetCurrentRoomCustomProperties("early", 1);
        EnterOwn("room");
        var updates = new List<string>();
        _manager.StartSubscribeRoomPropertiesUpdate(changes => updates.Add("room " + string.Join(' ', changes.Keys)));
        _manager.StartSubscribePlayerPropertiesUpdate((player, changes) => updates.Add($"{player.ActorNumber} " + string.Join(' ', changes.Keys)));

        _manager.SetLocalPlayerCustomProperties("pr", true);
        _manager.SetCurrentRoomCustomProperties("quest", 1);
        // The later value replaces the earlier one before sending, so "quest" is told once and
        // holds 2.
        _manager.SetCurrentRoomCustomProperties("quest", 2);
        _manager.SetCurrentRoomCustomProperties("ticket", "T");
        _manager.CycleSendCustomProperties();
        // The second cycle finds nothing left to send; otherwise the updates would be told twice.
        _manager.CycleSendCustomProperties();
        Play(2);
        Assert.Equal(["room quest ticket", "1 pr"], updates);
        Assert.Equal(2, _manager.GetCurrentRoomCustomProperties()!.Get<int>("quest"));

        // This value is still waiting when the room is left, and it must not turn up in the next
        // one.
        _manager.SetCurrentRoomCustomProperties("late", 1);
        _manager.LeaveRoom();
        _manager.CycleSendCustomProperties();
        Play(2);
        EnterOwnAgain();
        _manager.CycleSendCustomProperties();
        Assert.Empty(_manager.GetCurrentRoomCustomProperties()!);

        void EnterOwnAgain()
        {
            Own.CreateRoom("another", new Rooms.RoomOptions());
            Play(2);
        }
    }

    [Fact]
    public void A_join_is_awaited_until_its_answer_and_screens_drop_what_they_subscribed_to()
    {
        var failures = 0;
        _manager.StartSubscribeJoinRoomFailed(_ => failures++);
        // A null subscriber is accepted and leaves the first in place, which still counts one
        // failure.
        _manager.StartSubscribeJoinRoomFailed(null);
        Assert.True(_manager.Connect());
        Play(2);
        Assert.False(_manager.CreateRoom("", new Rooms.RoomOptions()));
        // True means that the attempt has begun; that the room does not exist is learned from the
        // later answer, which also ends IsWaitJoin.
        Assert.True(_manager.JoinRoom("nowhere"));
        Assert.True(_manager.IsWaitJoin);
        Play(2);
        Assert.Equal((false, 1), (_manager.IsWaitJoin, failures));

        _manager.DisposeAllCallBack();
        // The second join fails as well, but the subscription is gone, so the count stays at 1.
        _manager.JoinRoom("nowhere");
        Play(2);
        Assert.Equal(1, failures);
        Assert.Empty(_manager.PlayerList);
    }
}
