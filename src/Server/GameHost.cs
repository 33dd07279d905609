using Orvel.Masters;
using Orvel.Server.Content;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Orvel.Server.Storage;
using Orvel.Server.Wire;

namespace Orvel.Server;

/// <summary>Opens the content and the players' data, and puts the parts of the server together.</summary>
sealed class GameHost : IDisposable
{
    private const string DatabaseFile = "players.db";

    private readonly Database _database;
    private readonly ContentFiles _files;

    public GameHost(ServerSettings settings)
    {
        var openDatabase = Task.Run(() => OpenDatabase(settings.DataFolder));
        var readMasters = Task.Run(() => new MasterFiles(settings.ContentFolder));
        var tables = new MasterTables();
        tables.LoadFolder(Path.Combine(settings.ContentFolder, "masters"));
        var masters = readMasters.Result;
        var world = new World(tables, ServerContent.Load(), Random.Shared);
        _files = new ContentFiles(settings.ContentFolder, masters, world);
        _database = openDatabase.Result;

        var players = new PlayerStore(_database, world, settings.Time);
        var sessions = new Sessions();
        var deliveries = new Deliveries(settings.Time);
        var api = new Api(players, sessions, deliveries, new SecretAnswers(deliveries, settings.Time), masters.Version);
        Paths.AddTo(api, new Accounts(players, sessions), masters, players);
        Front = new HttpFront(api, deliveries, _files, settings.Time, settings.ReportFault);
    }

    public HttpFront Front { get; }

    public void Dispose()
    {
        _files.Dispose();
        _database.Dispose();
    }

    private static Database OpenDatabase(string folder)
    {
        Directory.CreateDirectory(folder);
        return new Database(Path.Combine(folder, DatabaseFile));
    }
}
