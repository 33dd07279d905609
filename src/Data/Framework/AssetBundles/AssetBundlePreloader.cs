using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Fetches bundles ahead of their use. What is here already costs nothing, so a run that was cut short goes on where it stopped.</summary>
public sealed class AssetBundlePreloader(AssetBundleLoader loader)
{
    /// <param name="onBeforePreloading">Told the bundles that will be fetched; false when none shall be.</param>
    /// <param name="progress">Told the bytes that have arrived, and those of the whole run.</param>
    /// <exception cref="AssetBundleLoadException">One could not be had. What has arrived stays.</exception>
    public async Task PreloadItem(
        PreloadList list, Func<IReadOnlyList<string>, Task<bool>>? onBeforePreloading, Action<double, double>? progress, int maxParallelCount, CancellationToken token)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(maxParallelCount, 1);
        var missing = GetMissing(loader.GetWithDependencies(list.bundleNames));
        if (onBeforePreloading != null && !await onBeforePreloading([.. missing.Select(static x => x.bundleName)]))
            return;
        var (arrived, whole) = (new Dictionary<string, long>(), missing.Sum(static x => x.size));
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(token);
        var waiting = new Queue<AssetBundleInfo>(missing);
        await Task.WhenAll(Enumerable.Range(0, maxParallelCount).Select(_ => FetchNext()));

        async Task FetchNext()
        {
            while (waiting.TryDequeue(out var bundle))
            {
                try
                {
                    using var work = OutsideWork.Begin();
                    await Task.Run(() => loader.LoadAssetBundleThenNotUse(bundle.bundleName, considerDependencies: false, bytes => MainThread.Post(() => Count(bundle, bytes)), stop.Token), stop.Token);
                }
                catch
                {
                    await stop.CancelAsync();
                    throw;
                }
                Count(bundle, bundle.size);
            }
        }

        void Count(AssetBundleInfo bundle, long bytes)
        {
            bytes = Math.Min(bytes, bundle.size);
            // The last pieces of a bundle can be heard of after it has been counted as a whole, even after the run.
            if (stop.IsCancellationRequested || bytes <= arrived.GetValueOrDefault(bundle.hash))
                return;
            arrived[bundle.hash] = bytes;
            progress?.Invoke(arrived.Values.Sum(), whole);
        }
    }

    /// <summary>Fetches a list that lies at an address, then its bundles.</summary>
    public async Task Preload(string address, Action<double, double>? progress, int maxParallelCount, CancellationToken token)
    {
        var list = await new AssetBundlePathRequestAPI(address).Request<PreloadList>()
            ?? throw new AssetBundleLoadException(address, AssetBundleLoadError.DownloadFailed, "failed to download preload list");
        await PreloadItem(list, null, progress, maxParallelCount, token);
    }

    /// <summary>Bytes that are still to be fetched of the bundles whose first asset contains one of the texts, with what they depend on.</summary>
    public long GetAssetBundlesSizeOnly(IEnumerable<string> fragments) =>
        GetMissing(loader.GetWithDependencies(loader.GetIndexedAssetBundleInfo().Values.Where(x => fragments.Any(x.assetNames[0].Contains)).Select(static x => x.bundleName)))
            .Sum(static x => x.size);

    /// <summary>All bundles, and the bytes of those that are not here.</summary>
    public (AssetBundleInfo[] Bundles, long Size) GetNonDownloadedAssetBundleInfo() =>
        ([.. loader.GetIndexedAssetBundleInfo().Values], GetMissing(loader.GetWholeBundleNames()).Sum(static x => x.size));

    private List<AssetBundleInfo> GetMissing(IEnumerable<string> names) =>
        [.. names.Select(loader.AssetBundleInfoFromBundleName).OfType<AssetBundleInfo>().Where(static x => !AssetBundleCache.Has(x))];
}
