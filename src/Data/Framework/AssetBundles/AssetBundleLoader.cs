using System.Collections.Concurrent;
using Orvel.Engine;
using Orvel.Messages;
using HttpStatusCode = System.Net.HttpStatusCode;

namespace Orvel.Game;

/// <summary>Knows which bundle holds an asset, and brings bundles to this machine. Each is fetched once, however many want it.</summary>
public sealed class AssetBundleLoader
{
    private const string ASSETBUNDLE_ROOT_PATH = "Assets/ToDoToAssetBandle/";
    private const int Attempts = 3;

    /// <summary>What an archive may add to the size of a file.</summary>
    private const int MostPacking = 1024;

    private readonly AssetBundleListStorage bundleListStorage = new();
    private readonly ConcurrentDictionary<string, Lazy<Task>> loadingAssetBundles = [];
    private OrderedDictionary<string, string> assetNamesAndAssetBundleNamesDict = [];

    /// <summary>Takes a server's list over, and its content wherever it differs from the shipped one.</summary>
    /// <param name="address">Where the bundles lie.</param>
    /// <exception cref="InvalidDataException">The list cannot be used.</exception>
    public void UpdateAssetBundleList(AssetBundleList list, Uri address)
    {
        assetNamesAndAssetBundleNamesDict = bundleListStorage.Update(list, address);
        UseWhatIsHere();
        Resources.Bring = file => GetContainedAssetBundleName(file) is { Length: > 0 } bundle ? LoadAssetBundleThenNotUse(bundle) : Task.CompletedTask;
    }

    /// <summary>To be called when texts or the index of drawings may have arrived: they were read before.</summary>
    public void UseWhatIsHere()
    {
        var overlays = AssetBundleCache.Use(GetIndexedAssetBundleInfo().Values);
        if (overlays.Count > 0 || Resources.Overlays.Count > 0)
            Resources.Overlays = overlays;
    }

    /// <summary>Brings a bundle to this machine, with all that it depends on. Works beside the frame loop.</summary>
    /// <param name="arriving">Told how many of its bytes are here, if this call is the one that fetches it. Not on the main thread.</param>
    /// <exception cref="AssetBundleLoadException">It could not be had.</exception>
    public async Task LoadAssetBundleThenNotUse(string bundleName, bool considerDependencies = true, Action<long>? arriving = null, CancellationToken token = default)
    {
        var bundle = AssetBundleInfoFromBundleName(bundleName)
            ?? throw new AssetBundleLoadException(bundleName, AssetBundleLoadError.NoAssetBundleFoundInList, "It is not in the list.");
        if (considerDependencies)
            await LoadDependencies(bundle, token).ConfigureAwait(false);
        if (AssetBundleCache.Has(bundle))
            return;
        var loading = loadingAssetBundles.GetOrAdd(bundle.hash, _ => new Lazy<Task>(() => Fetch(bundle, arriving)));
        try { await loading.Value.WaitAsync(token).ConfigureAwait(false); }
        finally
        {
            if (loading.Value.IsCompleted)
                loadingAssetBundles.TryRemove(bundle.hash, out _);
        }
    }

    public bool IsAssetBundleCachedOnStorage(string bundleName) => AssetBundleInfoFromBundleName(bundleName) is { } bundle && AssetBundleCache.Has(bundle);

    public AssetBundleList? GetAssetBundleListByIdentity(string identity) => bundleListStorage.GetListByIdentity(identity);

    public AssetBundleInfo? AssetBundleInfoFromBundleName(string bundleName) => bundleListStorage.AssetBundleInfoFromBundleName(bundleName);

    public Dictionary<string, AssetBundleInfo> GetIndexedAssetBundleInfo() => bundleListStorage.GetIndexedAssetBundleInfo();

    public string[] GetWholeBundleNames() => bundleListStorage.WholeBundleNames();

    public Uri? GetAssetBundleDownloadUrl(string bundleName) => bundleListStorage.GetAssetBundleUrl(bundleName);

    public long GetAssetBundlesWeight(IEnumerable<string> bundleNames) => bundleListStorage.AssetBundleWeightFromBundleNames(bundleNames);

    public bool IsAssetExists(string assetName) => GetLoadBundleNameFromAssetName(assetName) != "";

    public bool IsBundleExists(string bundleName) => assetNamesAndAssetBundleNamesDict.Values.Contains(bundleName);

    public AssetBundleInfo? AssetBundleInfoOfAsset(string assetName) => AssetBundleInfoFromBundleName(GetLoadBundleNameFromAssetName(assetName));

    /// <summary>The bundle of exactly this asset; empty when there is none.</summary>
    public string GetContainedAssetBundleName(string assetName) => assetNamesAndAssetBundleNamesDict.GetValueOrDefault(assetName, "");

    /// <summary>The bundle of an asset that is named fully, below the root or in part; empty when there is none.</summary>
    public string GetLoadBundleNameFromAssetName(string assetName) => GetContainedAssetBundleName(GetCheckDevelopmentAssetName(assetName));

    /// <summary>The full name of an asset. One that is called so goes before those that only contain the text.</summary>
    public string GetCheckDevelopmentAssetName(string assetName)
    {
        if (assetName == "" || assetNamesAndAssetBundleNamesDict.ContainsKey(assetName))
            return assetName;
        var text = assetName.Replace(ASSETBUNDLE_ROOT_PATH, "");
        return assetNamesAndAssetBundleNamesDict.Keys.FirstOrDefault(x => x.Contains(text, StringComparison.Ordinal)) ?? "";
    }

    private async Task LoadDependencies(AssetBundleInfo bundle, CancellationToken token)
    {
        var needed = GetWithDependencies([bundle.bundleName]).Skip(1);
        try { await Task.WhenAll(needed.Select(x => LoadAssetBundleThenNotUse(x, considerDependencies: false, token: token))).ConfigureAwait(false); }
        catch (AssetBundleLoadException error)
        {
            throw new AssetBundleLoadException(bundle.bundleName, AssetBundleLoadError.FailedToLoadDependentBundles, error.Message, error);
        }
    }

    /// <summary>Each of the bundles that the lists know, followed by what it depends on, once.</summary>
    internal List<string> GetWithDependencies(IEnumerable<string> bundleNames)
    {
        var (known, taken) = (GetIndexedAssetBundleInfo(), new List<string>());
        Take(bundleNames);
        return taken;

        void Take(IEnumerable<string> names)
        {
            foreach (var name in names)
            {
                if (taken.Contains(name) || !known.TryGetValue(name, out var bundle))
                    continue;
                taken.Add(name);
                Take(bundle.dependsBundleNames);
            }
        }
    }

    private async Task Fetch(AssetBundleInfo bundle, Action<long>? arriving)
    {
        for (var attempt = 1; ; attempt++)
        {
            var request = new WebRequest(HttpMethod.Get, GetAssetBundleDownloadUrl(bundle.bundleName)!.AbsoluteUri)
            {
                TimeoutSeconds = Ludria.BUNDLE_TIMEOUT_SEC, Arriving = arriving, LongestAnswer = bundle.size + MostPacking * bundle.assetNames.Length,
            };
            var answer = await request.SendBeside().ConfigureAwait(false);
            if (answer.Outcome == WebOutcome.Success)
            {
                Keep(bundle, answer.Bytes);
                return;
            }
            // Something else lies there by now, or nothing: another attempt would bring the same.
            if (answer.Outcome == WebOutcome.DataError || answer.Status == (int)HttpStatusCode.NotFound)
                throw new AssetBundleLoadException(bundle.bundleName, AssetBundleLoadError.CrcMismatched, answer.Error);
            Log.Warning($"retrycount : {attempt} file名{bundle.bundleName}");
            if (attempt == Attempts)
                throw new AssetBundleLoadException(bundle.bundleName, AssetBundleLoadError.DownloadFailed, answer.Error);
        }
    }

    private static void Keep(AssetBundleInfo bundle, byte[] archive)
    {
        try { AssetBundleCache.Add(bundle, archive); }
        catch (InvalidDataException error)
        {
            throw new AssetBundleLoadException(bundle.bundleName, AssetBundleLoadError.CrcMismatched, error.Message, error);
        }
    }
}
