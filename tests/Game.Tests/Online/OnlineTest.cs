using Orvel.Engine;
using Orvel.Rooms;

namespace Orvel.Game.Tests;

/// <summary>The game's own client and plain ones meet in a hall of this program.</summary>
public abstract class OnlineTest : GameTest
{
    private readonly RoomHall _hall = new(Clock.Wall);
    private readonly List<RoomClient> _others = [];

    protected OnlineTest()
    {
        RoomNetwork.Server = _ => new OwnHall(_hall, Clock.Wall);
        Resources.Texts = new TextArchive();
    }

    protected static RoomClient Own => RoomNetwork.Client;

    /// <summary>Somebody without a game, in the room of this name.</summary>
    protected RoomClient Enter(string room)
    {
        var client = new RoomClient(Clock.Wall);
        _others.Add(client);
        client.Connect(new OwnHall(_hall, Clock.Wall));
        client.Dispatch();
        client.JoinOrCreateRoom(room, new RoomOptions());
        client.Dispatch();
        Assert.True(client.InRoom);
        return client;
    }

    /// <summary>The game enters the room of this name.</summary>
    protected void EnterOwn(string room)
    {
        RoomNetwork.ConnectUsingSettings(new ConnectionSettings());
        Play(2);
        Own.JoinOrCreateRoom(room, new RoomOptions());
        Play(2);
        Assert.True(Own.InRoom);
    }

    protected void Play(int frames)
    {
        while (frames-- > 0)
        {
            foreach (var other in _others)
            {
                other.Dispatch();
                other.Write();
            }
            FrameLoop.Advance();
            _hall.Review();
        }
    }
}
