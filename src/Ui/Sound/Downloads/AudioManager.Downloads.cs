using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Sounds of the server that this machine lacks. Files are chosen by parts of their names.</summary>
public sealed partial class AudioManager
{
    private readonly SoundDataManager soundDataManager = new();

    public Task InitializationAudioList() => soundDataManager.LoadAudoList();

    /// <exception cref="NoticeException">The server's list cannot be had.</exception>
    public Task InitializeAudioListAsync(CancellationToken token = default) => soundDataManager.LoadAudioListAsync(token);

    public void SetReserveSoundDownloadList() => soundDataManager.SetReserveSoundDownloadList();

    public IReadOnlyDictionary<string, int> GetReserveSoundDownloadList() => soundDataManager.GetUpdateList();

    public long GetReserveSoundDownloadSize(List<string> specifyList) => Select(specifyList).Sum(static file => (long)file.Value);

    /// <summary>What is to be fetched of the files that are meant; without an answer of the server, of those it has named before.</summary>
    /// <param name="callback">Told the bytes of all together.</param>
    /// <param name="errorCallback">Told true when the server's list cannot be read.</param>
    public async Task<List<string>> GetSoundDownLoadList(List<string>? specifyList = null, Action<long>? callback = null, Action<bool>? errorCallback = null)
    {
        if (specifyList == null)
            return [];
        try
        {
            await InitializationAudioList();
        }
        catch (Exception error)
        {
            Log.Error(error.ToString());
            errorCallback?.Invoke(true);
        }
        var info = Reserve(specifyList);
        callback?.Invoke(info.DlSize);
        return info.DlList;
    }

    /// <summary>What is to be fetched of the files that are meant.</summary>
    /// <exception cref="NoticeException">The server's list cannot be had.</exception>
    public async Task<SoundDownloadInfo> GetSoundDownloadListAsync(List<string>? specifyList = null, CancellationToken token = default)
    {
        if (specifyList == null)
            return new SoundDownloadInfo([], 0);
        await InitializeAudioListAsync(token);
        return Reserve(specifyList);
    }

    /// <summary>Fetches files, and calls when they are there or one could not be had.</summary>
    public void Preload(
        List<string> listText, Action? callback = null, Action<DefineNetwork.ErrorCode>? errorCallback = null, Action<long>? Progrress = null)
    {
        Fetch().Forget(this);

        async Task Fetch()
        {
            try
            {
                await SoundDownloadAsync(listText, Progrress);
            }
            catch (SoundDownloadException error)
            {
                errorCallback?.Invoke(error.Code);
                return;
            }
            callback?.Invoke();
        }
    }

    /// <summary>Fetches files. Of success and failure it tells the callbacks, and ends in both cases.</summary>
    public async Task SoundDownload(List<string> DLList, Action<bool>? callback, Action<bool, string>? errorCallBack, Action<long>? progress)
    {
        try
        {
            await SoundDownloadAsync(DLList, progress);
        }
        catch (SoundDownloadException error)
        {
            errorCallBack?.Invoke(true, error.Message);
            return;
        }
        callback?.Invoke(true);
    }

    /// <summary>Fetches files.</summary>
    /// <param name="onUpdateProgress">Told the bytes of each that has arrived.</param>
    /// <exception cref="SoundDownloadException">One of them could not be had.</exception>
    public Task SoundDownloadAsync(List<string> dlList, Action<long>? onUpdateProgress = null, CancellationToken token = default) =>
        soundDataManager.Preload(dlList, onUpdateProgress, token);

    /// <summary>Forgets all that was downloaded.</summary>
    public static Task ClearCacheAsync() => SoundDataManager.ClearCache();

    private SoundDownloadInfo Reserve(List<string> specifyList)
    {
        SetReserveSoundDownloadList();
        return new SoundDownloadInfo([.. Select(specifyList).Select(static file => file.Key)], GetReserveSoundDownloadSize(specifyList));
    }

    private IEnumerable<KeyValuePair<string, int>> Select(List<string> fragments) =>
        soundDataManager.GetUpdateList().Where(file => fragments.Exists(fragment => file.Key.Contains(fragment, StringComparison.Ordinal)));
}
