using System.Runtime.CompilerServices;
using Orvel.Masters;
using Orvel.Server.Players;

namespace Orvel.Server.Tests;

/// <summary>A server with the real content and players of its own.</summary>
public sealed class TestServer : IAsyncDisposable
{
    private readonly ServerSettings _settings;
    private GameServer _server;

    private TestServer(ServerSettings settings, TestClock clock, GameServer server)
    {
        _settings = settings;
        Clock = clock;
        _server = server;
    }

    public static string ContentFolder { get; } = FindContent();

    public TestClock Clock { get; }

    public Uri Address => _server.Address;

    /// <summary>The players' data, which can be looked at while the server runs.</summary>
    public string File => Path.Combine(_settings.DataFolder, "players.db");

    internal PlayerStore Players => _server.Players;

    internal MasterTables Masters => Players.Transact(static x => x.World.Masters);

    /// <param name="tell">Told what whoever runs the server reads.</param>
    public static async Task<TestServer> Start(Action<string>? tell = null)
    {
        var folder = Directory.CreateTempSubdirectory("orvel-server-").FullName;
        var clock = new TestClock();
        var settings = new ServerSettings { DataFolder = folder, ContentFolder = ContentFolder, Time = clock, Tell = tell ?? (static _ => { }) };
        return new TestServer(settings, clock, await GameServer.StartAsync(settings));
    }

    /// <summary>It may have another address afterwards.</summary>
    public async Task Restart()
    {
        await _server.DisposeAsync();
        _server = await GameServer.StartAsync(_settings);
    }

    public Task<TestPlayer> Join(string name = "トルニ") => TestPlayer.Join(Address, Clock, name);

    /// <summary>Puts an account into the state that a test begins with.</summary>
    internal void Arrange(TestPlayer player, Action<Account> change) =>
        Players.Transact(transaction => change(transaction.Open(player.Id)));

    public async ValueTask DisposeAsync()
    {
        await _server.DisposeAsync();
        Directory.Delete(_settings.DataFolder, recursive: true);
    }

    private static string FindContent([CallerFilePath] string here = "") =>
        Path.GetFullPath(Path.Combine(here, "../../../artifacts/content"));
}
