using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Bundles that are to be fetched together.</summary>
public sealed record PreloadList(string name, string[] bundleNames)
{
    public PreloadList(string name, AssetBundleList list)
        : this(name, [.. list.assetBundles.Select(static x => x.bundleName)])
    {
    }
}
