/*
 * Checks that clients recognise a server by the key behind its door and not by its address. Open
 * starts a server in a folder of its own, where its identity is stored; Peer.Meet makes that
 * identity the one the client expects, after which Ask tries plain requests and EnterRooms the
 * rooms. What the client knows is shared state, so it is reset first.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Server.Storage;

namespace Orvel.Server.Tests;

/// <summary>What others rely on who join a server: it is the one that they know.</summary>
[Collection(nameof(EngineState))]
public sealed class DoorTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("orvel-door-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public Task A_server_is_known_by_its_key_whatever_its_address_is() => Task.Run(() => HeadlessLoop.Run(async () =>
    {
        EngineState.Reset();
        string key;
        await using (var server = await Open("one"))
        {
            Assert.True(await Peer.Meet(server.Door!));
            key = Peer.Key;
            Assert.Equal(WebOutcome.Success, await Ask(server.Door!));
            // The same server, but not through its door, so it cannot show the key that is
            // expected.
            Assert.Equal(WebOutcome.ConnectionError, await Ask(server.Address));
            Assert.Equal(["connected", "ready"], await EnterRooms(server, server.Door!));

            await using var other = await Open("other");
            Assert.Equal(WebOutcome.ConnectionError, await Ask(other.Door!));
            Assert.Equal(["disconnected: NotReached"], await EnterRooms(server, other.Door!));
        }
        // Same folder, hence the same key, although the port may be another.
        await using var again = await Open("one");
        Assert.True(await Peer.Meet(again.Door!));
        Assert.Equal(key, Peer.Key);
        return true;
    }));

    [Fact]
    public async Task A_server_without_its_certificate_lets_nobody_in()
    {
        await (await Open("one")).DisposeAsync();
        using (var sql = new Sql(Path.Combine(_folder, "one", "players.db")))
            sql.Run($"UPDATE identity SET private_key = {new byte[1]}");
        Assert.Contains("certificate", (await Assert.ThrowsAsync<IOException>(() => Open("one"))).Message);
    }

    /// <summary>
    /// Port 0 lets the system choose a free one, so Door must be read from the started server.
    /// </summary>
    private Task<GameServer> Open(string name) => GameServer.StartAsync(new ServerSettings
    {
        DataFolder = Path.Combine(_folder, name), ContentFolder = TestServer.ContentFolder, Door = new Uri("https://127.0.0.1:0"),
    });

    /// <summary>What a client of the rooms hears at the address.</summary>
    private static async Task<string[]> EnterRooms(GameServer server, Uri address)
    {
        using var player = await TestPlayer.Join(server.Address);
        var visitor = new Visitor(TimeProvider.System);
        visitor.Client.Connect(new HubServer(address, player.SessionToken));
        // The client moves only when Frame is called, so the wait itself has to drive it until it
        // is in or turned away.
        await Delay.Until(() =>
        {
            visitor.Frame();
            return visitor.Client.State is ClientState.ConnectedToMaster or ClientState.Disconnected;
        });
        return visitor.TakeHeard();
    }

    private static async Task<WebOutcome> Ask(Uri server) => (await new WebRequest(HttpMethod.Post, new Uri(server, "boot").AbsoluteUri).Send()).Outcome;
}
