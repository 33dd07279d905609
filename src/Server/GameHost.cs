using System.Security.Cryptography.X509Certificates;
using Orvel.Rooms;
using Orvel.Server.Content;
using Orvel.Server.Players;
using Orvel.Server.Rules;
using Orvel.Server.Security;
using Orvel.Server.Storage;
using Orvel.Server.Wire;

namespace Orvel.Server;

/// <summary>Opens the content and the players' data, and puts the parts of the server together.</summary>
sealed class GameHost : IDisposable
{
    private const string DatabaseFile = "players.db";

    private readonly Lazy<World> _world;
    private readonly Database _database;
    private readonly ContentFiles _files;
    private readonly Task _remembering;
    private readonly Lazy<X509Certificate2> _certificate;
    private readonly Action<Exception> _reportFault;

    public GameHost(ServerSettings settings, RoomHall hall)
    {
        _reportFault = settings.ReportFault;
        _world = new Lazy<World>(() => World.Load(settings.ContentFolder));
        var masters = new MasterFiles(settings.ContentFolder);
        _files = new ContentFiles(settings.ContentFolder, masters, _world);
        _remembering = settings.Door == null ? Task.CompletedTask : Task.Run(_files.Remember);
        Directory.CreateDirectory(settings.DataFolder);
        _database = Database.Open(Path.Combine(settings.DataFolder, DatabaseFile), settings.ReportFault);
        _certificate = new Lazy<X509Certificate2>(() => ServerCertificate.Of(_database));

        Players = new PlayerStore(_database, _world, settings.Time);
        Sessions = new Sessions(_database);
        var presence = new Presence(settings.Time);
        var api = new Api(Players, Sessions, presence, new SecretAnswers(settings.Time), masters.Version);
        Paths.AddTo(api, new Accounts(Players, Sessions, settings.Tell), masters, Players, new RankTickets(settings.Time, presence), new CoopTickets(settings.Time, presence, hall), settings.Tell);
        Front = new HttpFront(api, _files, settings);
    }

    public HttpFront Front { get; }

    /// <inheritdoc cref="Database.Recovery"/>
    public Recovery? Recovery => _database.Recovery;

    public PlayerStore Players { get; }

    public Sessions Sessions { get; }

    /// <summary>Proves to those who join that this is the server that they know.</summary>
    public X509Certificate2 Certificate => _certificate.Value;

    /// <summary>Makes what only friends need, before they are told to come: whoever lets them in hears what is wrong with it.</summary>
    /// <exception cref="IOException">It cannot be made.</exception>
    public async Task PrepareForFriends()
    {
        try { _ = Certificate; }
        catch (Exception error) { throw new IOException($"The certificate by which friends know the server cannot be made: {error.Message}", error); }
        await _remembering;
    }

    /// <summary>Begins to read the master tables for the rules, which the first requests of a client do not need yet.</summary>
    public void LoadWorld() => Watch(Task.Run(() => _world.Value));

    /// <summary>For work that nobody awaits: its error is reported.</summary>
    public void Watch(Task work) => work.ConfigureAwait(false).GetAwaiter().OnCompleted(() =>
    {
        try { work.GetAwaiter().GetResult(); }
        catch (Exception fault) { _reportFault(fault); }
    });

    public void Dispose()
    {
        if (_certificate.IsValueCreated)
            _certificate.Value.Dispose();
        _database.Dispose();
    }
}
