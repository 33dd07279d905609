using System.Text.Json;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// The content of another machine's server. <see cref="LoadAssetBundleJson"/> learns at each login what it has; when nothing
/// is missing any more, it takes the place of the shipped one.
/// </summary>
public sealed partial class AssetBundleManager
{
    private ContentUpdate? _update;

    /// <summary>The content that was shipped is the right one: there is nothing to download.</summary>
    public bool UseLocalData { get; set; } = true;

    public bool IsAssetlistLoaded => _update != null;

    /// <summary>Where the server keeps its content.</summary>
    public static Uri AssetPlatformPath =>
        new(ApiCrypto.CdnBaseAddress!, $"assets/{Uri.EscapeDataString(ApiCrypto.AssetVersion)}/{ApiCrypto.GetPlatformName()}/");

    /// <exception cref="AssetBundleException">The list could not be had.</exception>
    public async Task LoadAssetBundleJson(CancellationToken token = default)
    {
        _update = null;
        if (UseLocalData)
            return;
        var request = new AssetBundlePathRequestAPI(new Uri(AssetPlatformPath, AssetBundleList.FileName).AbsoluteUri);
        try
        {
            var list = await request.Request<AssetBundleList>().WaitAsync(token)
                ?? throw new AssetBundleException($"The list of the content cannot be had from {AssetPlatformPath}.", request.error);
            _update = await ContentUpdate.Plan(list, AssetPlatformPath);
        }
        catch (Exception error) when (error is JsonException or InvalidDataException)
        {
            throw new AssetBundleException($"The list of the content cannot be read: {error.Message}", DefineNetwork.ErrorCode.FatalError, error);
        }
        UseWhenWhole();
    }

    /// <summary>The assets whose name contains one of these; by them a download is chosen.</summary>
    public List<string> GetAssetDownloadList(IEnumerable<string> fragments) => Names(x => fragments.Any(x.Contains));

    /// <summary>All other assets.</summary>
    public List<string> GetCeparatedList(IEnumerable<string> fragments) => Names(x => !fragments.Any(x.Contains));

    /// <summary>Bytes of these assets that are not on this machine yet.</summary>
    public long GetAssetBundlesSizeOnly(IEnumerable<string> names) => Missing(names).Sum(static x => x.size);

    /// <summary>All that is not on this machine yet.</summary>
    public IReadOnlyList<AssetBundleInfo> GetNonDownloadAssetBundleInfo() => [.. _update?.Missing ?? []];

    /// <summary>Downloads what is missing of these assets.</summary>
    /// <param name="progress">Told the share that has arrived, from 0 to 1.</param>
    /// <exception cref="AssetBundleException">Something could not be had. What has arrived stays.</exception>
    public async Task PreLoad(IEnumerable<string> names, Action<double>? progress = null, CancellationToken token = default)
    {
        var missing = Missing(names);
        double size = missing.Sum(static x => x.size), arrived = 0;
        if (missing.Count > 0)
            await _update!.Fetch(missing, bytes => progress?.Invoke((arrived += bytes) / size), token);
        progress?.Invoke(1);
        UseWhenWhole();
    }

    /// <summary>Forgets all that was downloaded; the shipped content remains.</summary>
    public static void ClearCache()
    {
        Resources.Folder = Folders.Content;
        if (Directory.Exists(ContentUpdate.Root))
            Directory.Delete(ContentUpdate.Root, recursive: true);
    }

    private void UseWhenWhole()
    {
        if (_update?.Missing.Any() == false)
            _update.Use();
    }

    private List<string> Names(Func<string, bool> isMeant) => [.. _update?.Bundles.Select(static x => x.bundleName).Where(isMeant) ?? []];

    private List<AssetBundleInfo> Missing(IEnumerable<string> names)
    {
        var wanted = names.ToHashSet();
        return [.. _update?.Missing.Where(x => wanted.Contains(x.bundleName)) ?? []];
    }
}
