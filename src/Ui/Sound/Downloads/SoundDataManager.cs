using System.Globalization;
using System.Text.Json;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Knows which sounds the server has that this machine lacks, and fetches them.</summary>
public sealed class SoundDataManager
{
    private const string ListFile = "CueSheetLibrary.json", ListCopy = "sound.json";
    private const int TimeoutSeconds = 10, Attempts = 2, AttemptsForList = 3, DownloadsAtOnce = 4;

    private static readonly TimeSpan BuildZone = TimeSpan.FromHours(9);
    private static readonly JsonSerializerOptions JsonWithFields = new() { IncludeFields = true };

    private readonly Dictionary<string, int> _updateList = [];
    private SD_SoundInfo? _audioList;

    public static Uri AssetPathURL => new(ApiCrypto.CdnBaseAddress!, "sounds/");

    /// <summary>Where the files of the server's present version lie.</summary>
    public static Uri AssetVersionPath => new(AssetPathURL, Uri.EscapeDataString(ApiCrypto.AssetVersion) + "/");

    public static Uri JsonUrlPath => new(AssetVersionPath, ListFile);

    /// <summary>Reads the server's list. Where it cannot be had, the earlier one counts.</summary>
    public async Task LoadAudoList()
    {
        if (!await TryLoadList(Attempts))
            Log.Error($"sound json Download failed URLCheck : {JsonUrlPath}");
    }

    /// <summary>Reads the server's list.</summary>
    /// <exception cref="NoticeException">It cannot be had.</exception>
    public async Task LoadAudioListAsync(CancellationToken token = default)
    {
        if (!await TryLoadList(AttemptsForList, token))
            throw new NoticeException($"[Sound] Failed : download sound json. 404 not found -> url : {JsonUrlPath}");
    }

    /// <summary>Adds to the update list what is missing here or older than on the server.</summary>
    public void SetReserveSoundDownloadList()
    {
        foreach (var sheet in _audioList?.cueSheets ?? [])
        {
            if (sheet.Size is not { } size)
                continue;
            Reserve(sheet.ACB, size, sheet.BuildDate);
            Reserve(sheet.AWB, 0, sheet.BuildDate);
        }
    }

    /// <summary>The files to fetch, and their sizes.</summary>
    public IReadOnlyDictionary<string, int> GetUpdateList() => _updateList;

    /// <summary>Fetches those of the files that are on the update list, a few at a time.</summary>
    /// <param name="progress">Told the size of each file that has arrived.</param>
    /// <exception cref="SoundDownloadException">A file could not be had. What has arrived stays.</exception>
    public Task Preload(IEnumerable<string> audioList, Action<long>? progress = null, CancellationToken token = default)
    {
        var waiting = new Queue<string>(audioList.Where(_updateList.ContainsKey));
        return Task.WhenAll(Enumerable.Range(0, DownloadsAtOnce).Select(_ => FetchNext()));

        async Task FetchNext()
        {
            while (waiting.TryDequeue(out var file))
            {
                token.ThrowIfCancellationRequested();
                try
                {
                    await Fetch(file);
                }
                catch (SoundDownloadException)
                {
                    waiting.Clear();
                    throw;
                }
                if (_updateList.Remove(file, out var size))
                    progress?.Invoke(size);
            }
        }
    }

    /// <summary>Forgets all that was downloaded.</summary>
    public static Task ClearCache()
    {
        var (folder, list) = (SoundAssets.DownloadFolder, Path.Combine(Folders.Persistent, "_" + ListCopy));
        return Background.Run(() =>
        {
            SafeFile.DeleteFolder(folder);
            File.Delete(list);
        });
    }

    private async Task<bool> TryLoadList(int attempts, CancellationToken token = default)
    {
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            var answer = await Get(JsonUrlPath).WaitAsync(token);
            if (answer.Outcome == WebOutcome.Success)
            {
                _audioList = JsonSerializer.Deserialize<SD_SoundInfo>(answer.Bytes, JsonWithFields);
                LocalFileManager.writeDataToPersist(ListCopy, _audioList);
                return true;
            }
            Log.Error($"{answer.Address}:{answer.Error} retry count:{attempt} ");
        }
        return false;
    }

    /// <summary>The server names files, never folders.</summary>
    private void Reserve(string? file, int size, string buildDate)
    {
        if (!string.IsNullOrEmpty(file) && Path.GetFileName(file) == file && !file.StartsWith('.') && IsOutdated(file, buildDate))
            _updateList.TryAdd(file, size);
    }

    private static bool IsOutdated(string file, string buildDate)
    {
        var written = new DateTimeOffset(File.GetLastWriteTimeUtc(SoundAssets.GetAssetPath(file))).ToOffset(BuildZone);
        return string.CompareOrdinal(written.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture), buildDate) < 0;
    }

    private static Task<WebRequest> Get(Uri address) => new WebRequest(HttpMethod.Get, address.AbsoluteUri) { TimeoutSeconds = TimeoutSeconds }.Send();

    private static async Task Fetch(string file)
    {
        var data = await Download(new Uri(AssetVersionPath, Uri.EscapeDataString(file)));
        try
        {
            await LocalFileManager.SaveFileAsync(SoundAssets.DownloadPath(file), data);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"ファイル保存失敗 : {SoundAssets.DownloadPath(file)} ({error.Message})");
            throw new SoundDownloadException(DefineNetwork.ErrorCode.FatalError);
        }
    }

    private static async Task<byte[]> Download(Uri address)
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var answer = await Get(address);
            if (answer.Outcome == WebOutcome.Success)
                return answer.Bytes;
            Log.Warning($"サウンドダウンロード失敗 : {answer.Outcome}  URL {address}");
        }
        throw new SoundDownloadException(DefineNetwork.ErrorCode.NetworkError);
    }
}
