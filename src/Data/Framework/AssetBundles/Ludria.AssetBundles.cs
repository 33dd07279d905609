/*
 * Keeps the server's list of bundles and passes questions about it to the current loader. Taking
 * over a list moves State to ListDownoading, hands the list to the loader, stores it and ends in
 * Ready; discarding it puts a fresh loader in place and returns State to None. Bundles are fetched
 * through a preloader and taken into use afterwards. State and the loader are static and shared
 * with the request code of this class, which names the resource version and accepts newer lists
 * only while State is Ready.
 */
using System.Text.Json;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>The content of the server: its list, and the bundles that it names.</summary>
public static partial class Ludria
{
    /// <summary>The longest silence while a bundle is fetched.</summary>
    internal const int BUNDLE_TIMEOUT_SEC = 10;

    private const string ListDomain = "assetbundles";

    /// <summary>
    /// Discarding the list replaces this object instead of emptying it, so read the field anew and
    /// don't hold on to a copy.
    /// </summary>
    private static AssetBundleLoader _assetBundleLoader = new();

    public static AssetBundlesFeatureState State { get; private set; }

    /// <summary>
    /// Made anew on each read, so it works with the loader of that moment; a run already under way
    /// keeps the loader it began with.
    /// </summary>
    private static AssetBundlePreloader Preloader => new(_assetBundleLoader);

    /// <summary>Takes over the list that lies at an address; the bundles lie beside it.</summary>
    /// <exception cref="ListDownloadException">It cannot be had or used.</exception>
    public static async Task AssetBundle_DownloadAssetBundleListFromUrlManually(Uri address, CancellationToken token = default)
    {
        // Stands before the try, so a refused call doesn't reach the finally and reset the State
        // of the download that is still running.
        if (State == AssetBundlesFeatureState.ListDownoading)
            throw new ListDownloadException(ListDownloadError.AlreadyDownloading, "already downloading another AssetBundleList. please wait finish downloading.");
        // The state to return to. A failed update from Ready ends in Ready again and a failed
        // first download in None; only the last step of the try changes it to Ready.
        var before = State;
        State = AssetBundlesFeatureState.ListDownoading;
        try
        {
            // Cancelling ends the wait, not the request itself, and reaches the caller as an
            // OperationCanceledException, not as a ListDownloadException.
            var list = await RequestList(address).WaitAsync(token);
            // Awaited, so the cache is prepared and rid of damaged bundles before the loader gets
            // the new list.
            await Engine.Background.Run(() =>
            {
                AssetBundleCache.Prepare();
                AssetBundleCache.DropDamaged();
            });
            _assetBundleLoader.UpdateAssetBundleList(list, address);
            Persist_Update(ListDomain, list.identity, JsonSerializer.Serialize(list));
            RememberVersion(list);
            before = AssetBundlesFeatureState.Ready;
        }
        catch (InvalidDataException error)
        {
            throw new ListDownloadException(ListDownloadError.NotCointainedInRuntimeManifestOrOther, error.Message, error);
        }
        finally
        {
            State = before;
        }
    }

    /// <summary>Forgets the list; everything is as it was shipped.</summary>
    public static void AssetBundle_DiscardAssetBundleList()
    {
        Persist_DeleteByDomain(ListDomain);
        Manifest_RestoreRuntimeManifest();
        (_assetBundleLoader, State) = (new AssetBundleLoader(), AssetBundlesFeatureState.None);
        Engine.Resources.Bring = null;
        if (Engine.Resources.Overlays.Count > 0)
            Engine.Resources.Overlays = [];
    }

    /// <summary>Forgets the list and all that was fetched.</summary>
    public static void AssetBundle_FactoryReset()
    {
        // The list goes first, so it is no longer in use when the stored bundles are cleared.
        AssetBundle_DiscardAssetBundleList();
        AssetBundle_DeleteAllStorageCache();
    }

    public static void AssetBundle_DeleteAllStorageCache() => AssetBundleCache.Clear();

    /// <summary>Fetches what is missing of these bundles, and takes it into use.</summary>
    /// <inheritdoc cref="AssetBundlePreloader.PreloadItem"/>
    public static async Task AssetBundle_PreloadByList(
        PreloadList list, Func<IReadOnlyList<string>, Task<bool>>? onBeforePreloading, Action<double, double>? progress, int maxParallelCount, CancellationToken token = default)
    {
        // The finally also runs after a failure or a cancelled run, so bundles that arrived before
        // it are still taken into use.
        try { await Preloader.PreloadItem(list, onBeforePreloading, progress, maxParallelCount, token); }
        finally { _assetBundleLoader.UseWhatIsHere(); }
    }

    /// <summary>The lists that were taken over, as they are stored.</summary>
    public static AssetBundleList[] AssetBundle_AssetBundleLists() =>
        [.. Persist_FileNamesInDomain(ListDomain).Select(static x => JsonSerializer.Deserialize<AssetBundleList>(File.ReadAllText(x))!)];

    public static bool AssetBundle_IsAssetExist(string assetName) => _assetBundleLoader.IsAssetExists(assetName);

    public static bool AssetBundle_IsAssetBundleExist(string bundleName) => _assetBundleLoader.IsBundleExists(bundleName);

    public static long AssetBundle_GetAssetBundlesWeight(IEnumerable<string> bundleNames) => _assetBundleLoader.GetAssetBundlesWeight(bundleNames);

    public static string[] AssetBundle_CachedBundleNames() => [.. _assetBundleLoader.GetWholeBundleNames().Where(_assetBundleLoader.IsAssetBundleCachedOnStorage)];

    /// <summary>
    /// The whole list less the cached names: with a, b and c listed and b cached, it gives a and c.
    /// </summary>
    public static string[] AssetBundle_NotCachedBundleNames() => [.. _assetBundleLoader.GetWholeBundleNames().Except(AssetBundle_CachedBundleNames())];

    /// <summary>
    /// An unknown identity gives an empty array, not null.
    /// </summary>
    public static AssetBundleInfo[] GetAssetBundlInfos(string identity) => _assetBundleLoader.GetAssetBundleListByIdentity(identity)?.assetBundles ?? [];

    /// <inheritdoc cref="AssetBundlePreloader.GetAssetBundlesSizeOnly"/>
    public static long GetAssetBundlesSizeOnly(IEnumerable<string> fragments) => Preloader.GetAssetBundlesSizeOnly(fragments);

    /// <inheritdoc cref="AssetBundlePreloader.GetNonDownloadedAssetBundleInfo"/>
    public static (AssetBundleInfo[] Bundles, long Size) GetNonDownloadAssetBundleInfo() => Preloader.GetNonDownloadedAssetBundleInfo();

    private static async Task<AssetBundleList> RequestList(Uri address)
    {
        var request = new AssetBundlePathRequestAPI(address.AbsoluteUri);
        try
        {
            // Null follows a failed request, but also a file that holds just the JSON word null.
            // Only a lost connection counts as FailedToDownload; other causes count as an unusable
            // list.
            return await request.Request<AssetBundleList>() ?? throw new ListDownloadException(
                request.error == DefineNetwork.ErrorCode.NetworkError ? ListDownloadError.FailedToDownload : ListDownloadError.NotCointainedInRuntimeManifestOrOther,
                $"The list of the content cannot be had from {address}.");
        }
        catch (JsonException error)
        {
            // Changed to the type that the download method catches, so unreadable JSON reaches its
            // caller as a ListDownloadException.
            throw new InvalidDataException($"The list of the content cannot be read: {error.Message}", error);
        }
    }
}
