using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// The content of another machine's server. <see cref="LoadAssetBundleJson"/> learns at each login what it has; the bundles that
/// differ from the shipped ones are fetched ahead, or at the latest when something in them is to be shown. Bundles are chosen by
/// texts that their first asset's name contains.
/// </summary>
public sealed partial class AssetBundleManager
{
    private const int MAXPARALLELCOUNT_DEFAULT = 4;

    /// <summary>The content that was shipped is the right one: there is nothing to download.</summary>
    public bool UseLocalData { get; set; } = true;

    public bool IsAssetlistLoaded => Ludria.State == AssetBundlesFeatureState.Ready;

    public static Uri AssetPathURL => new(ApiCrypto.CdnBaseAddress!, "assets/");

    public static Uri AssetVersionPath => new(AssetPathURL, Uri.EscapeDataString(ApiCrypto.AssetVersion) + "/");

    /// <summary>Where the server keeps its content.</summary>
    public static Uri AssetPlatformPath => new(AssetVersionPath, ApiCrypto.GetPlatformName() + "/");

    public static Uri JsonUrlPath => new(AssetPlatformPath, AssetBundleList.FileName);

    /// <exception cref="AssetBundleException">The list could not be had.</exception>
    public async Task LoadAssetBundleJson(CancellationToken token = default)
    {
        ClearAssetbundleList();
        if (UseLocalData)
            return;
        try { await Ludria.AssetBundle_DownloadAssetBundleListFromUrlManually(JsonUrlPath, token); }
        catch (ListDownloadException error)
        {
            Log.Error($"DownLoadError (check URL : {JsonUrlPath} ) {error.Message}");
            throw new AssetBundleException(error.Message, CodeOf(error.Error), error);
        }
    }

    /// <summary>Everything is as it was shipped again.</summary>
    public void ClearAssetbundleList()
    {
        if (IsAssetlistLoaded)
            Ludria.AssetBundle_DiscardAssetBundleList();
    }

    /// <summary>First assets of the bundles that are meant.</summary>
    public List<string> GetAssetDownloadList(IEnumerable<string> fragments) => FirstAssets(x => fragments.Any(x.Contains));

    public List<string> GetAsseItemtFromID(string id) => GetAssetDownloadList([id]);

    public List<string> GetAssetItemFromIds(IEnumerable<string> ids) => GetAssetDownloadList(ids);

    public List<string> GetCharacterAssetFromID(int id) => GetAssetDownloadList([id.ToString()]);

    /// <summary>First assets of all other bundles.</summary>
    public List<string> GetCeparatedList(IEnumerable<string> fragments) => FirstAssets(x => !fragments.Any(x.Contains));

    /// <summary>Bytes of these bundles that are not on this machine yet.</summary>
    public long GetAssetBundlesSizeOnly(IEnumerable<string> fragments) => Ludria.GetAssetBundlesSizeOnly(fragments);

    public Task<long> GetAssetBundlesSizeOnlyAsync(IEnumerable<string> fragments) => Background.Run(() => GetAssetBundlesSizeOnly(fragments));

    /// <summary>All bundles, and the bytes of those that are not on this machine yet.</summary>
    public Task<(AssetBundleInfo[] Bundles, long Size)> GetNonDownloadAssetBundleInfo() => Background.Run(Ludria.GetNonDownloadAssetBundleInfo);

    public AssetBundleInfo[] GetAssetBundleInfos() => Ludria.GetAssetBundlInfos(AssetBundleList.Identity);

    public long GetAssetBundlSize(string bundleName) => GetAssetBundleInfos().FirstOrDefault(x => x.bundleName == bundleName)?.size ?? 0;

    public long GetAssetBundlesWeight(IEnumerable<string> bundleNames) => Ludria.AssetBundle_GetAssetBundlesWeight(bundleNames);

    /// <summary>Fetches what is missing of these bundles.</summary>
    /// <param name="progress">Told the share that has arrived, from 0 to 1.</param>
    /// <exception cref="AssetBundleException">Something could not be had. What has arrived stays.</exception>
    public async Task PreLoad(PreloadList list, Action<double>? progress = null, CancellationToken token = default)
    {
        if (!UseLocalData)
        {
            try { await Ludria.AssetBundle_PreloadByList(list, null, (arrived, whole) => progress?.Invoke(arrived / whole), MAXPARALLELCOUNT_DEFAULT, token); }
            catch (AssetBundleLoadException error)
            {
                Log.Error($"failed to preload assetBundle:{error.Message}");
                throw new AssetBundleException(error.Message, CodeOf(error.Error), error);
            }
            catch (IOException error)
            {
                throw new AssetBundleException(error.Message, DefineNetwork.ErrorCode.StorageError, error);
            }
        }
        progress?.Invoke(1);
    }

    /// <inheritdoc cref="PreLoad(PreloadList, Action{double}?, CancellationToken)"/>
    public Task PreLoad(PreloadListData data, Action<double>? progress = null, CancellationToken token = default) =>
        PreLoad(new PreloadList(data.listName, [.. data.preloadAssetBundleList]), progress, token);

    /// <inheritdoc cref="PreLoad(PreloadList, Action{double}?, CancellationToken)"/>
    public Task PreLoadAll(Action<double>? progress = null, CancellationToken token = default) => PreLoadSelectFile([""], progress, token);

    /// <inheritdoc cref="PreLoad(PreloadList, Action{double}?, CancellationToken)"/>
    public Task PreLoadSelectFile(IEnumerable<string> fragments, Action<double>? progress = null, CancellationToken token = default) =>
        PreLoad(new PreloadList("loadAll", [.. GetAssetBundleInfos().Where(x => fragments.Any(x.assetNames[0].Contains)).Select(static x => x.bundleName)]), progress, token);

    /// <summary>Forgets all that was fetched; the shipped content remains.</summary>
    public static Task ClearCacheAsync()
    {
        Ludria.AssetBundle_DiscardAssetBundleList();
        return Background.Run(Ludria.AssetBundle_DeleteAllStorageCache);
    }

    private List<string> FirstAssets(Func<string, bool> isMeant) => [.. GetAssetBundleInfos().Select(static x => x.assetNames[0]).Where(isMeant)];

    /// <summary>Worth another attempt are a missing connection, and content that has changed since the server told what it has.</summary>
    private static DefineNetwork.ErrorCode CodeOf(AssetBundleLoadError error) =>
        error is AssetBundleLoadError.DownloadFailed or AssetBundleLoadError.NotContainedAssetBundle or AssetBundleLoadError.CrcMismatched ? DefineNetwork.ErrorCode.NetworkError : DefineNetwork.ErrorCode.FatalError;

    private static DefineNetwork.ErrorCode CodeOf(ListDownloadError error) =>
        error is ListDownloadError.LudriaNotReady or ListDownloadError.NotCointainedInRuntimeManifestOrOther ? DefineNetwork.ErrorCode.FatalError : DefineNetwork.ErrorCode.NetworkError;
}
