using System.Globalization;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>
/// The packs of the content as it was when they were first asked for. What is built while friends play belongs to the next release:
/// their games could not read it, and go on with what they have brought themselves.
/// </summary>
sealed class Packs(string contentFolder, int version)
{
    private readonly Lazy<AssetBundleList> _first = new(() => ContentPacks.Of(contentFolder, version.ToString(CultureInfo.InvariantCulture)));
    private readonly Lock _turn = new();
    private AssetBundleList? _list;
    private int _state;

    /// <summary>Those that still lie on the disk unchanged.</summary>
    public AssetBundleList List
    {
        get
        {
            lock (_turn)
            {
                var state = ContentPacks.StateOf(contentFolder);
                if (_list == null || state != _state)
                    (_list, _state) = (_first.Value with { assetBundles = [.. _first.Value.assetBundles.AsParallel().AsOrdered().Where(x => ContentPacks.IsIn(contentFolder, x))] }, state);
                return _list;
            }
        }
    }

    /// <summary>None for a name that stands for nothing, or for something that has changed.</summary>
    public byte[]? Find(string name) =>
        Array.Find(_first.Value.assetBundles, x => x.bundleName == name) is { } pack ? ContentPacks.Write(contentFolder, pack) : null;
}
