using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Fetches everything at once, so that nothing has to be fetched while somebody plays.</summary>
public static class BatchDownloadSystem
{
    /// <summary>The player has fetched everything and it is still here, or he plays at home, where everything is.</summary>
    public static bool IsDone
    {
        get => AssetBundleManager.Instance.UseLocalData || (CommonPlayerPrefs.GetInt(DefineEtc.ALL_DOWNLOAD_STATUS_KEY) != 0 && Ludria.AssetBundle_NotCachedBundleNames().Length == 0);
        private set => CommonPlayerPrefs.SetInt(DefineEtc.ALL_DOWNLOAD_STATUS_KEY, value ? 1 : 0);
    }

    /// <exception cref="AudioDownloadFailedException">The sounds could not be listed.</exception>
    public static async Task<BatchDownloadInfo> GetAllDownloadSizeAndListAsync(CancellationToken token = default)
    {
        var (bundles, size) = await AssetBundleManager.Instance.GetNonDownloadAssetBundleInfo();
        var (sounds, soundSize) = await GetAllSoundAssetSizeAndList(token);
        return new BatchDownloadInfo(size, soundSize, new PreloadList(AssetBundleList.Identity, [.. bundles.Select(static x => x.bundleName)]), sounds);
    }

    /// <inheritdoc cref="GetAllDownloadSizeAndListAsync"/>
    public static async Task<(List<string> Sounds, long Size)> GetAllSoundAssetSizeAndList(CancellationToken token = default)
    {
        if (AssetBundleManager.Instance.UseLocalData)
            return ([], 0);
        try
        {
            var (sounds, size) = await AudioManager.Instance.GetSoundDownloadListAsync([SoundAssets.Extension, SoundAssets.StreamExtension], token);
            return (sounds, size);
        }
        catch (NoticeException error)
        {
            Log.Error($"[Sound] {error.Message}");
            throw new AudioDownloadFailedException(error.Message);
        }
    }

    /// <param name="progress">Told the share that has arrived, from 0 to 1.</param>
    /// <exception cref="AssetDownloadFailedException">A bundle could not be had. What has arrived stays.</exception>
    /// <exception cref="SoundDownloadException">A sound could not be had.</exception>
    public static async Task DownloadAllAsync(BatchDownloadInfo info, Action<double>? progress = null, CancellationToken token = default)
    {
        double whole = Math.Max(info.DownloadSize, 1);
        await DownloadAll_AssetBundleAsync(info, share => progress?.Invoke(info.AssetSize * share / whole), token);
        await DownloadAll_SoundAssetAsync(info, share => progress?.Invoke((info.AssetSize + info.SoundSize * share) / whole), token);
        progress?.Invoke(1);
        IsDone = true;
    }

    public static async Task DownloadAll_AssetBundleAsync(BatchDownloadInfo info, Action<double>? progress = null, CancellationToken token = default)
    {
        try { await AssetBundleManager.Instance.PreLoad(info.PreloadList, progress, token); }
        catch (AssetBundleException error) { throw new AssetDownloadFailedException(error.Code.ToString()); }
    }

    public static Task DownloadAll_SoundAssetAsync(BatchDownloadInfo info, Action<double>? progress = null, CancellationToken token = default)
    {
        double arrived = 0;
        return AudioManager.Instance.SoundDownloadAsync(info.SoundList, bytes => progress?.Invoke((arrived += bytes) / Math.Max(info.SoundSize, 1)), token);
    }
}
