using System.Globalization;
using Orvel.Messages;

namespace Orvel.Server.Content;

/// <summary>The packs of the content as it lies on the disk now: whoever builds the game anew while it serves friends changes it.</summary>
sealed class Packs(string contentFolder, int version)
{
    private readonly Lock _turn = new();
    private AssetBundleList? _list;
    private int _state;

    public AssetBundleList List
    {
        get
        {
            lock (_turn)
            {
                var state = ContentPacks.StateOf(contentFolder);
                if (_list == null || state != _state)
                    (_list, _state) = (ContentPacks.Of(contentFolder, version.ToString(CultureInfo.InvariantCulture)), state);
                return _list;
            }
        }
    }

    /// <summary>None for a name that stands for nothing, or nothing any more.</summary>
    public byte[]? Find(string name)
    {
        if (Array.Find(List.assetBundles, x => x.bundleName == name) is not { } pack)
            return null;
        try { return ContentPacks.Write(contentFolder, pack); }
        catch (IOException) { return null; }
    }
}
