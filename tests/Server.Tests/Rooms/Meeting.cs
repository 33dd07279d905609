using Orvel.Game;
using Orvel.Rooms;

namespace Orvel.Server.Tests;

/// <summary>Several clients in one process, over a server's wire or in a hall of this program: both must do the same.</summary>
public sealed class Meeting : IAsyncDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly List<Visitor> _visitors = [];
    private readonly RoomHall _hall;
    private readonly TestServer? _server;

    private Meeting(TestServer? server)
    {
        _server = server;
        Clock = server?.Clock ?? new TestClock();
        _hall = new RoomHall(Clock);
    }

    public TestClock Clock { get; }

    public static async Task<Meeting> Begin(bool overWire) => new(overWire ? await TestServer.Start() : null);

    /// <summary>A client that is ready to enter a room.</summary>
    public async Task<Visitor> Invite()
    {
        var visitor = new Visitor(Clock);
        _visitors.Add(visitor);
        Assert.True(visitor.Client.Connect(await Door()));
        await Until(() => visitor.Client.State == ClientState.ConnectedToMaster);
        Assert.Equal(["connected", "ready"], visitor.TakeHeard());
        return visitor;
    }

    /// <summary>So many clients in one room, the first of them its maker.</summary>
    public async Task<Visitor[]> Gather(int count, RoomOptions? options = null)
    {
        var visitors = new Visitor[count];
        for (var i = 0; i < count; i++)
        {
            visitors[i] = await Invite();
            Assert.True(visitors[i].Client.JoinOrCreateRoom("room", options ?? new RoomOptions()));
            await Until(() => visitors[..(i + 1)].All(x => x.Client.CurrentRoom?.PlayerCount == i + 1));
        }
        foreach (var visitor in visitors)
            visitor.Heard.Clear();
        return visitors;
    }

    /// <summary>Runs the frames of all clients until something has come about.</summary>
    public async Task Until(Func<bool> isDone)
    {
        for (var begun = DateTime.UtcNow; !isDone(); await Task.Delay(1))
        {
            Assert.True(DateTime.UtcNow - begun < Patience, string.Join('\n', _visitors.Select(static x => $"{x.Client.State}: {string.Join(" | ", x.Heard)}")));
            if (_server == null)
                _hall.Review();
            foreach (var visitor in _visitors)
                visitor.Frame();
        }
    }

    /// <summary>Goes on until a client has heard so many things, and expects exactly these.</summary>
    public async Task Hears(Visitor visitor, params string[] expected)
    {
        await Until(() => visitor.Heard.Count >= expected.Length);
        Assert.Equal(expected, visitor.TakeHeard());
    }

    public async ValueTask DisposeAsync()
    {
        foreach (var visitor in _visitors)
            visitor.Client.Disconnect();
        if (_server != null)
            await _server.DisposeAsync();
    }

    private async Task<IRoomServer> Door()
    {
        if (_server == null)
            return new OwnHall(_hall, Clock);
        using var player = await _server.Join();
        return new HubServer(_server.Address, player.SessionToken);
    }
}
