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
    private const int Looks = 100, MillisecondsBetweenLooks = 100;

    private static readonly string Folder = PlayerFolder.OwnServer;
    private static readonly string AddressPath = Path.Combine(Folder, AddressFile);

    private readonly Action<string> _tell;
    private readonly Uri? _door;
    private Task<Uri> _start;
    private FolderLock? _folder;
    private GameServer? _server;

    /// <param name="door">Where friends join; none lets nobody in.</param>
    /// <param name="tell">Told who comes, who is reported and what is refused.</param>
    public OwnServer(Uri? door = null, Action<string>? tell = null)
    {
        (_door, _tell) = (door, tell ?? (static _ => { }));
        _start = Task.Run(Start);
    }

    /// <summary>Where friends join; known when the server listens.</summary>
    public Uri? Door => _server?.Door;

    /// <summary>
    /// Where this machine plays; known when the server listens. Whoever played on the server of another program plays on his own
    /// once that one has ended, and a start that has failed is tried again.
    /// </summary>
    /// <exception cref="NoServerException">It could not start.</exception>
    public async Task<Uri> Address()
    {
        if (_start.IsCompleted && _server == null)
            _start = Task.Run(Start);
        try { return await _start.ConfigureAwait(false); }
        catch (Exception error) { throw new NoServerException($"The game's server could not start: {error.Message}", Explain(error), error); }
    }

    /// <summary>Waits for the server's end on another thread: no frame runs any more that could go on with it here.</summary>
    public void Dispose() => Task.Run(End).Wait();

    private async Task End()
    {
        if (_server != null)
            await _server.DisposeAsync();
        _folder?.Dispose();
        (_server, _folder) = (null, null);
    }

    private void Tell(Recovery recovery)
    {
        _tell($"Some of the players' data could not be read. It is as it was at {recovery.CopiedAt.ToLocalTime():g}, from the copy. {(recovery.DamagedFile == "" ? "" : $"The damaged file is '{recovery.DamagedFile}'.")}");
        var kept = recovery.DamagedFile == "" ? "" : $"\n\nよめなかったファイル：\n{recovery.DamagedFile}";
        Ludria.Remark = $"よめない記録が あったので、\n{recovery.CopiedAt.ToLocalTime():M月d日 H:mm} の控えから\nもどしました。{kept}";
    }

    private static string Explain(Exception error) => error switch
    {
        PlayersDataException { Fault: PlayersDataFault.Damaged, File: var file } =>
            $"これまでの記録が こわれています。\n{file}\n\nファイルは そのまま のこしてあります。\n控えがあれば、これと とりかえてください。\nべつの場所へ うつすと、はじめから遊べます。",
        PlayersDataException { Fault: PlayersDataFault.Newer, File: var file } =>
            $"これまでの記録は、もっと新しい\nバージョンの ゲームのものです。\nゲームを 更新してください。\n\n{file}",
        PlayersDataException { File: var file } =>
            $"これまでの記録を ひらけません。\n{file}\n\n{DiskUtils.Advice}",
        FolderInUseException => $"ほかの プログラムが、\nこのフォルダを つかっています。\n{Folder}\n\nそのプログラムを おわらせてから、\nゲームを 開きなおしてください。",
        _ when DiskUtils.IsToBlame(error) => $"{Folder}\n\n{DiskUtils.Advice}",
        _ => error.Message,
    };

    private async Task<Uri> Start()
    {
        try { return await Open(); }
        catch
        {
            await End();
            throw;
        }
    }

    private async Task<Uri> Open()
    {
        if (_door != null)
            _folder = await FolderLock.TakeSoon(Folder)
                ?? throw new IOException($"another one runs already with the data in '{Folders.Persistent}'. End it first; the game can be started again beside this one.");
        else if (await FindOther() is { } other)
            return other;
        var earlier = File.Exists(AddressPath) && Uri.TryCreate(await File.ReadAllTextAsync(AddressPath), UriKind.Absolute, out var known) ? known.Port : 0;
        File.Delete(AddressPath);
        _server = await GameServer.StartAsync(new ServerSettings
        {
            DataFolder = Folder, ContentFolder = Folders.Content, Time = new GameTime(), Port = earlier, Door = _door, Tell = _tell,
            ReportFault = static fault => Log.Error($"{fault}"),
        });
        if (_server.Recovery is { } recovery)
            Tell(recovery);
        SafeFile.Write(AddressPath, Encoding.UTF8.GetBytes(_server.Address.AbsoluteUri));
        return _server.Address;
    }

    /// <summary>Where another program serves the folder, once it listens; none when the folder is free.</summary>
    private async Task<Uri?> FindOther()
    {
        for (var looks = 1; (_folder = FolderLock.Take(Folder)) == null; looks++)
        {
            if (File.Exists(AddressPath))
                return new Uri(await File.ReadAllTextAsync(AddressPath));
            if (looks == Looks)
                throw new FolderInUseException(Folder);
            await Task.Delay(MillisecondsBetweenLooks);
        }
        return null;
    }
}
