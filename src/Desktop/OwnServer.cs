using System.Text;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Server;

namespace Orvel;

/// <summary>
/// The game server of a data folder. It starts beside whatever else is starting. Whoever plays while another program serves
/// friends with the same data plays on that server.
/// </summary>
internal sealed class OwnServer : IDisposable
{
    private const string AddressFile = "address";
    private const int MillisecondsBetweenLooks = 100;

    private static readonly string Folder = PlayerFolder.OwnServer;

    private readonly Action<string> _tell;
    private readonly Uri? _door;
    private Task<Uri> _start;
    private FolderLock? _folder;
    private GameServer? _server;

    /// <param name="door">Where friends join; none lets nobody in.</param>
    /// <param name="tell">Told who comes and what is refused.</param>
    public OwnServer(Uri? door = null, Action<string>? tell = null)
    {
        (_door, _tell) = (door, tell ?? (static _ => { }));
        _start = Task.Run(Start);
    }

    /// <summary>Where friends join; known when the server listens.</summary>
    public Uri? Door => _server?.Door;

    /// <summary>
    /// Where this machine plays; known when the server listens. Whoever played on the server of another program plays on his own
    /// once that one has ended.
    /// </summary>
    /// <exception cref="NoServerException">It could not start.</exception>
    public async Task<Uri> Address()
    {
        if (_start.IsCompletedSuccessfully && _server == null)
            _start = Task.Run(Start);
        try { return await _start.ConfigureAwait(false); }
        catch (Exception error) { throw new NoServerException($"The game's server could not start: {error.Message}", Explain(error), error); }
    }

    /// <summary>Waits for the server's end on another thread: no frame runs any more that could go on with it here.</summary>
    public void Dispose()
    {
        if (_server != null)
            Task.Run(async () => await _server.DisposeAsync()).Wait();
        _folder?.Dispose();
    }

    private void Tell(Recovery recovery)
    {
        _tell($"The players' data could not be read. It is that of {recovery.CopiedAt.ToLocalTime():g} now, from its copy. {(recovery.DamagedFile == "" ? "" : $"The damaged file is '{recovery.DamagedFile}'.")}");
        var kept = recovery.DamagedFile == "" ? "" : $"\n\nよめなかったファイル：\n{recovery.DamagedFile}";
        Ludria.Remark = $"これまでの記録が よめなかったので、\n{recovery.CopiedAt.ToLocalTime():M月d日 H:mm} の控えから\nもどしました。{kept}";
    }

    private static string Explain(Exception error) => error switch
    {
        PlayersDataException { Fault: PlayersDataFault.Damaged, File: var file } =>
            $"これまでの記録が こわれています。\n{file}\n\nファイルは そのまま のこしてあります。\n控えがあれば、これと とりかえてください。\nべつの場所へ うつすと、はじめから遊べます。",
        PlayersDataException { Fault: PlayersDataFault.Newer, File: var file } =>
            $"これまでの記録は、もっと新しい\nバージョンの ゲームのものです。\nゲームを 更新してください。\n\n{file}",
        PlayersDataException { File: var file } =>
            $"これまでの記録を ひらけません。\n{file}\n\n{DiskUtils.Advice}",
        _ when DiskUtils.IsToBlame(error) => $"{Folder}\n\n{DiskUtils.Advice}",
        _ => error.Message,
    };

    private async Task<Uri> Start()
    {
        var addressFile = Path.Combine(Folder, AddressFile);
        while ((_folder = FolderLock.Take(Folder)) == null)
        {
            if (_door != null)
                throw new IOException($"another one runs already with the data in '{Folders.Persistent}'. End it first; the game can be started again beside this one.");
            if (File.Exists(addressFile))
                return new Uri(await File.ReadAllTextAsync(addressFile));
            await Task.Delay(MillisecondsBetweenLooks);
        }
        var earlier = File.Exists(addressFile) && Uri.TryCreate(await File.ReadAllTextAsync(addressFile), UriKind.Absolute, out var known) ? known.Port : 0;
        File.Delete(addressFile);
        _server = await GameServer.StartAsync(new ServerSettings
        {
            DataFolder = Folder, ContentFolder = Folders.Content, Time = new GameTime(), Port = earlier, Door = _door, Tell = _tell,
        });
        if (_server.Recovery is { } recovery)
            Tell(recovery);
        SafeFile.Write(addressFile, Encoding.UTF8.GetBytes(_server.Address.AbsoluteUri));
        return _server.Address;
    }
}
