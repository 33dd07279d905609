using System.Runtime.CompilerServices;
using Orvel.Server.Players;

namespace Orvel.Server.Tests;

/// <summary>A server with the real content and players of its own.</summary>
public sealed class TestServer : IAsyncDisposable
{
    private readonly string _folder;
    private readonly GameServer _server;

    private TestServer(string folder, TestClock clock, GameServer server)
    {
        _folder = folder;
        Clock = clock;
        _server = server;
    }

    public static string ContentFolder { get; } = FindContent();

    public TestClock Clock { get; }

    public Uri Address => _server.Address;

    internal PlayerStore Players => _server.Players;

    public static async Task<TestServer> Start()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-server-").FullName;
        var clock = new TestClock();
        var server = await GameServer.StartAsync(new ServerSettings { DataFolder = folder, ContentFolder = ContentFolder, Time = clock });
        return new TestServer(folder, clock, server);
    }

    public Task<TestPlayer> Join(string name = "トルニ") => TestPlayer.Join(Address, Clock, name);

    /// <summary>Puts an account into the state that a test begins with.</summary>
    internal void Arrange(TestPlayer player, Action<Account> change) =>
        Players.Transact(transaction => change(transaction.Open(player.Id)));

    public async ValueTask DisposeAsync()
    {
        await _server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    private static string FindContent([CallerFilePath] string here = "") =>
        Path.GetFullPath(Path.Combine(here, "../../../artifacts/content"));
}
