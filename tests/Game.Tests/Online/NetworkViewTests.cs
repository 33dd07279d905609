/*
 * Checks how objects shared in a room appear, receive calls and ticks, change hands and vanish.
 * The game's own client enters "room" in the constructor, and plain clients join the same hall;
 * Play then passes messages both ways. SampleChannel writes down what reaches it, so its Heard
 * list shows what was let through and what was dropped.
 */
using Orvel.Engine;

namespace Orvel.Game.Tests;

public sealed class NetworkViewTests : OnlineTest
{
    public NetworkViewTests()
    {
        Resources.Texts.Add("Online/Channel.prefab", "Channel.prefab", "world SampleChannel\n    with NetworkView");
        Resources.Texts.Add("Elsewhere.prefab", "Elsewhere.prefab", "world\n    object nothing");
        // Scenes are made empty, so loading one merely ends the scene before it.
        Scenes.Maker = static _ => { };
        Scenes.Load("lobby");
        EnterOwn("room");
    }

    [Fact]
    public void What_others_share_appears_here_and_hears_their_calls_and_ticks()
    {
        var other = Enter("room");
        var made = other.MakeObject("Channel")!;
        // This path leads out of the Online folder to a prefab that does exist, and it must not be
        // made here; nor may the unknown name that follows.
        other.MakeObject("../Elsewhere");
        other.MakeObject("Missing");
        other.Call(made.Id, "Hit", reachesSelf: false, 7);
        // Two calls must be dropped: Destroy is not marked as a RemoteCall in SampleChannel, and
        // "seven" does not fit an int parameter.
        other.Call(made.Id, "Destroy", reachesSelf: false);
        other.Call(made.Id, "Hit", reachesSelf: false, "seven");
        other.Tick(made.Id, [1, 2]);
        Play(2);

        var view = Assert.Single(NetworkViews.All);
        // The owner is actor 2 because the game's own client entered the room first.
        Assert.Equal((made.Id, 2, false), (view.ViewId, view.OwnerActorNumber, view.IsMine));
        Assert.Equal(["hit 7", "read 1 2"], view.Get<SampleChannel>()!.Heard);

        Scenes.Load("battle");
        Play(2);
        // An object of another player outlasts a scene change here and goes when its owner leaves.
        Assert.True(view.IsAlive());
        other.LeaveRoom();
        Play(2);
        Assert.Empty(NetworkViews.All);
    }

    [Fact]
    public void Own_objects_tick_while_somebody_reads_them_and_end_with_their_scene()
    {
        var channel = NetworkViews.Instantiate("Channel")!;
        Play(3);
        // While the game is alone in the room WriteTick is not called, or Heard would hold
        // "written".
        Assert.Empty(channel.Get<SampleChannel>()!.Heard);

        var other = Enter("room");
        var ticks = 0;
        other.ObjectRead += _ => ticks++;
        Play(11);
        Assert.InRange(ticks, 9, 11);
        Scenes.Load("home");
        Play(2);
        Assert.Empty(other.Objects);
    }

    [Fact]
    public void Objects_of_the_room_stay_and_are_the_master_clients()
    {
        var other = Enter("room");
        var shared = NetworkViews.Instantiate("Channel", isRooms: true)!;
        Scenes.Load("battle");
        Play(2);
        var view = shared.Get<NetworkView>()!;
        Assert.True(view.IsAlive() && view.IsMine);
        // Objects of the room follow the master client, so handing over that role ends IsMine
        // without destroying the view.
        other.SetMasterClient(other.LocalPlayer);
        Play(2);
        Assert.False(view.IsMine);
        Own.Disconnect();
        Play(2);
        Assert.False(view.IsAlive());
    }

    private sealed class SampleChannel : Component, INetworkTicks
    {
        public List<string> Heard { get; } = [];

        [RemoteCall]
        public void Hit(int damage) => Heard.Add($"hit {damage}");

        public object[] WriteTick()
        {
            Heard.Add("written");
            return [];
        }

        public void ReadTick(object[] values, int sentAt) => Heard.Add($"read {string.Join(' ', values)}");
    }
}
