using System.Text;
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>
/// Another content than the shipped one: its folder in the cache takes over what this machine has already, and the rest is
/// fetched. It is used when it is whole.
/// </summary>
internal sealed class ContentUpdate
{
    private const int DownloadsAtOnce = 4;
    private const int TimeoutSeconds = 60;

    private readonly Uri _address;
    private readonly string _folder;

    private ContentUpdate(AssetBundleInfo[] bundles, Uri address)
    {
        (Bundles, _address) = (bundles, address);
        _folder = Path.Combine(Root, AssetBundleInfo.HashOf(Encoding.UTF8.GetBytes(string.Concat(bundles.Select(static x => x.bundleName + x.hash)))));
    }

    public static string Root => Path.Combine(Folders.Cache, "content");

    public IReadOnlyList<AssetBundleInfo> Bundles { get; }

    /// <summary>What is not on this machine yet.</summary>
    public IEnumerable<AssetBundleInfo> Missing => Bundles.Where(x => !IsHere(x));

    /// <param name="address">Where the files lie.</param>
    /// <exception cref="InvalidDataException">The list is incomplete, or names files beyond the folder of the content.</exception>
    public static Task<ContentUpdate> Plan(AssetBundleList list, Uri address) => Background.Run(() =>
    {
        if (list.assetBundles?.All(static x => x is { bundleName: not null, hash: not null }) != true)
            throw new InvalidDataException("It is incomplete.");
        var update = new ContentUpdate(list.assetBundles, address);
        if (update.Bundles.FirstOrDefault(x => !update.PathOf(x).StartsWith(update._folder + Path.DirectorySeparatorChar)) is { } stray)
            throw new InvalidDataException($"'{stray.bundleName}' is no file of the content.");
        update.TakeOver();
        return update;
    });

    /// <param name="progress">Told the bytes of each file that has arrived.</param>
    /// <exception cref="AssetBundleException">A file could not be had.</exception>
    public Task Fetch(IEnumerable<AssetBundleInfo> bundles, Action<long>? progress, CancellationToken token)
    {
        var waiting = new Queue<AssetBundleInfo>(bundles.Where(x => !IsHere(x)));
        return Task.WhenAll(Enumerable.Range(0, DownloadsAtOnce).Select(_ => FetchNext()));

        async Task FetchNext()
        {
            while (waiting.TryDequeue(out var bundle))
            {
                token.ThrowIfCancellationRequested();
                await Fetch(bundle);
                progress?.Invoke(bundle.size);
            }
        }
    }

    /// <summary>Shows this content from now on, and forgets others that were fetched before.</summary>
    public void Use()
    {
        if (Resources.Folder == _folder)
            return;
        Resources.Folder = _folder;
        foreach (var other in Directory.GetDirectories(Root).Where(x => x != _folder))
            Directory.Delete(other, recursive: true);
    }

    private string PathOf(AssetBundleInfo bundle) => Path.GetFullPath(Path.Combine(_folder, bundle.bundleName));

    private bool IsHere(AssetBundleInfo bundle) => new FileInfo(PathOf(bundle)) is { Exists: true } file && file.Length == bundle.size;

    private void TakeOver()
    {
        var missing = Missing.ToList();
        if (missing.Count == 0)
            return;
        var here = new[] { Folders.Content, Resources.Folder }.Distinct()
            .SelectMany(static folder => AssetBundleList.Of(folder).assetBundles, static (folder, x) => (x.hash, Path: Path.Combine(folder, x.bundleName)))
            .ToLookup(static x => x.hash, static x => x.Path);
        foreach (var bundle in missing.Where(x => here.Contains(x.hash)))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(PathOf(bundle))!);
            File.Copy(here[bundle.hash].First(), PathOf(bundle), overwrite: true);
        }
    }

    private async Task Fetch(AssetBundleInfo bundle)
    {
        var answer = await new WebRequest(HttpMethod.Get, new Uri(_address, bundle.bundleName).AbsoluteUri) { TimeoutSeconds = TimeoutSeconds }.Send();
        if (answer.Outcome != WebOutcome.Success)
            throw new AssetBundleException($"{bundle.bundleName}: {answer.Error}", answer.Outcome == WebOutcome.ConnectionError ? DefineNetwork.ErrorCode.NetworkError : DefineNetwork.ErrorCode.FatalError);
        if (AssetBundleInfo.HashOf(answer.Bytes) != bundle.hash)
            throw new AssetBundleException($"{bundle.bundleName} has arrived damaged.", DefineNetwork.ErrorCode.NetworkError);
        await SafeFile.WriteAsync(PathOf(bundle), answer.Bytes);
    }
}
